import { expect, signIn, test } from '../../../../tests/screenTest';

test('a screen that can’t be loaded leaves the app standing, and is tried again', async ({
  page,
}) => {
  await page.route(/searchScreens/, (route) => route.abort());
  await signIn(page);
  const search = page.getByRole('button', { name: 'Search' });
  const failure = page.getByRole('heading', { name: 'Something Went Wrong' });
  await search.click();
  await expect(failure).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  await search.click();
  await expect(failure).toBeVisible();
  await page.unroute(/searchScreens/);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('textbox')).toBeVisible();
});
