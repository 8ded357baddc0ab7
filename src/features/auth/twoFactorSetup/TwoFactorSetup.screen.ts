/*
 * Plays the set-up of two-factor authentication in a browser, once for each kind of account,
 * starting from a change of e-mail address. The sandbox stands in for the server: it hands out the
 * last code sent, and can hold an answer back or make a request fail. Most tests sign in, call
 * `startSetup`, go through the account's own steps and end with exactly one e-mail change counted.
 * The failures are set just before the click that meets them.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../tests/catchUp';
import {
  askForEmailChange,
  countEmailChanges,
  emailChangeSwitch,
  getEmailChangeButton,
} from '../../../../tests/emailChange';
import { enterIdentifier } from '../../../../tests/loginSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const { owner, twoFactorOwner, unverifiedPhone, noPhone, noPassword } = demoSignIns;

/**
 * Waits for the sheet's title before clicking, which also checks that the title names the pending
 * change.
 */
async function startSetup(page: Page) {
  await askForEmailChange(page);
  await expect(
    page.getByText('Two step verification required for change in email details'),
  ).toBeVisible();
  await page.getByRole('button', { name: 'Enable two step verification' }).click();
}

/**
 * Reads the code at the moment of filling, so after a resend it takes the newest one. The screen
 * that asks for the code must already be open.
 */
async function enterLastCode(
  page: Page,
  sandbox: Sandbox,
  { sentTo, button }: { sentTo: string; button: string },
) {
  await page.getByLabel('OTP').fill(await sandbox.lastCode(sentTo));
  await page.getByRole('button', { name: button }).click();
}

/** The set-up ends in the check for which it was needed. */
async function passStepUp(page: Page, sandbox: Sandbox, phone: string) {
  await expect(page.getByText('Two step verification enabled')).toBeVisible();
  await expect(page.getByText(`Enter the OTP sent to ${phone}`)).toBeVisible();
  await enterLastCode(page, sandbox, { sentTo: phone, button: 'Continue' });
  // Polls, because the change is counted some time after the click. Exactly 1 also rules out a
  // change that was made twice.
  await expect.poll(() => countEmailChanges(sandbox)).toBe(1);
}

// Has to be set before the page loads its configuration, hence before each sign-in.
test.beforeEach(({ sandbox }) => sandbox.remoteConfig(emailChangeSwitch));

test('a verified phone becomes the second factor', async ({ page, sandbox }) => {
  await signIn(page, owner);
  await startSetup(page);
  await expect(page.getByText(`OTP is sent to ${owner.phone}`)).toBeVisible();
  // Stands for a wrong code, which must be refused without leaving the step.
  await page.getByLabel('OTP').fill('000000');
  await page.getByRole('button', { name: 'Enable Two Step Verification' }).click();
  await expect(page.getByText('This OTP is not correct.')).toBeVisible();
  // The code is used up by then, but it has proved the phone.
  await sandbox.fail('twoFactorAuthUpdate', { kind: 'graphql', message: 'Not now.' });
  await enterLastCode(page, sandbox, {
    sentTo: owner.phone,
    button: 'Enable Two Step Verification',
  });
  await expect(page.getByText('Not now.')).toBeVisible();
  // This time the request is lost instead of refused, and a single click must still reach the
  // enabled notice. No new code is typed, as the phone is already proved.
  await sandbox.fail('twoFactorAuthUpdate', { kind: 'lost' });
  await page.getByRole('button', { name: 'Enable Two Step Verification' }).click();
  await passStepUp(page, sandbox, owner.phone);

  // With two-factor authentication set up, the next change only asks for a code.
  await page.goBack();
  await getEmailChangeButton(page).click();
  await expect(page.getByText(`Enter the OTP sent to ${owner.phone}`)).toBeVisible();
});

test('a code that goes out after the user has thought better of it opens nothing', async ({
  page,
  sandbox,
}) => {
  await signIn(page, owner);
  // Held before the set-up starts, so that the request sent by the sheet's button is caught.
  const answer = await sandbox.hold('userOtp');
  await startSetup(page);
  // Closes the sheet while its request is still waiting, which is what `isWanted` is there for.
  await page.keyboard.press('Escape');
  await answer.release();
  await catchUp(page);
  // Works only if the late answer has left the user on the same screen. The sheet then opens
  // afresh.
  await getEmailChangeButton(page).click();
  await expect(page.getByRole('button', { name: 'Enable two step verification' })).toBeVisible();
});

