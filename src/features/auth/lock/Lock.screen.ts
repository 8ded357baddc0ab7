/*
 * Tests in a browser when the app locks, and what opens it again. The clock is installed before
 * each test, so minutes in the background pass without waiting. Failures, held answers and the
 * Google account are set in the sandbox before the press that is to meet them. Absences of 70 and
 * 50 seconds lie on either side of the minute after which the app locks.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { leaveApp, leaveAppFor } from '../../../../tests/leaveApp';
import { enterIdentifier, homeTab, logInByPassword } from '../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const { owner, ownerOfTwo, viewOnly } = demoSignIns;

/**
 * Serves the lock and the login alike, as both name the button the same.
 */
const googleButton = (page: Page) => page.getByRole('button', { name: 'Login With Google' });

/**
 * The stand-in for the fingerprint refuses by default, so a minute in the background locks the app.
 */
test.beforeEach(({ page }) => page.clock.install());

/**
 * Returns only once the lock shows the owner's email. The home tab is awaited first, so that the
 * app isn't left before the sign-in is through.
 */
async function openLocked(page: Page) {
  await signIn(page, owner);
  await expect(homeTab(page)).toBeVisible();
  await leaveAppFor(page, 70);
  await expect(page.getByText(owner.email)).toBeVisible();
}

test('the password opens the lock, and a short absence keeps it open', async ({ page }) => {
  await openLocked(page);
  // Without exact, the label would also match longer ones that contain the word, such as 'Show
  // password'.
  const password = page.getByLabel('Password', { exact: true });
  // This entry and the next are refused with different texts: one for a password that can't be
  // valid, one for a password that is wrong.
  await password.fill('short1');
  await password.press('Enter');
  await expect(page.getByText('Invalid Password')).toBeVisible();
  await password.fill('not-my-password-1');
  await password.press('Enter');
  await expect(page.getByText('Your email or password is not correct.')).toBeVisible();

  await password.fill(owner.password);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(homeTab(page)).toBeVisible();
  // Ten seconds short of the minute, so the home tab must still be there.
  await leaveAppFor(page, 50);
  await expect(homeTab(page)).toBeVisible();
});

test('the lock closes without a connection too, and keeps no notice of it', async ({
  page,
  context,
}) => {
  // Begins to listen before the sign-in, since a response that came earlier would be missed.
  const lockScreens = page.waitForResponse(/accessScreens/);
  await signIn(page, owner);
  await expect(homeTab(page)).toBeVisible();
  // Waits for the whole body, because nothing more can be loaded once the connection is cut.
  await (await lockScreens).finished();
  await context.setOffline(true);
  await expect(page.getByText('You seem to be offline')).toBeVisible();

  await leaveAppFor(page, 70);
  await expect(page.getByText(owner.email)).toBeVisible();
  await expect(page.getByText('You seem to be offline')).toBeHidden();
});

test('whoever signed in by phone comes back with a code', async ({ page, sandbox }) => {
  await page.goto('/');
  await enterIdentifier(page, owner.phone);
  await page.getByLabel('OTP').fill(await sandbox.lastCode(owner.phone));
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();

  await leaveAppFor(page, 70);
  await expect(page.getByText(`One time password sent on ${owner.phone}`)).toBeVisible();
  const code = page.getByLabel('OTP');
  await expect(code).toBeFocused();
  // Kept to show further down that a code is refused once a newer one has been sent.
  const firstCode = await sandbox.lastCode(owner.phone);
  const resend = page.getByRole('link', { name: 'Resend' });
  // Each failure set here meets one request: the first two presses on Resend are refused in
  // different ways, and the third goes through.
  await sandbox.fail('loginOtpResend', {
    kind: 'refusal',
    errorCode: 'BAD_REQUEST_OTP_LOGIN_LOCKED',
  });
  await resend.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await sandbox.fail('loginOtpResend', {
    kind: 'refusal',
    errorCode: 'BAD_REQUEST_MAXIMUM_SMS_LIMIT_REACHED',
    message: 'No more today.',
  });
  await resend.click();
  await expect(page.getByText(/^You have exceeded the maximum attempts/)).toBeVisible();
  await resend.click();
  await expect(page.getByText(`One time password resent on ${owner.phone}`)).toBeVisible();
  await code.fill(firstCode);
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(page.getByText('This OTP is not correct.')).toBeVisible();

  await code.fill(await sandbox.lastCode(owner.phone));
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();

  // Of the codes that weren't sent again, only those beyond the limit are reported.
  const readMissingCodes = async () =>
    (await sandbox.received()).events
      .filter(({ actionName, screen }) => actionName === 'Initiated' && screen === 'Lock')
      .map(({ properties }) => properties?.errorMessage);
  // Polls, as events may arrive later than the page changes. The whole list is compared, so a
  // report of the first refusal would fail the test too.
  await expect.poll(readMissingCodes).toEqual(['No more today.']);
});

