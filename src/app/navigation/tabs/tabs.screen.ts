import { demoSignIns } from '../../../../sandbox/demoSignIns';
import { expect, signIn, test } from '../../../../tests/screenTest';

test('staff see the tabs of their role, and a link opens no other', async ({ page }) => {
  await signIn(page, demoSignIns.support);
  const tabs = page.getByRole('tablist').getByRole('tab');
  await expect(tabs).toHaveText(['Home', 'Transactions']);

  await page.goto('/app/products');
  await expect(tabs.first()).toHaveAttribute('aria-selected', 'true');
  await page.goto('/app/transactions');
  await expect(tabs.last()).toHaveAttribute('aria-selected', 'true');

  // Back leads to the first tab before it leaves the app.
  await page.goBack();
  await expect(tabs.first()).toHaveAttribute('aria-selected', 'true');
});

test('a seller’s app is the home screen alone', async ({ page }) => {
  await signIn(page, demoSignIns.sellerApp);
  await expect(page.getByTestId('epos-home-content')).toBeVisible();
  await expect(page.getByRole('tablist')).toBeHidden();
});
