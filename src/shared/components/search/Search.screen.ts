/*
 * Tries the search bar alone in the kit, for what is saved, repeated and kept over a reload, and
 * then in the signed-in app, for what the back key does. The kit page prints a search with its
 * filter and its trigger, and the checks read that text.
 */
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../../tests/screenTest';

test('searches are kept, repeated and found again later', async ({ page }) => {
  await page.goto('/kit/ListSearch');
  const opener = page.getByRole('button', { name: 'Search payments' });
  const field = page.getByTestId(testId('search-input'));
  // Finds the rows of saved searches by the filter at the end of their name.
  const recent = page.getByRole('button', { name: / in (email|payment ID)$/ });

  await opener.click();
  await expect(field).toBeFocused();
  await expect(field).toHaveAttribute('placeholder', 'Email');
  // An empty search must not be saved.
  await field.press('Enter');
  await expect(page.getByText('Recent Searches')).toBeHidden();

  for (const text of ['first', 'second', 'third', 'fourth', 'fifth']) {
    await field.fill(text);
    await field.press('Enter');
  }
  await expect(page.getByText('fifth by email, from keyboard')).toBeVisible();

  // Another filter searches again at once, and pushes the oldest search out.
  await page.getByTestId(testId('filter-options-button')).click();
  await page.getByRole('radio', { name: 'Payment ID' }).click();
  await expect(page.getByText('fifth by paymentID, from filter')).toBeVisible();
  // Five are kept, newest first. 'fifth' stands there twice because its filter differs, and as the
  // sixth entry it pushed 'first' out.
  const kept = [/^fifth.*payment ID$/, /^fifth.*email$/, /^fourth/, /^third/, /^second/];
  await expect(recent).toHaveText(kept);

  await recent.last().click();
  await expect(page.getByText('second by email, from recentSearch')).toBeVisible();
  await expect(field).toHaveValue('second');
  await expect(page.getByTestId(testId('filter-options-button'))).toHaveText('Email');
  // Repeating a saved search doesn't move it to the top.
  await expect(recent).toHaveText(kept);

  await page.keyboard.press('Escape');
  await expect(field).toBeHidden();
  // After a reload, only what was stored can fill the list.
  await page.reload();
  await opener.click();
  await expect(recent).toHaveText(kept);
});

test('the back key passes over a search that another screen covers', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('button', { name: /^Search/ }).click();
  const field = page.getByTestId(testId('search-input'));
  await field.fill('ravi.kumar@mail.example');
  await field.press('Enter');
  await page.getByRole('button', { name: /₹/ }).first().click();
  await expect(page.getByRole('button', { name: 'Go back' })).toBeVisible();

  // The first step back leaves the payment and must find the search still open; the second closes
  // it.
  await page.goBack();
  await expect(field).toBeVisible();
  await page.goBack();
  await expect(field).toBeHidden();
});
