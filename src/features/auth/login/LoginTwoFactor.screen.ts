/*
 * Browser tests of logins that need two factors, run against a sandbox that can make chosen
 * requests fail and tell the last code sent to a phone. They cover both orders, password then code
 * and code then password, and two disturbances: a lost answer and a sign-out that arrives late.
 * Each test reads a code only after the step that sends it, since an earlier reading would give an
 * older code.
 */
import { catchUp } from '../../../../tests/catchUp';
import {
  enterIdentifier,
  homeTab,
  logInByPassword,
  readReportsAbout,
} from '../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const { owner, twoFactorOwner } = demoSignIns;

test('after the password comes a code, which is sent as soon as it is complete', async ({
  page,
  sandbox,
}) => {
  // Set before the first page load; the home tab is still expected at the end, although this
  // request fails.
  await sandbox.fail('merchantAnalytics', { kind: 'graphql' });
  await page.goto('/');
  await logInByPassword(page, twoFactorOwner);
  await expect(page.getByText(`Enter the OTP sent to ${twoFactorOwner.phone}`)).toBeVisible();

  const code = page.getByLabel('OTP');
  // A complete but wrong code. No button is clicked in this test, so filling the field must be
  // enough to send it.
  await code.fill('000000');
  await expect(page.getByText('This OTP is not correct.')).toBeVisible();
  await page.getByRole('link', { name: 'Resend' }).click();
  await expect(page.getByText(`One time password sent on ${twoFactorOwner.phone}`)).toBeVisible();

  // Read after the notice about the resend, so that this is the new code and not the one sent at
  // login.
  const lastCode = await sandbox.lastCode(twoFactorOwner.phone);
  await code.fill(lastCode);
  await expect(homeTab(page)).toBeVisible();
  // What is reported about the request must not contain the code itself.
  expect(await readReportsAbout(sandbox, 'loginTwoFactor')).not.toContain(lastCode);
});

test('after a code comes the password; the first factor alone opens nothing', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await enterIdentifier(page, twoFactorOwner.phone);
  await page.getByLabel('OTP').fill(await sandbox.lastCode(twoFactorOwner.phone));
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(page.getByText(/^Please enter password for your email ID/)).toBeVisible();

  // The reload drops the half-finished login: the identifier is asked for again, and a new code
  // has to be read.
  await page.reload();
  await enterIdentifier(page, twoFactorOwner.phone);
  await page.getByLabel('OTP').fill(await sandbox.lastCode(twoFactorOwner.phone));
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByLabel('Password', { exact: true }).fill(twoFactorOwner.password);
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();
});

test('once the answer to a second factor is lost, the login begins again', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await logInByPassword(page, twoFactorOwner);
  // Set after the password step, so that the first factor goes through and only the answer to the
  // second is lost.
  await sandbox.fail('loginTwoFactor', { kind: 'lost' });
  await page.getByLabel('OTP').fill(await sandbox.lastCode(twoFactorOwner.phone));
  await expect(page.getByText('Your login was interrupted. Please log in again.')).toBeVisible();
  await logInByPassword(page, twoFactorOwner);
  await expect(page.getByText(`Enter the OTP sent to ${twoFactorOwner.phone}`)).toBeVisible();
  await page.getByLabel('OTP').fill(await sandbox.lastCode(twoFactorOwner.phone));
  await expect(homeTab(page)).toBeVisible();
});

test('a sign-out that reaches the server late leaves alone who is signing in', async ({
  page,
  context,
  sandbox,
}) => {
  await signIn(page, owner);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  // Holds back the sign-out alone, as other requests fall through to the server. The route must be
  // in place before the sign-out is confirmed.
  await page.route('**/graphql', (route) =>
    route.request().postData()?.includes('userLogout') ? route.abort() : route.fallback(),
  );
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  await page.getByRole('button', { name: 'Login' }).click();
  await logInByPassword(page, twoFactorOwner);
  const code = page.getByLabel('OTP');
  await expect(code).toBeVisible();

  // From here the sign-out can get through. Going offline and back makes the browser report a new
  // connection, while the next user stands between the two factors.
  await page.unroute('**/graphql');
  await context.setOffline(true);
  await context.setOffline(false);
  await catchUp(page);
  await code.fill(await sandbox.lastCode(twoFactorOwner.phone));
  await expect(homeTab(page)).toBeVisible();
});
