/*
 * Drives the sign-up in a browser, from the contact field to the signed-in Home or to the login.
 * Small helpers fill in the contact and answer the captcha. The sandbox supplies the codes that
 * were sent, makes chosen requests fail or wait, and records events and requests for the checks.
 * Failures have to be set up before the press that triggers the request.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { catchUp } from '../../../../tests/catchUp';
import { homeTab, logInByPassword } from '../../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../../tests/screenTest';

const PHONE = '9811122233';
const EMAIL = 'nila@notes.example';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const otpField = (page: Page) => page.getByLabel('OTP', { exact: true });

/**
 * The captcha page sits in an iframe, so it needs a frame locator. The answer is the text of a
 * choice there: 'I am a person' yields a token, 'Go wrong' an error, 'Close' a dismissal.
 */
const answerCaptcha = (page: Page, answer: string) =>
  page.getByTestId(testId('captcha')).frameLocator('iframe').getByText(answer).click();

async function enterContact(page: Page, contact: string) {
  await page.getByTestId(testId('signup-input')).fill(contact);
  await button(page, 'Next').click();
}

test.beforeEach(async ({ page }) => {
  await page.goto('/?sign-up');
});

test('who proves a mobile number goes on with the business, and is signed in from then on', async ({
  page,
  sandbox,
}) => {
  await enterContact(page, PHONE);
  // This has the form of a code, so Verify is enabled and the refusal comes only after the
  // captcha.
  await otpField(page).fill('000000');
  await button(page, 'Verify').click();
  await answerCaptcha(page, 'I am a person');
  await expect(page.getByText('This OTP is not correct.')).toBeVisible();

  await page.getByText('Resend', { exact: true }).click();
  await expect(page.getByText(`One time password resent on ${PHONE}`)).toBeVisible();
  await otpField(page).fill(`${await sandbox.lastCode(PHONE)} is your code for Kestrane.`);
  // The last check rests on this click: no WhatsApp opt-in request may have gone out.
  await page.getByTestId(testId('whatsapp-checkbox')).click();
  await button(page, 'Verify').click();
  await answerCaptcha(page, 'I am a person');

  const readScreens = async () =>
    (await sandbox.received()).events
      .filter(({ objectName }) => objectName === 'Screen')
      .map(({ screen }) => screen);
  // Polled, since events may reach the sandbox after the page has changed. The comparison demands
  // this order and no further screens.
  await expect.poll(readScreens).toEqual(['Signup', 'Verify Phone Number', 'Home', 'Easy Signup']);
  // Without the sign-up query the app starts as usual, so finding Home shows that the session was
  // stored.
  await page.goto('/');
  await expect(homeTab(page)).toBeVisible();
  const { requests } = await sandbox.received();
  expect(requests.map(({ field }) => field)).not.toContain('notificationWhatsAppOptIn');
});

