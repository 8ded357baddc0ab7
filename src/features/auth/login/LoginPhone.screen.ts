/*
 * Browser tests for signing in by phone number with a code sent to it. They cover resending, a
 * wrong or incomplete code, an answer lost on the way, too many tries, and a number that must be
 * verified with the password first. The codes are read from the sandbox, which knows the last one
 * sent to a number or address. Because a resend changes that value, it matters whether a test
 * reads it before or after the resend has been confirmed.
 */
import { catchUp } from '../../../../tests/catchUp';
import { enterIdentifier, homeTab, readReportsAbout } from '../../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../../tests/screenTest';

const { owner, unverifiedEmail, unverifiedPhone } = demoSignIns;

test('a phone number signs in with the code that was sent last', async ({ page, sandbox }) => {
  // As the home tab is expected below, the sign-in must get through even while this field answers
  // with an error.
  await sandbox.fail('merchantAnalytics', { kind: 'graphql' });
  await page.goto('/');
  await enterIdentifier(page, owner.phone);
  await expect(page.getByText(`Enter the OTP sent to ${owner.phone}`)).toBeVisible();
  // Kept from before the resend, so that it is an outdated code by the time it is typed in.
  const firstCode = await sandbox.lastCode(owner.phone);

  await page.getByRole('link', { name: 'Resend' }).click();
  // This message shows that the resend is done. Reading the last code before it could still return
  // the first one.
  await expect(page.getByText(`One time password resent on ${owner.phone}`)).toBeVisible();

  const code = page.getByLabel('OTP');
  await code.fill(firstCode);
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(page.getByText('This OTP is not correct.')).toBeVisible();
  // The refused code stays in the field, where the user can compare or correct it.
  await expect(code).toHaveValue(firstCode);

  const lastCode = await sandbox.lastCode(owner.phone);
  await code.fill(lastCode);
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();

  // A code is a secret like a password, so it must not appear in the reports about its mutation.
  expect(await readReportsAbout(sandbox, 'loginOtpVerify')).not.toContain(lastCode);
});

test('a code whose answer was lost may be used up, and a new one signs in', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await enterIdentifier(page, owner.phone);
  const code = page.getByLabel('OTP');
  const login = page.getByRole('button', { name: 'Login' });
  const lostCode = await sandbox.lastCode(owner.phone);
  await code.fill(lostCode);
  // The server handles the request but its answer never arrives, so the code is spent although the
  // page has not signed in.
  await sandbox.fail('loginOtpVerify', { kind: 'lost' });
  // The first round meets the lost answer, the second the server's refusal of a code it has
  // already accepted. Both must give the same hint, as a plain message about a wrong code would
  // mislead the user. The strings merely name the rounds.
  for (const _ of ['the lost answer', 'its own refusal']) {
    await login.click();
    await expect(code).toHaveAccessibleDescription(/may be used up by now/);
    await expect(code).toBeFocused();
  }

  await page.getByRole('link', { name: 'Resend' }).click();
  // Asking for a new code empties the field, since the old one can no longer be of use.
  await expect(code).toHaveValue('');
  await code.fill(await sandbox.lastCode(owner.phone));
  await login.click();
  await expect(homeTab(page)).toBeVisible();
});

test('a half-typed code is told under the field', async ({ page }) => {
  await page.goto('/');
  await enterIdentifier(page, owner.phone);
  await page.getByLabel('OTP').fill('12345');
  // Five of six digits keep the button closed, yet Enter still submits. That is how the user gets
  // to read the rule instead of facing a dead button.
  await expect(page.getByRole('button', { name: 'Login' })).toBeDisabled();
  await page.getByLabel('OTP').press('Enter');
  await expect(page.getByText('Please enter a 6 digit OTP')).toBeVisible();
  await expect(page.getByLabel('OTP')).toBeFocused();
});

test('once the tries are used up, only a new code helps', async ({ page, sandbox }) => {
  await page.goto('/');
  await enterIdentifier(page, owner.phone);
  // The refusal is arranged instead of typing wrong codes until the limit is reached, so the test
  // does not depend on how many tries are allowed.
  await sandbox.fail('loginOtpVerify', {
    kind: 'refusal',
    errorCode: 'BAD_REQUEST_OTP_MAXIMUM_ATTEMPTS_REACHED',
    message: 'Too many wrong codes.',
  });
  await page.getByLabel('OTP').fill('000000');
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(page.getByText('Too many wrong codes.')).toBeVisible();

  await page.getByRole('link', { name: 'Resend' }).click();
  await expect(page.getByText(`One time password resent on ${owner.phone}`)).toBeVisible();
  const { requests } = await sandbox.received();
  const resend = requests.find(({ field }) => field === 'loginOtpResend');
  // toEqual compares the whole object, so the resend may carry the phone number and nothing else.
  expect(resend?.variables).toEqual({ phone: { number: owner.phone } });
});

test('an unverified number takes the password first, then its code', async ({ page, sandbox }) => {
  await page.goto('/');
  await enterIdentifier(page, unverifiedPhone.phone);
  await expect(page.getByText('Verify your number')).toBeVisible();

  const password = page.getByLabel('Password', { exact: true });
  // The password is checked before a code is sent: a wrong one is refused on this page, and just
  // the right one leads on to the code.
  await password.fill('not-my-password-1');
  await page.getByRole('button', { name: 'Get OTP' }).click();
  await expect(page.getByText('Your password is not correct.')).toBeVisible();
  await password.fill(unverifiedPhone.password);
  await page.getByRole('button', { name: 'Get OTP' }).click();

  await expect(page.getByText(`Enter the OTP sent to ${unverifiedPhone.phone}`)).toBeVisible();
  await page.getByRole('link', { name: 'Resend' }).click();
  await expect(page.getByText(/^One time password resent/)).toBeVisible();
  // Read after the resend was confirmed, so this is the second code. The button of this path has
  // its own wording, unlike the plain Login of a verified number.
  await page.getByLabel('OTP').fill(await sandbox.lastCode(unverifiedPhone.phone));
  await page.getByRole('button', { name: 'Verify Number & Login' }).click();
  await expect(homeTab(page)).toBeVisible();
});

test('a code sent after the user has gone back to the number opens nothing', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await enterIdentifier(page, unverifiedPhone.phone);
  await page.getByLabel('Password', { exact: true }).fill(unverifiedPhone.password);
  // Holding the answer leaves the request open long enough for the user to go back to the number
  // before it ends.
  const answer = await sandbox.hold('accountVerificationOtp');
  await page.getByRole('button', { name: 'Get OTP' }).click();
  await page.getByRole('link', { name: 'Change' }).click();
  await answer.release();
  await catchUp(page);
  // The heading is checked after the page has dealt with the late answer. It must still be that of
  // the landing page, so the answer may not open the code page over it.
  await expect(page.getByRole('heading')).toHaveText('Login to Kestrane');
});

test('a right code is enough for whoever has never confirmed their e-mail', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await enterIdentifier(page, unverifiedEmail.phone);
  // Signing in with the password sends this same account to the e-mail verification first. By
  // phone the code alone suffices, and the home tab must follow directly.
  await page.getByLabel('OTP').fill(await sandbox.lastCode(unverifiedEmail.phone));
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();
});
