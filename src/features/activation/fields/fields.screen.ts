/*
 * Drives the activation fields in a browser on the `/kit/ActivationForms` page, pressing its
 * buttons to bring up a review, a category sheet or the news dialog. Elements are found by role
 * and accessible name, so a changed label or translation breaks these tests. Pickers include their
 * current value in that name, as in "Business Type, LLP", which lets a test check a choice by
 * finding the button.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../../../../tests/screenTest';

/**
 * The exact match matters: "Business Category" would otherwise also match "Business Category,
 * Ecommerce".
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const model = (page: Page) => page.getByRole('textbox', { name: 'Business Model' });

// Loading the page anew gives each test the starting values, such as the Ecommerce category and
// the LLP type.
test.beforeEach(async ({ page }) => {
  await page.goto('/kit/ActivationForms');
});

test('a reviewer sees only the fields that the questions are about', async ({ page }) => {
  await press(page, 'Have a reviewer ask');
  await expect(page.getByRole('button', { name: 'Business Type' })).toBeHidden();
  await expect(page.getByText('Which books do you sell, and to whom?')).toBeVisible();
  await expect(page.getByText('Your website has no refund policy.')).toBeVisible();

  // A changed value and the answer to the reviewer belong to one entry of the update. The
  // merchant's words are stored as `reasonCode`, under the type `CUSTOM`.
  await model(page).fill('School books for parents');
  await page.getByRole('button', { name: 'Add comment' }).first().click();
  await page.getByRole('textbox', { name: 'Write your issue' }).fill('To parents.');
  const answer = { reasonType: 'CUSTOM', reasonCode: 'To parents.' };
  const change = { value: 'School books for parents', clarificationReasons: [answer] };
  await expect(page.getByText(JSON.stringify({ business: { model: change } }))).toBeVisible();
});

test('an answer about the bank account is kept with its proof', async ({ page }) => {
  await press(page, 'Have a reviewer ask');
  await expect(page.getByRole('textbox', { name: 'Billing Label' })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Authorized Signatory PAN' })).toBeHidden();
  await expect(page.getByRole('textbox', { name: 'Pincode' })).toHaveValue('560038');
  await expect(page.getByRole('textbox', { name: 'City' })).toBeHidden();
  await expect(page.getByRole('checkbox')).toHaveCount(0);

  // Here only the comment is given, so the update has `clarificationReasons` under `bankProof` and
  // no `value`. `last()` picks the bank's comment button among those of the other questions.
  await page.getByRole('button', { name: 'Add comment' }).last().click();
  await page.getByRole('textbox', { name: 'Write your issue' }).fill('We changed banks.');
  const answer = { reasonType: 'CUSTOM', reasonCode: 'We changed banks.' };
  const update = { bank: { bankProof: { clarificationReasons: [answer] } } };
  await expect(page.getByText(JSON.stringify(update))).toBeVisible();
});

test('a sub-category belongs to the chosen category', async ({ page }) => {
  // Switching to Healthcare leaves Pharmacy as the sub-category without a press on it, and the
  // picker stays enabled.
  await press(page, 'Business Category, Ecommerce');
  await press(page, 'Healthcare');
  await expect(page.getByRole('button', { name: 'Business Sub Category, Pharmacy' })).toBeEnabled();

  // Others has no further choice to make: the sub-category becomes Others too and its picker is
  // disabled.
  await press(page, 'Business Category, Healthcare');
  await press(page, 'Others');
  const others = page.getByRole('button', { name: 'Business Sub Category, Others' });
  await expect(others).toBeDisabled();

  // Leaving Others empties the sub-category, as the name without a value shows. After Grocery is
  // picked, choosing Ecommerce a second time must not clear it.
  await press(page, 'Business Category, Others');
  await press(page, 'Ecommerce');
  await press(page, 'Business Sub Category');
  await press(page, 'Grocery');
  await press(page, 'Business Category, Ecommerce');
  await press(page, 'Ecommerce');
  await expect(page.getByRole('button', { name: 'Business Sub Category, Grocery' })).toBeVisible();

  // A new business type empties both pickers. The sub-category is disabled until a category is
  // chosen again.
  await press(page, 'Business Type, LLP');
  await press(page, 'Individual');
  await expect(page.getByRole('button', { name: 'Business Category', exact: true })).toBeEnabled();
  await expect(
    page.getByRole('button', { name: 'Business Sub Category', exact: true }),
  ).toBeDisabled();
});

test('the address stays typed while the merchant thinks about having a website', async ({
  page,
}) => {
  const address = page.getByRole('textbox', { name: 'Website URL' });
  await address.fill('https://loom.example/shop');
  await page.getByRole('radio', { name: 'Without website/app' }).click();
  await expect(address).toBeHidden();
  await page.getByRole('radio', { name: 'On my website/app' }).click();
  await expect(address).toHaveValue('https://loom.example/shop');
  // An arrow key must move the caret in the text and not the choice of a radio button, so the
  // field has to keep its focus.
  await address.press('ArrowLeft');
  await expect(address).toBeFocused();
});

test('all lines of business are found under their categories', async ({ page }) => {
  const row = (name: string) => page.getByRole('button', { name, exact: true });
  await press(page, 'All categories');
  // Several categories start closed. Opening Healthcare then hides Books again, since one category
  // is open at a time.
  await expect(row('Books')).toBeHidden();
  await press(page, 'Ecommerce');
  await expect(row('Books')).toBeVisible();
  await press(page, 'Healthcare');
  await expect(row('Books')).toBeHidden();
  await press(page, 'Pharmacy');
  await expect(page.getByText('Chosen: Pharmacy')).toBeVisible();

  await press(page, 'All categories');
  await press(page, 'Others');
  await expect(page.getByText('Chosen: Others')).toBeVisible();

  // With a single category its rows show from the start, so Grocery can be pressed without opening
  // a header.
  await press(page, 'One category');
  await press(page, 'Grocery');
  await expect(page.getByText('Chosen: Grocery')).toBeVisible();
});

test('the news of a review is closed by its button alone', async ({ page }) => {
  await press(page, 'Under review');
  const news = page.getByRole('dialog', { name: 'Reviewing your KYC details' });
  await expect(news).toBeVisible();
  // Escape must leave the dialog open, so that only its own button dismisses it.
  await page.keyboard.press('Escape');
  await expect(news).toBeVisible();
  await news.getByRole('button', { name: 'Okay, got it' }).click();
  await expect(news).toBeHidden();
});
