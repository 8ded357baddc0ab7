/*
 * Plays the first tab of the activation form in a browser, from an empty form to one that is
 * partly locked. The tests share a pattern: set up what the server will answer, open the tab,
 * choose and type, press the button, and compare the screen with the saves in the sandbox. Several
 * of them rest on the rule that a press sends only valid fields that differ from the stored ones.
 */
import type { Page } from '@playwright/test';
import { readSaves } from '../../../../tests/activationSteps';
import { button, choose, field, tab } from '../../../../tests/formSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

/**
 * The button for the type shows that the form has loaded. Failures of the first requests must be
 * set up before this is called.
 */
async function openForm(page: Page) {
  await signIn(page, demoSignIns.newOwner);
  await page.goto('/app/activation?tab=businessOverview');
  await expect(button(page, 'Business Type')).toBeVisible();
}

test('what is right is saved, what is missing is said, and a full tab leads on', async ({
  page,
  sandbox,
}) => {
  await openForm(page);
  await choose(page, 'Business Type', 'LLP');
  await choose(page, 'Business Category', 'Food and beverage');
  await field(page, 'Business Model').fill('We cook at weddings ');
  await button(page, 'Save & Next').click();
  await expect(page.getByText('Business subcategory is a required field')).toBeVisible();
  await expect(button(page, 'Business Sub Category')).toBeFocused();
  // The category stays on the screen after the save, although the save below does not hold it:
  // without a subcategory it is not sent.
  await expect(button(page, 'Business Category, Food and beverage')).toBeVisible();

  await choose(page, 'Business Sub Category', 'Alcohol');
  // Alcohol can be picked but is not accepted. The button's name now includes the choice, so the
  // next step has to look for "Business Sub Category, Alcohol".
  await expect(page.getByText('We do not support this category')).toBeVisible();
  await choose(page, 'Business Sub Category, Alcohol', 'Catering');
  await page.getByRole('radio', { name: 'On my website/app' }).click();
  await field(page, 'Website URL').fill('https://feasts.example');
  await button(page, 'Save & Next').click();

  await expect(tab(page, 'Business Details')).toHaveAttribute('aria-selected', 'true');
  // The first save lost the space after "weddings" and told of no website by an empty address. The
  // second holds just the two things that changed, without the type and the model.
  expect(await readSaves(sandbox)).toEqual([
    {
      business: {
        type: { value: 'LLP' },
        model: { value: 'We cook at weddings' },
        websites: [{ value: '' }],
      },
    },
    {
      business: {
        subCategory: { value: 'catering' },
        websites: [{ value: 'https://feasts.example' }],
      },
    },
  ]);

  await tab(page, 'Business Overview').click();
  await button(page, 'Save & Next').click();
  await expect(tab(page, 'Business Details')).toHaveAttribute('aria-selected', 'true');
  // The tab is full and unchanged, so the third press leads on without a save.
  expect(await readSaves(sandbox)).toHaveLength(2);
});

test('a website that the merchant has named on another device stays', async ({ page, context }) => {
  const website = (device: Page) => device.getByRole('radio', { name: 'On my website/app' });
  await openForm(page);
  // Turning the choice on and off again leaves "no website" in the form, which the press below
  // stores as an empty address.
  await website(page).click();
  await page.getByRole('radio', { name: 'Without website/app' }).click();
  await button(page, 'Save & Next').click();
  await expect(page.getByText('Business category is a required field')).toBeVisible();

  // A second page in the same context shares the sign-in, and so plays the other device.
  const other = await context.newPage();
  await other.goto('/app/activation?tab=businessOverview');
  await website(other).click();
  await field(other, 'Website URL').fill('https://feasts.example');
  await button(other, 'Save & Next').click();
  await expect(other.getByText('Business category is a required field')).toBeVisible();

  // This page still believes that there is no website. That is no change against the record it
  // knows, so only the model is sent, and the answer brings the address from the other page.
  // Sending the whole form would wipe that address.
  await field(page, 'Business Model').fill('We cook at weddings');
  await button(page, 'Save & Next').click();
  await expect(website(page)).toBeChecked();
});

test('a refused save leaves all as it was typed', async ({ page, sandbox }) => {
  await openForm(page);
  await field(page, 'Business Model').fill('We mend bicycles.');
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'refusal', message: 'Not today' });
  await button(page, 'Save & Next').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(field(page, 'Business Model')).toHaveValue('We mend bicycles.');
  await expect(button(page, 'Save & Next')).toBeEnabled();
});

test('categories that did not come are asked for again', async ({ page, sandbox }) => {
  // Has to come before the form is opened, as the categories are asked for on loading. The failure
  // does not last, so Retry succeeds.
  await sandbox.fail('merchantBusinessCategories', { kind: 'network' });
  await openForm(page);
  await expect(page.getByText('Error fetching categories, try again.')).toBeVisible();
  await button(page, 'Retry').click();
  await choose(page, 'Business Type', 'Individual');
  await choose(page, 'Business Category', 'Healthcare');
  // The subcategory was never chosen here: picking Healthcare for an individual fills in Pharmacy.
  await expect(button(page, 'Business Sub Category, Pharmacy')).toBeEnabled();
});

test('a stored choice that is no longer offered has to be made anew', async ({ page }) => {
  // Set before signing in, so that the record is already altered when it is first read. A plain
  // string in replace changes only the first match in each answer.
  await page.route(/graphql/, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace('"PRIVATE"', '"OTHERS"');
    await route.fulfill({ response, body });
  });
  await signIn(page, demoSignIns.company);
  await page.goto('/app/activation?tab=businessOverview');
  // The exact match keeps out longer messages such as "Business category is a required field".
  const message = page.getByText('Required', { exact: true });
  await expect(message).toBeVisible();
  await choose(page, 'Business Type', 'LLP');
  await expect(message).toBeHidden();
});

test('after a milestone only what is missing of the line of business can be told', async ({
  page,
  sandbox,
}) => {
  const changes = { 'data.merchantById.business.subCategory.value': null };
  // One altered answer would not do: the record may be read more than once, and an unaltered one
  // would bring the subcategory back.
  await sandbox.fail('merchantById', { kind: 'altered', changes, times: 99 });
  await signIn(page, demoSignIns.justActivated);
  await page.goto('/app/activation?tab=businessOverview');
  await expect(button(page, 'Business Category, Ecommerce')).toBeDisabled();
  await choose(page, 'Business Sub Category', 'Books');
  // The field must stay open after the choice. What locks it is a stored value, not one that is
  // merely picked, or a slip could not be corrected before saving.
  await expect(button(page, 'Business Sub Category, Books')).toBeEnabled();
  await button(page, 'Save & Next').click();
  await expect(tab(page, 'Business Details')).toHaveAttribute('aria-selected', 'true');
  expect(await readSaves(sandbox)).toEqual([{ business: { subCategory: { value: 'books' } } }]);
});
