/*
 * Checks in a browser what the frame around each screen does for keyboard focus, page titles and
 * going back. The tests sign in through the shared helpers, except the last, which works on the
 * password reset before any sign-in.
 */
import { enterIdentifier } from '../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../tests/screenTest';

test('the focus and the page’s title go along to a new screen, and back to the control that opened it', async ({
  page,
}) => {
  await signIn(page);
  const settings = page.getByRole('button', { name: 'Settings' });
  await settings.press('Enter');
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
  // The new screen's main region takes the focus, not a control in it, although a key press opened
  // the screen.
  await expect(page.getByRole('main')).toBeFocused();
  await expect(page).toHaveTitle(/^Settings/);

  await page.getByRole('button', { name: 'Close' }).press('Enter');
  await expect(settings).toBeFocused();
  await expect(page).not.toHaveTitle(/Settings/);
});

test('the page is called after its screen where no header names it', async ({ page }) => {
  await signIn(page);
  // The pattern starts at the beginning of the title, so the screen's name has to come first.
  await expect(page).toHaveTitle(/^Home ·/);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByText('₹1,250.00', { exact: true }).first().click();
  await expect(page).toHaveTitle(/^Payment Details ·/);
  await page.goto('/app/paymentlinks/new');
  await expect(page).toHaveTitle(/^Create Payment Link ·/);
});

test('a double tap on Back leaves one screen', async ({ page }) => {
  await signIn(page);
  await page.goto('/app/paymentlinks');
  await page
    .getByTestId(/payment-links-item-/)
    .first()
    .click();
  const title = page.getByRole('heading', { name: 'Payment Links', exact: true });
  // The detail screen must cover the list before the double tap; otherwise the last check could
  // pass on the list as it was before.
  await expect(title).toBeHidden();
  // If the second press counted as well, it would close the list too, and its heading would be
  // gone.
  await page.getByRole('button', { name: 'Back' }).dblclick();
  await expect(title).toBeVisible();
});

test('a control that its own press takes away leaves the focus to its screen', async ({ page }) => {
  await signIn(page, demoSignIns.justActivated);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('button', { name: 'Explore payment products' }).press('Enter');
  await expect(page.getByText('Search using payment id')).toBeVisible();
  // The pressed button is no longer there to hold the focus, so it must land on the main region
  // instead of getting lost.
  await expect(page.getByRole('main')).toBeFocused();
});

test('a control that is disabled until its press is answered has the focus again then', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await enterIdentifier(page, demoSignIns.owner.email);
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  // Holding the answer back keeps the button in its "Sending..." state until release, long enough
  // to check that it has lost the focus.
  const answer = await sandbox.hold('resetPasswordEmail');
  await page.getByRole('button', { name: 'Send Reset Link' }).press('Enter');
  await expect(page.getByRole('button', { name: 'Sending...' })).not.toBeFocused();
  await answer.release();
  await expect(page.getByRole('button', { name: 'Send Reset Link' })).toBeFocused();
});
