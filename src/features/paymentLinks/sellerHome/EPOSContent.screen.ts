/*
 * Walks through a seller's home in the browser: the links are listed and can be filtered by
 * status, and a new link can be started.
 */
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

test('who only sells has the shop’s links at home, without their search', async ({ page }) => {
  await signIn(page, demoSignIns.sellerApp);
  await expect(page.getByTestId(/payment-links-item-0-0/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Status' })).toBeVisible();
  // Checked after the list is visible, since a page still loading would have no search button
  // either.
  await expect(page.getByRole('button', { name: 'Search' })).toHaveCount(0);

  // A notice that stays must leave the button free.
  const newLink = page.getByRole('button', { name: 'New Payment Link' });
  await page.context().setOffline(true);
  await expect(page.getByText('You seem to be offline')).toBeVisible();
  // A trial click only checks that the button could be pressed, so it fails if the notice covers
  // it.
  await newLink.click({ trial: true });
  await page.context().setOffline(false);
  await newLink.click();
  await expect(page.getByTestId('pl-create-amount-input')).toBeVisible();
});
