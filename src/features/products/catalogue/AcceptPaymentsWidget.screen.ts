/*
 * Drives Home in a browser against the sandbox, with products switched on by remote config before
 * sign-in. One test follows a new launch from the press to the requests it causes, the other
 * checks the list for a role without a Products tab.
 */
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

test('a newly launched product stands before the others, and opens', async ({ page, sandbox }) => {
  await sandbox.remoteConfig({ feature_enable_payment_pages: true, feature_enable_qr_code: true });
  await signIn(page, demoSignIns.ownerOfTwo);
  await page.getByRole('button', { name: /^Payment Pages.*NEW/ }).click();
  await expect(page.frameLocator('iframe').getByText('Signed in as Mohan')).toBeVisible();

  const readUpdates = async () =>
    (await sandbox.received()).requests.filter(
      ({ field }) => field.startsWith('payments') && field.endsWith('Update'),
    );
  // Polled, because requests may arrive after the page has opened. The array has to match in
  // length and order, so one view must be recorded, and before the press.
  await expect.poll(readUpdates).toMatchObject([
    { field: 'paymentsNewLaunchProductViewUpdate' },
    {
      field: 'paymentsProductFtuxUpdate',
      variables: { product: 'payment_pages', isFtuxComplete: true, isNewLaunch: false },
    },
  ]);
});

test('who has no tab for products finds all of them on Home', async ({ page, sandbox }) => {
  await sandbox.remoteConfig({
    feature_enable_payment_pages: true,
    feature_enable_qr_code: true,
    feature_enable_payment_button: true,
    feature_enable_subscriptions: true,
  });
  await signIn(page, demoSignIns.operations);
  await expect(page.getByRole('button', { name: 'Subscriptions' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'View all products' })).toBeHidden();
});