test('an unverified phone is verified on the way', async ({ page, sandbox }) => {
  await signIn(page, unverifiedPhone);
  await startSetup(page);
  // Resends first, so the code entered below is the second one.
  await page.getByRole('link', { name: 'Resend' }).click();
  await expect(page.getByText('OTP sent to the phone number')).toBeVisible();
  await enterLastCode(page, sandbox, {
    sentTo: unverifiedPhone.phone,
    button: 'Enable Two Step Verification',
  });
  await passStepUp(page, sandbox, unverifiedPhone.phone);
});

test('who has no phone proves the email and adds one', async ({ page, sandbox }) => {
  const newPhone = '9876512345';
  await signIn(page, noPhone);
  await startSetup(page);
  await expect(page.getByText('OTP is sent to the registered email id')).toBeVisible();
  await enterLastCode(page, sandbox, { sentTo: noPhone.email, button: 'Submit OTP' });

  const phone = page.getByLabel('Mobile Number');
  // Five digits are too few. Enter submits them although the button is disabled, and that is how
  // the error text comes up.
  await phone.fill('12345');
  await phone.press('Enter');
  await expect(page.getByText('Please enter a valid mobile number')).toBeVisible();
  await phone.fill(newPhone);
  await page.getByRole('button', { name: 'Send OTP' }).click();
  await expect(page.getByText(`OTP is sent to ${newPhone}`)).toBeVisible();
  // The number is proved by then, and its code counts only once.
  await sandbox.fail('twoFactorAddMobileOtpVerify', { kind: 'lost' });
  await enterLastCode(page, sandbox, {
    sentTo: newPhone,
    button: 'Enable Two Step Verification',
  });
  await passStepUp(page, sandbox, newPhone);
});

test('who signs in by phone alone creates a password', async ({ page, sandbox }) => {
  const newPassword = 'a-new-password-1';
  await page.goto('/');
  await enterIdentifier(page, noPassword.phone);
  await enterLastCode(page, sandbox, { sentTo: noPassword.phone, button: 'Login' });
  await startSetup(page);
  await page.getByLabel('Create Password', { exact: true }).fill(newPassword);
  // The password is there by then, and can't be created a second time.
  await sandbox.fail('twoFactorPasswordCreate', { kind: 'lost' });
  // Set together with the lost answer above, so one click meets both: the password is created,
  // then the update is refused. The second click must go on without creating the password again.
  await sandbox.fail('twoFactorAuthUpdate', { kind: 'refusal', message: 'Not now.' });
  await page.getByRole('button', { name: 'Enable Two Step Verification' }).click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await page.getByRole('button', { name: 'Enable Two Step Verification' }).click();
  await expect(page.getByText('Two step verification enabled')).toBeVisible();

  // The session began by phone, so the check asks for the password. `exact` keeps the label from
  // also matching "Create Password".
  await page.getByLabel('Password', { exact: true }).fill(newPassword);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect.poll(() => countEmailChanges(sandbox)).toBe(1);
});

test('without the user’s record the sheet fetches it before it asks for anything', async ({
  page,
}) => {
  // This account already has a second factor, so the sheet appears only because its record is
  // missing.
  await signIn(page, twoFactorOwner);
  const settings = page.getByRole('button', { name: 'Settings' });
  await expect(settings).toBeVisible();
  // The settings ask for more of the user, so that failures can't be counted.
  let isRecordLost = true;
  // Picks out requests by a field that `TWO_FACTOR_AUTH_USER_QUERY` selects. Everything else falls
  // through to the sandbox's own handling.
  await page.route('**/graphql', (route) =>
    isRecordLost && route.request().postData()?.includes('isContactNumberVerified')
      ? route.fulfill({ json: { errors: [{ message: 'No record now.' }] } })
      : route.fallback(),
  );
  await startSetup(page);
  await expect(page.getByText('No record now.')).toBeVisible();
  isRecordLost = false;
  // The reload now succeeds and shows that the factor is enabled, so the click leads straight to
  // the check, with no set-up in between.
  await page.getByRole('button', { name: 'Enable two step verification' }).click();
  await expect(page.getByText(`Enter the OTP sent to ${twoFactorOwner.phone}`)).toBeVisible();
});
