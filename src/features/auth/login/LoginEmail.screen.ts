/*
 * Browser tests that sign in with an e-mail address and password and follow what can happen on the
 * way: a refusal, a dropped connection, a role without access, an unverified address and a
 * forgotten password. The sandbox plays the server: a test tells it how a named field shall fail
 * or be held, acts on the page, then looks at what the user sees and what the sandbox received.
 * Such an arrangement has to be in place before the action that sends the request. The demo
 * accounts are told apart by the state they are in, so the account picked decides which path a
 * test takes.
 */
import {
  enterIdentifier,
  homeTab,
  logInByPassword,
  readReportsAbout,
} from '../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const { owner, viewOnly, unverifiedEmail } = demoSignIns;

test('a wrong password keeps the entry, the right one opens the app for good', async ({
  page,
  sandbox,
}) => {
  // The home tab has to appear further down although this field answers with a GraphQL error, so a
  // failing analytics request must not block the way in.
  await sandbox.fail('merchantAnalytics', { kind: 'graphql' });
  await page.goto('/');
  await logInByPassword(page, { ...owner, password: 'not-my-password-1' });
  await expect(page.getByText('Your email or password is not correct.')).toBeVisible();

  // Without exact, getByLabel also matches longer labels that merely contain the word.
  const password = page.getByLabel('Password', { exact: true });
  await expect(password).toHaveValue('not-my-password-1');
  await password.fill(owner.password);
  await password.press('Enter');
  await expect(homeTab(page)).toBeVisible();

  // A reload drops whatever the page held in memory, so finding the home tab again shows that the
  // session was stored.
  await page.reload();
  await expect(homeTab(page)).toBeVisible();

  // Neither the right nor the mistyped password may turn up in what was reported about the
  // mutation, and the address in the browser must still be the bare root.
  const reports = await readReportsAbout(sandbox, 'loginEmail');
  expect(reports).not.toContain(owner.password);
  expect(reports).not.toContain('not-my-password-1');
  expect(page.url()).toBe(`${sandbox.url}/`);
});

test('while a password is judged its page is closed, Return key included', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await enterIdentifier(page, owner.email);
  const password = page.getByLabel('Password', { exact: true });
  await password.fill('not-my-password-1');
  // The hold comes before Enter. Otherwise the refusal could arrive first and open the field again
  // before the checks below have run.
  const answer = await sandbox.hold('loginEmail');
  await password.press('Enter');
  await expect(password).not.toBeEditable();
  // This second Enter falls while the answer is still held, so it must not send another mutation.
  // The count of one at the end proves it.
  await password.press('Enter');
  await answer.release();
  // The message has to be tied to the field as its description, not just stand on the page, so
  // that a screen reader announces it with the focused field.
  await expect(password).toHaveAccessibleDescription('Your email or password is not correct.');
  await expect(password).toBeFocused();
  const { requests } = await sandbox.received();
  expect(requests.filter(({ field }) => field === 'loginEmail')).toHaveLength(1);
});

test('a password that breaks the rule is told under the field and goes nowhere', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await logInByPassword(page, { ...owner, password: 'short1' });
  await expect(page.getByText('Password should be between 6 and 50 characters')).toBeVisible();
  // The message comes from the page itself, so the sandbox must not have seen the login mutation
  // at all.
  const { requests } = await sandbox.received();
  expect(requests.map(({ field }) => field)).not.toContain('loginEmail');
});

test('a connection dropped while signing in loses nothing', async ({ page, sandbox }) => {
  // A login without an answer makes LoginEmail send a best-effort logout, so that request is made
  // to fail as well. The login failure is used up by the first try, which is why the same button
  // succeeds below.
  await sandbox.fail('loginEmail', { kind: 'network' });
  await sandbox.fail('userLogout', { kind: 'network' });
  await page.goto('/');
  await logInByPassword(page, owner);

  const password = page.getByLabel('Password', { exact: true });
  await expect(page.getByRole('button', { name: 'Login' })).toBeEnabled();
  await expect(password).toHaveValue(owner.password);
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();
});

test('a user whose role has no place in the app is told so and signed out', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  // The sign-out has to work on the device even if the server cannot be told. After the reload the
  // login entry must show, and the logout request must at least have been tried.
  await sandbox.fail('userLogout', { kind: 'network' });
  await logInByPassword(page, viewOnly);
  await expect(page.getByText('Login Not Supported')).toBeVisible();
  await page.getByRole('button', { name: 'Okay, Got It!' }).click();
  await expect(page.getByText('Login Not Supported')).toBeHidden();

  await page.reload();
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  const { requests } = await sandbox.received();
  expect(requests.map(({ field }) => field)).toContain('userLogout');
});

test('an unverified address is verified by code on the way in', async ({ page, sandbox }) => {
  await page.goto('/');
  await logInByPassword(page, unverifiedEmail);
  await expect(page.getByText('Verify your email')).toBeVisible();

  await page.getByLabel('OTP').fill('000000');
  await page.getByRole('button', { name: 'Verify Email & Login' }).click();
  await expect(page.getByText('This OTP is not correct.')).toBeVisible();

  const firstCode = await sandbox.lastCode(unverifiedEmail.email);
  await page.getByRole('link', { name: 'Resend' }).click();
  // The click returns before the new code exists, so the test polls until the last code differs
  // from the first. Reading it at once could give back the old one.
  await expect.poll(() => sandbox.lastCode(unverifiedEmail.email)).not.toBe(firstCode);
  await page.getByLabel('OTP').fill(await sandbox.lastCode(unverifiedEmail.email));
  await page.getByRole('button', { name: 'Verify Email & Login' }).click();
  await expect(homeTab(page)).toBeVisible();
});

test('a forgotten password is reset by mail', async ({ page, sandbox }) => {
  await page.goto('/');
  await enterIdentifier(page, owner.email);
  await page.getByRole('link', { name: 'Forgot Password?' }).click();

  const email = page.getByLabel('Email ID', { exact: true });
  // The address typed on the landing page travels along, so the user need not enter it twice.
  await expect(email).toHaveValue(owner.email);
  // An address that ends at the @ has no domain and is refused, with the message shown under the
  // same button press.
  await email.fill('asha@');
  await page.getByRole('button', { name: 'Send Reset Link' }).click();
  await expect(page.getByText('Please enter a valid email')).toBeVisible();

  await email.fill(owner.email);
  await page.getByRole('button', { name: 'Send Reset Link' }).click();
  await expect(page.getByText(/^Reset request sent/)).toBeVisible();
  const { messages } = await sandbox.received();
  expect(messages.at(-1)?.to).toBe(owner.email);

  await page.getByRole('link', { name: 'Back to Login' }).click();
  // The way back leads to the password step, not to the landing page, so the address is still
  // known there.
  await expect(page.getByText('Enter your password')).toBeVisible();
});

test('a signed-in user who loses such a role can read why, and leave', async ({ page }) => {
  await signIn(page, viewOnly);
  await expect(page.getByText('Login Not Supported')).toBeVisible();
  await page.getByRole('button', { name: 'Log out' }).click();
  // Logging out is confirmed in a second step, and the login entry appears after that.
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
});
