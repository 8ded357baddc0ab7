/*
 * Checks that the failed payments screen lists failures only, that its overview agrees with the
 * list, that a method filter keeps the status, and that the search is not bound to failures.
 */
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../../tests/screenTest';

test('only failed payments are listed, also by method, while the search knows them all', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/app/failedPayments');
  await page.getByRole('button', { name: 'View Failed Payments' }).click();
  const rows = page.getByTestId(/payments-item-/).filter({ visible: true });
  await expect(rows.first()).toBeVisible();
  // Needs the visible row above, since an empty list would pass as well.
  await expect(rows.filter({ hasNotText: 'Failed' })).toHaveCount(0);

  const overview = page.getByTestId(testId('failed-payments-overview'));
  await overview.getByRole('button', { name: 'Today' }).click();
  await page.getByText('Last 90 days').click();
  // Waits for a count that does not start with zero, because `textContent` below reads just once.
  // The comparison holds only while the demo's failures all lie within 90 days and are all
  // rendered.
  await expect(overview.getByRole('heading')).toHaveText(/^[1-9]/);
  await expect(rows).toHaveCount(Number(await overview.getByRole('heading').textContent()));

  await page.getByRole('button', { name: 'Status filter' }).click();
  // Statuses would be checkboxes; this screen hides them and leaves the methods.
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await page.getByRole('radio', { name: 'UPI' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(rows.filter({ hasNotText: 'UPI' })).toHaveCount(0);
  await expect(rows.filter({ hasText: 'Failed' }).first()).toBeVisible();

  await rows.first().click();
  const dashboard = page.frameLocator('iframe');
  await expect(dashboard.getByRole('heading', { name: /^Pay / })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).first().click();

  await page.getByRole('button', { name: 'Search using payment id' }).click();
  const input = page.getByTestId(testId('search-input'));
  await input.fill('ravi.kumar@mail.example');
  await input.press('Enter');
  const results = page.getByTestId(testId('payment-search-section-list'));
  // A captured payment among the results shows that the search is not limited to failures.
  await expect(results.getByText('Captured').first()).toBeVisible();
});