test('who proves an e-mail address is asked about the business, with Home behind', async ({
  page,
  sandbox,
}) => {
  await enterContact(page, EMAIL);
  const password = page.getByTestId(testId('create-password-input'));
  await password.fill('notes');
  await button(page, 'Create Account').click();
  await expect(page.getByText('at least 1 letter & 1 number')).toBeVisible();

  await password.fill('notes2027');
  // Neither answer registers anything, and after each the button has to work again, which the next
  // round and the final press prove.
  for (const answer of ['Close', 'Go wrong']) {
    await button(page, 'Create Account').click();
    await answerCaptcha(page, answer);
  }
  await expect(page.getByText('Incorrect captcha text. Try again')).toBeVisible();
  await button(page, 'Create Account').click();
  await answerCaptcha(page, 'I am a person');
  await expect(otpField(page)).toBeVisible();
  await page.goBack();
  // No captcha is answered this time: the password equals the registered one, so the page goes
  // straight on to the code.
  await button(page, 'Create Account').click();

  await otpField(page).fill(await sandbox.lastCode(EMAIL));
  await button(page, 'Verify').click();
  await expect(page.getByRole('tab', { name: 'Business Overview' })).toBeVisible();
  await page.goBack();
  await button(page, 'Exit to home').click();
  await expect(homeTab(page)).toBeVisible();
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('who begins again with the same address is led to the login, where the account is', async ({
  page,
}) => {
  const createAccount = async () => {
    await page.getByTestId(testId('create-password-input')).fill('notes2027');
    await button(page, 'Create Account').click();
    await answerCaptcha(page, 'I am a person');
  };
  await enterContact(page, EMAIL);
  await createAccount();
  await expect(otpField(page)).toBeVisible();
  await page.getByRole('link', { name: 'Change' }).click();
  await button(page, 'Next').click();
  await createAccount();
  await expect(page.getByText('The email has already been taken.')).toBeVisible();
  await page.getByRole('link', { name: 'Login' }).click();
  await logInByPassword(page, { email: EMAIL, password: 'notes2027' });
  // The code for this account was never entered, so after the login the app still asks for the
  // address to be verified.
  await expect(page.getByText('Verify your email')).toBeVisible();
});

test('a late sign-out after a failed try leaves who has signed up since', async ({
  page,
  sandbox,
}) => {
  await enterContact(page, EMAIL);
  await page.getByTestId(testId('create-password-input')).fill('notes2027');
  await button(page, 'Create Account').click();
  await answerCaptcha(page, 'I am a person');
  await otpField(page).fill(await sandbox.lastCode(EMAIL));
  await sandbox.fail('registerEmailVerify', { kind: 'graphql', message: 'Try once more' });
  // Held before the first Verify, so the sign-out that follows the failed try stays open while the
  // second try succeeds. Released only then, it must not end the new session.
  const signOut = await sandbox.hold('userLogout');
  await button(page, 'Verify').click();
  await expect(page.getByText('Try once more')).toBeVisible();
  // The code is not typed again; the field still holds it.
  await button(page, 'Verify').click();
  const form = page.getByRole('tab', { name: 'Business Overview' });
  await expect(form).toBeVisible();
  await signOut.release();
  await catchUp(page);
  await expect(form).toBeVisible();
});

test('a Google account that nobody knows becomes a merchant’s', async ({ page, sandbox }) => {
  await sandbox.device('googleSignIn', { email: 'nila@google.example', idToken: 'google' });
  await button(page, 'Signup With Google').click();
  await expect(page.getByRole('tab', { name: 'Business Overview' })).toBeVisible();
  await page.goBack();
  await button(page, 'Exit to home').click();
  await expect(homeTab(page)).toBeVisible();
});

test('a known Google account is signed in, by its second factor if it has one', async ({
  page,
  sandbox,
}) => {
  const { email, phone } = demoSignIns.twoFactorOwner;
  await sandbox.device('googleSignIn', { email, idToken: 'google' });
  await button(page, 'Signup With Google').click();
  await expect(page.getByText(`Enter the OTP sent to ${phone}`)).toBeVisible();
  // No button is pressed afterwards: the complete code submits itself.
  await page.getByLabel('OTP').fill(await sandbox.lastCode(phone));
  await expect(homeTab(page)).toBeVisible();
});

test('while nobody’s business is activated, the sign-up says so first', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ feature_enable_pause_activation: true });
  // The page opened by beforeEach read the remote value on mount, before it was set here, so it
  // has to be loaded again.
  await page.reload();
  await button(page, 'Continue').click();
  await page.getByTestId(testId('signup-input')).click();
  const readSheetViews = async () =>
    (await sandbox.received()).events
      .filter(({ objectName }) => objectName === 'Bottom Sheet')
      .map(({ screen }) => screen);
  // The sheet's own view is reported first, as a child's effects run before its parent's; Signup's
  // follows, and the third entry comes from pressing Continue.
  await expect
    .poll(readSheetViews)
    .toEqual(['Onboarding Paused Bottom Sheet', 'Signup', 'Onboarding Paused Bottom Sheet']);
});

test('a number that is taken, and an account without a role, are told where they were entered', async ({
  page,
  sandbox,
}) => {
  await enterContact(page, demoSignIns.owner.phone);
  await expect(page.getByText('The mobile number has already been taken.')).toBeVisible();

  // With an empty answer the page cannot tell whether the code was used, so it says as much and
  // leaves Verify enabled for another try.
  await sandbox.fail('registerMobileVerify', { kind: 'empty' });
  await enterContact(page, PHONE);
  await otpField(page).fill(await sandbox.lastCode(PHONE));
  await button(page, 'Verify').click();
  await answerCaptcha(page, 'I am a person');
  await expect(page.getByText(/^This OTP may be used up by now/)).toBeVisible();
  await expect(button(page, 'Verify')).toBeEnabled();
  await page.getByRole('link', { name: 'Login' }).click();
  await expect(page.getByText('Login to Kestrane')).toBeVisible();
});

test('whose account exists, though the answer was lost, hears so in place of a new code', async ({
  page,
  sandbox,
}) => {
  await enterContact(page, PHONE);
  await otpField(page).fill(await sandbox.lastCode(PHONE));
  // The account is created but the answer never arrives; hence the resend below is refused because
  // the number is taken, and the page offers the login.
  await sandbox.fail('registerMobileVerify', { kind: 'lost' });
  await button(page, 'Verify').click();
  await answerCaptcha(page, 'I am a person');
  await expect(otpField(page)).toHaveAccessibleDescription(/^This OTP may be used up by now/);
  await page.getByText('Resend', { exact: true }).click();
  await expect(otpField(page)).toHaveAccessibleDescription(/has already been taken/);
  await expect(page.getByRole('link', { name: 'Login' })).toBeVisible();
});
