/*
 * Checks the currency sheet on its kit page: searching, picking, what becomes of the search
 * afterwards, and picking while offline.
 */
import { testId } from '#/shared/theme/testIds';
import { expect, test } from '../../../../tests/screenTest';

test('a currency is found and picked', async ({ page }) => {
  await page.goto('/kit/CurrencySelectors');
  const field = page.getByTestId(testId('currency-search-input'));

  await page.getByRole('button', { name: 'Currency: INR' }).click();
  await expect(page.getByText('Frequently used')).toBeVisible();
  // Section titles show only while the search is empty, so their going proves that the text has
  // reached the list.
  await field.fill('ringgit');
  await expect(page.getByText('Frequently used')).toBeHidden();
  await page.getByText('Malaysian Ringgit').click();

  // The search outlives a pick, but not a press of the back key.
  await page.getByRole('button', { name: 'Currency: MYR' }).click();
  await expect(field).toHaveValue('ringgit');
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Currency: MYR' }).click();
  // The back key closes the sheet through its own handler, which empties the search, so the full
  // list is back.
  await expect(field).toHaveValue('');
  await expect(page.getByText('Indian Rupee')).toBeVisible();
});

test('without a connection the flags are missing, and nothing else', async ({ page, context }) => {
  await page.goto('/kit/CurrencySelectors');
  const opener = page.getByRole('button', { name: 'Currency: INR' });
  await expect(opener).toBeVisible();
  // The connection is cut only after the page has loaded, so that just the opening of the sheet
  // and what follows must do without it.
  await context.setOffline(true);
  await opener.click();
  await page.getByText('US Dollar').click();
  await expect(page.getByRole('button', { name: 'Currency: USD' })).toBeVisible();
});
