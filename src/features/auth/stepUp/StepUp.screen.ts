/*
 * Drives the confirmation of an e-mail change in a browser, with a sandbox that can refuse, lose
 * or hold the server's answers. Each test signs in as the same two-factor owner, asks for the
 * change and proves the phone or the password. What counts in the end is how many changes the
 * sandbox has recorded, not just what the page shows.
 */
import { catchUp } from '../../../../tests/catchUp';
import {
  askForEmailChange,
  countEmailChanges,
  emailChangeSwitch,
  getEmailChangeButton,
} from '../../../../tests/emailChange';
import { enterIdentifier } from '../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const { twoFactorOwner } = demoSignIns;

/**
 * Contains both the phone number and the name of the change, so finding it also proves that the
 * page filled in both.
 */
const QUESTION = `Enter the OTP sent to ${twoFactorOwner.phone} to change your email details`;

test.beforeEach(({ sandbox }) => sandbox.remoteConfig(emailChangeSwitch));

test('each sensitive change takes a code of its own', async ({ page, sandbox }) => {
  await signIn(page, twoFactorOwner);
  // Has to be set before the change is asked for, because the code page requests its first code as
  // soon as it opens.
  await sandbox.fail('userOtp', { kind: 'refusal', message: 'Too many codes were sent.' });
  await askForEmailChange(page);
  await expect(page.getByText('Too many codes were sent.')).toBeVisible();
  await expect(page.getByText('No OTP was sent. Please ask for one.')).toBeVisible();
  await page.getByRole('link', { name: 'Resend' }).click();
  // This message follows only a click on Resend; the first, automatic sending succeeds silently.
  await expect(page.getByText(`One time password sent on ${twoFactorOwner.phone}`)).toBeVisible();
  await expect(page.getByText(QUESTION)).toBeVisible();

  const code = page.getByLabel('OTP');
  await code.fill('000000');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('This OTP is not correct.')).toBeVisible();
  // Read after the resend, since the first request was refused.
  await code.fill(await sandbox.lastCode(twoFactorOwner.phone));
  await page.getByRole('button', { name: 'Continue' }).click();
  // The change is sent some time after the click, so the count is polled.
  await expect.poll(() => countEmailChanges(sandbox)).toBe(1);

  // The pass just earned must not cover a second change: the question has to come back.
  await page.goBack();
  await getEmailChangeButton(page).click();
  await expect(page.getByText(QUESTION)).toBeVisible();
});

test('a code whose sending wasn’t confirmed counts all the same', async ({ page, sandbox }) => {
  await signIn(page, twoFactorOwner);
  // The code exists although the page never learns of it, which is why `lastCode` can still supply
  // it below.
  await sandbox.fail('userOtp', { kind: 'lost' });
  await askForEmailChange(page);
  await expect(page.getByText(/^An OTP may be on its way/)).toBeVisible();
  await page.getByLabel('OTP').fill(await sandbox.lastCode(twoFactorOwner.phone));
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect.poll(() => countEmailChanges(sandbox)).toBe(1);
});

test('a pass that comes after the user has left opens nothing', async ({ page, sandbox }) => {
  await signIn(page, twoFactorOwner);
  await askForEmailChange(page);
  await page.getByLabel('OTP').fill(await sandbox.lastCode(twoFactorOwner.phone));
  // Holding starts before Continue is clicked, so that the user can leave while the answer is
  // pending.
  const pass = await sandbox.hold('loginTwoFactor');
  // Not awaited yet: the wait must begin before the click, or the response could slip by.
  const answer = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('loginTwoFactor')),
  );
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await pass.release();
  // Shows that the server did grant the pass. Otherwise a mere refusal could explain why no change
  // was made.
  expect((await (await answer).json()).data.loginTwoFactor.__typename).toBe('AuthUser');
  await catchUp(page);

  await getEmailChangeButton(page).click();
  await expect(page.getByText(QUESTION)).toBeVisible();
  // A count of zero proves little if taken too early, so the test first waits until the code
  // page's own event has arrived.
  await expect.poll(async () => (await sandbox.received()).events.at(-1)?.screen).toContain('Otp');
  expect(await countEmailChanges(sandbox)).toBe(0);
});

test('whoever signed in by phone proves the password', async ({ page, sandbox }) => {
  await page.goto('/');
  await enterIdentifier(page, twoFactorOwner.phone);
  await page.getByLabel('OTP').fill(await sandbox.lastCode(twoFactorOwner.phone));
  await page.getByRole('button', { name: 'Login' }).click();
  // A locator looks its element up at each use, so this one serves the login page and later the
  // step-up page.
  const password = page.getByLabel('Password', { exact: true });
  await password.fill(twoFactorOwner.password);
  await page.getByRole('button', { name: 'Login' }).click();

  await askForEmailChange(page);
  await expect(page.getByText(/^Enter the two step verification password/)).toBeVisible();
  await password.fill('short1');
  await password.press('Enter');
  await expect(page.getByText('Password should be between 6 and 50 characters')).toBeVisible();
  // With 17 characters it is within the length limits, so the complaint is now about the password
  // itself.
  await password.fill('not-my-password-1');
  await password.press('Enter');
  await expect(page.getByText('Your password is not correct.')).toBeVisible();
  await password.fill(twoFactorOwner.password);
  await password.press('Enter');
  await expect.poll(() => countEmailChanges(sandbox)).toBe(1);
});
