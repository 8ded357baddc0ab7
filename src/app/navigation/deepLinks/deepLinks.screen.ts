/*
 * Follows links through the running app: past the sign-in, by role, address by address, and with a
 * script in place of a web page. Where a test needs to know that a link has been dealt with, it
 * reads the analytics events that the sandbox received, because handleDeeplink reports a link
 * after it has tried to open its target.
 */
import { testId } from '#/shared/theme/testIds';
import { catchUp } from '../../../../tests/catchUp';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

test('a link opened while signed out is followed after signing in, and only once', async ({
  page,
  sandbox,
}) => {
  await page.goto('/app/transactions?utm=mail');
  await page.getByTestId(testId('login-input')).fill(demoSignIns.owner.email);
  await page.getByTestId(testId('next-button')).click();
  await page.getByTestId(testId('password-input')).fill(demoSignIns.owner.password);
  await page.getByTestId(testId('login-button')).click();
  const transactionsTab = page.getByRole('tab', { name: 'Transactions' });
  await expect(transactionsTab).toHaveAttribute('aria-selected', 'true');

  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByTestId(testId('home-scroll-view'))).toBeVisible();
  // Loading the page again must not bring the link back, so Home has to stay in front.
  await page.reload();
  await expect(page.getByTestId(testId('home-scroll-view'))).toBeVisible();
  await catchUp(page);
  // This last opening closes the expected list, so a link followed again after the reload would
  // show up before it.
  await transactionsTab.click();
  const readOpenings = async () =>
    (await sandbox.received()).events
      .filter(({ objectName }) => objectName === 'Screen' || objectName === 'Deeplink')
      .map(({ objectName, screen }) => `${objectName} ${screen}`);
  // Compares the whole list in order. The single "Deeplink Home" entry proves that the link was
  // followed once; the "Screen Transactions" after it is what the link opened, and the final one
  // is the click above.
  await expect
    .poll(readOpenings)
    .toEqual([
      'Screen Login Landing',
      'Screen Login Email',
      'Screen Home',
      'Deeplink Home',
      'Screen Transactions',
      'Screen Home',
      'Screen Home',
      'Screen Transactions',
    ]);
});

for (const [who, path, opens] of [
  ['owner', '/app/paymentlinks/new', true],
  ['support', '/app/paymentlinks/new', false],
  ['newOwner', '/app/paymentlinks/new', false],
  ['sellerApp', '/app/payments', false],
] as const) {
  test(`a link to ${path} ${opens ? 'opens' : 'stays closed'} for: ${who}`, async ({
    page,
    sandbox,
  }) => {
    await signIn(page, demoSignIns[who]);
    await page.goto(path);
    // A refused link is reported as well, so this wait works for both outcomes. Without it, a
    // count of one could be read before the link was handled at all.
    await expect
      .poll(async () => JSON.stringify((await sandbox.received()).events))
      .toContain(`"deeplinkRoute":"${path}"`);
    // Home stays beneath what a link opens.
    await expect(page.locator('main')).toHaveCount(opens ? 2 : 1);
  });
}

test('each address opens its screen', async ({ page }) => {
  test.slow();
  await signIn(page);
  // The second address has broken percent-encoding, which decodeURIComponent would throw on; it
  // has to end on Home like an unknown path. The activation form appears twice because a tab in
  // the address opens it directly, while without one Home opens it.
  for (const [address, text] of [
    ['/app/dashboard', 'Lotus & Loom'],
    ['/%E0%A4%A', 'Lotus & Loom'],
    ['/app/transactions', 'Search using payment id'],
    ['/app/products', 'Payment gateway'],
    ['/app/payments', 'Activity'],
    ['/app/settlements', 'All settlements'],
    ['/app/refunds', 'Refund guide'],
    ['/app/failedPayments', 'View Failed Payments'],
    ['/app/analytics', 'Payment Insights'],
    ['/app/paymentlinks', 'Payment Links'],
    ['/app/activation', 'Account Details'],
    ['/app/activation?tab=documentUpload', 'Document Upload'],
    ['/needsclarification', 'Clarify Details'],
    ['/app/kestraneassist', 'Kestrane Assist'],
    ['/app/keys', 'OLD API'],
    ['/app/profile', 'CURRENT BALANCE'],
    ['/app/settings', 'Sign out'],
    ['/merchantreferral', 'Refer and Earn'],
    ['/rating', 'Give Feedback'],
  ] as const) {
    await page.goto(address);
    // The opened screen comes after Home in the page, hence the last main region. The address
    // serves as the message, so a failure names it.
    await expect(page.getByRole('main').last(), address).toContainText(text, { ignoreCase: true });
  }
});

test('a link can’t make the app run a script', async ({ page }) => {
  await signIn(page);
  // Encoded so that the whole script address arrives as the one url param. It parses as a URL, so
  // it is the protocol check that turns it down.
  await page.goto(`/webview?url=${encodeURIComponent('javascript:alert(1)')}`);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(page.getByTestId(testId('webview-container'))).toBeHidden();
});
