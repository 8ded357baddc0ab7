/*
 * Blocks the request for a screen file in the browser, then checks that the error page appears,
 * that the rest of the app still works and that a retry succeeds once the block is gone. The cases
 * cover a pushed screen, the first screen and a tab.
 */
import { expect, signIn, test } from '../../../../tests/screenTest';

test('a screen that can’t be loaded leaves the app standing, and is tried again', async ({
  page,
}) => {
  // Blocked before signing in, as a file that has already arrived would be drawn without another
  // request.
  await page.route(/laterScreens/, (route) => route.abort());
  await signIn(page);
  const search = page.getByRole('button', { name: 'Search' });
  const failure = page.getByRole('heading', { name: 'Something Went Wrong' });
  await search.click();
  await expect(failure).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  // Leaving has dropped the failed attempt, so this visit loads the file anew and fails again.
  await search.click();
  await expect(failure).toBeVisible();
  // The block must go before the retry, which asks for the file at once.
  await page.unroute(/laterScreens/);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('textbox')).toBeVisible();
});

test('the first screen can be tried again, too', async ({ page }) => {
  await page.route(/homeScreens/, (route) => route.abort());
  await signIn(page);
  await expect(page.getByRole('heading', { name: 'Something Went Wrong' })).toBeVisible();
  // Nothing lies beneath the first screen, so a retry is the only way on.
  await expect(page.getByRole('button', { name: 'Back' })).toBeHidden();
  await page.unroute(/homeScreens/);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a tab that can’t be loaded leaves the others, and is tried again', async ({ page }) => {
  await page.route(/laterScreens/, (route) => route.abort());
  await signIn(page);
  const transactions = page.getByRole('tab', { name: 'Transactions' });
  const failure = page.getByRole('heading', { name: 'Something Went Wrong' });
  await transactions.click();
  await expect(failure).toBeVisible();
  // Home comes from a file of its own, so it still opens.
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByText('RECENT TRANSACTIONS')).toBeVisible();

  await transactions.click();
  await expect(failure).toBeVisible();
  await page.unroute(/laterScreens/);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('tab', { name: 'Payments' })).toBeVisible();
});