test('somebody else who signs in at the lock sees nothing of the last user', async ({
  page,
  sandbox,
}) => {
  // Both have been paid today by then, and not the same.
  const noon = new Date('2026-06-15T12:00:00+05:30');
  // The sandbox and the page get the same moment, so that both mean the same day by today.
  await sandbox.use('everyday', { startAt: noon });
  await page.clock.setSystemTime(noon);
  await sandbox.remoteConfig({ feature_enable_txn_overview: true });
  await page.goto('/');
  await logInByPassword(page, owner);
  const transactions = page.getByRole('tab', { name: 'Transactions' });
  await transactions.click();
  await page.getByText('Explore payment products').click();
  const overview = page.getByTestId(testId('payments-overview-card'));
  // Waits for an amount that doesn't begin with zero, so that the text read next isn't that of a
  // card still loading.
  await expect(overview).toContainText(/₹[1-9]/);
  const overviewOfOwner = await overview.innerText();

  await leaveAppFor(page, 70);
  await sandbox.device('googleSignIn', { email: ownerOfTwo.email, idToken: 'from Google' });
  await googleButton(page).click();
  await transactions.click();
  await expect(overview).toContainText(/₹[1-9]/);
  // Compares just once, without retrying, which is why the amount is awaited again before it.
  expect(await overview.innerText()).not.toBe(overviewOfOwner);
});

test('a Google account opens nothing unless it may use the app', async ({ page, sandbox }) => {
  await openLocked(page);
  // First the choice is cancelled, then the account is unknown, and last it is known but may not
  // use the app.
  await sandbox.device('googleSignIn', { reason: 'dismissed', message: 'Cancelled' });
  await googleButton(page).click();
  await expect(page.getByText(/^We couldn't login using Google/)).toBeVisible();

  await sandbox.device('googleSignIn', { email: 'nobody@else.example', idToken: 'from Google' });
  await googleButton(page).click();
  await expect(page.getByText('No account found for nobody@else.example')).toBeVisible();
  await page.getByRole('button', { name: 'Okay, Got it!' }).click();

  await sandbox.device('googleSignIn', { email: viewOnly.email, idToken: 'from Google' });
  await googleButton(page).click();
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  // Loading the page anew shows that the refused user wasn't signed in behind the login page.
  await page.reload();
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
});

test('a failed sign-in by Google leads to the login, which still says why', async ({
  page,
  sandbox,
}) => {
  await openLocked(page);
  await sandbox.device('googleSignIn', { email: owner.email, idToken: 'from Google' });
  await sandbox.fail('loginOAuth', { kind: 'graphql', message: 'Google can’t be asked now.' });
  // Keeps the sign-out unanswered, so that the test can move to another page while it is still
  // under way.
  const signOut = await sandbox.hold('userLogout');
  await googleButton(page).click();
  const reason = page.getByText('Google can’t be asked now.');
  await expect(reason).toBeVisible();
  // The login has this page as well, and would begin with it.
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  // Only now can the sign-out end. It has to lead to the login's first page, with the reason still
  // on show.
  await signOut.release();
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  await expect(reason).toBeVisible();
});

test('a clock set back opens nothing', async ({ page }) => {
  await signIn(page, owner);
  await expect(homeTab(page)).toBeVisible();
  const leftAt = await page.evaluate(() => Date.now());
  // Ten minutes pass in the background, but the clock then reads only 30 seconds after the start.
  // Going by the time of day alone, the absence would seem shorter than a minute.
  await leaveApp(page, async () => {
    await page.clock.fastForward(10 * 60 * 1000);
    await page.clock.setSystemTime(leftAt + 30_000);
  });
  await expect(page.getByText('Enter your password')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Enter your password')).toBeVisible();
  await expect(homeTab(page)).toBeHidden();
});

test('a link opened while the app is locked waits for the password', async ({ page }) => {
  await openLocked(page);
  // Loads the app anew at the link's address. The lock has to outlast that, and the address has to
  // outlast the lock.
  await page.goto('/app/transactions');
  await page.getByLabel('Password', { exact: true }).fill(owner.password);
  await page.getByRole('button', { name: 'Continue' }).click();
  const transactions = page.getByRole('tab', { name: 'Transactions' });
  await expect(transactions).toHaveAttribute('aria-selected', 'true');
});

test('a sign-in that fails says so and can be tried again', async ({ page, sandbox }) => {
  await openLocked(page);
  await page.getByLabel('Password', { exact: true }).fill(owner.password);
  const submit = page.getByRole('button', { name: 'Continue' });
  // A refusal by the server and a lost connection are told apart by their texts.
  await sandbox.fail('loginEmail', { kind: 'refusal' });
  await submit.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  const noAnswer = page.getByText(/^We got no answer/);
  await sandbox.fail('loginEmail', { kind: 'network' });
  await submit.click();
  await expect(noAnswer).toBeVisible();

  // This answer is never released, so only the passing of a minute can end the attempt.
  await sandbox.hold('loginEmail');
  await submit.click();
  await expect(page.getByRole('button', { name: 'Logging in...' })).toBeVisible();
  // The notice of the last attempt must go first, or finding it after the minute would prove
  // nothing.
  await expect(noAnswer).toBeHidden();
  await page.clock.fastForward(60_000);
  await expect(noAnswer).toBeVisible();
  // The password is still in the field from the start, so pressing again is enough.
  await submit.click();
  await expect(homeTab(page)).toBeVisible();
});

test('the lock offers a sign-out to whoever can’t open it', async ({ page }) => {
  await openLocked(page);
  // Signing out takes a second press to confirm, and the login then begins with an empty field.
  await page.getByRole('link', { name: 'Change' }).click();
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  await expect(page.getByLabel('Mobile number or email ID')).toHaveValue('');
});
