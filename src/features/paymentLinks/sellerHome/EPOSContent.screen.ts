import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

test('who only sells has the shop’s links at home, without their search', async ({ page }) => {
  await signIn(page, demoSignIns.sellerApp);
  await expect(page.getByTestId(/payment-links-item-0-0/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Status' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Search' })).toHaveCount(0);
  await page.getByRole('button', { name: 'New Payment Link' }).click();
  await expect(page.getByTestId('pl-create-amount-input')).toBeVisible();
});
