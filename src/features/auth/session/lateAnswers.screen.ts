/*
 * Screen tests of answers that come after the user has moved on. Each holds a request in the
 * sandbox, lets somebody sign in, sign out or give up a login, then releases the answer and lets
 * the app catch up before it looks at the screen. A hold has to be in place before the press that
 * sends its request. Several tests end with a reload, which shows what the device has kept rather
 * than what was already drawn.
 */
import { testId } from '#/shared/theme/testIds';
import { catchUp } from '../../../../tests/catchUp';
import { leaveAppFor } from '../../../../tests/leaveApp';
import { enterIdentifier, homeTab, logInByPassword } from '../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const { owner, ownerOfTwo, viewOnly } = demoSignIns;

test('a late sign-out of a failed sign-in leaves who has signed in since', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  // The failure hits the first attempt only, so the second press of Login gets in while the first
  // attempt's sign-out is still held.
  await sandbox.fail('loginEmail', { kind: 'network' });
  const signOut = await sandbox.hold('userLogout');
  await logInByPassword(page, owner);
  await expect(page.getByText('We got no answer. Please try again.')).toBeVisible();
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();
  await signOut.release();
  await catchUp(page);
  await expect(homeTab(page)).toBeVisible();
  // Home could stay on screen although the late sign-out had removed the stored session. After a
  // reload the app has to find that session again.
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('so does that of a user whose role has no place here', async ({ page, sandbox }) => {
  await page.goto('/');
  const signOut = await sandbox.hold('userLogout');
  await logInByPassword(page, viewOnly);
  // This role gets a dialog instead of Home. Closing it and going back leads to the login, where
  // the owner signs in with the first sign-out still unanswered.
  await page.getByRole('dialog').getByRole('button').click();
  await page.goBack();
  await logInByPassword(page, owner);
  await expect(homeTab(page)).toBeVisible();
  await signOut.release();
  await catchUp(page);
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('a late answer about the last session leaves who has signed in since', async ({
  page,
  sandbox,
}) => {
  // Because this request fails, the login offers Retry. Pressing it asks the server about the last
  // session, and that answer is held while the owner logs in.
  await sandbox.fail('organisationInformation', { kind: 'network' });
  await page.goto('/');
  await enterIdentifier(page, owner.email);
  const answer = await sandbox.hold('userAuthentication');
  await page.getByRole('button', { name: 'Retry' }).click();
  await page.getByLabel('Password', { exact: true }).fill(owner.password);
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();
  await answer.release();
  await catchUp(page);
  await expect(homeTab(page)).toBeVisible();
});

test('a login that was given up opens nothing, and leaves alone who has signed in since', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  const answer = await sandbox.hold('loginEmail');
  await logInByPassword(page, ownerOfTwo);
  // Gives up the first login while its answer is held, so two logins are under way by the next
  // line.
  await page.getByRole('link', { name: 'Change' }).click();
  await logInByPassword(page, owner);
  await expect(homeTab(page)).toBeVisible();
  await answer.release();
  await catchUp(page);
  await page.reload();
  // Either user would see Home, so the shop's name has to tell whose session survived.
  await expect(page.getByText('Lotus & Loom').first()).toBeVisible();
});

test('a sign-out at the lock is not undone by a login that was under way', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await signIn(page, owner);
  await expect(homeTab(page)).toBeVisible();
  // After this absence the app is locked and asks for the password again, under a Continue button.
  await leaveAppFor(page, 70);
  const answer = await sandbox.hold('loginEmail');
  await page.getByLabel('Password', { exact: true }).fill(owner.password);
  await page.getByRole('button', { name: 'Continue' }).click();
  // Leaving the lock this way asks for confirmation and signs the user out, with the login still
  // unanswered.
  await page.getByRole('link', { name: 'Change' }).click();
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  const entry = page.getByLabel('Mobile number or email ID');
  await expect(entry).toBeVisible();
  await answer.release();
  await catchUp(page);
  await expect(entry).toBeVisible();
  // Had the late login stored its user, the reload would open the app instead of the login.
  await page.reload();
  await expect(entry).toBeVisible();
});

test('what only analytics needs keeps nobody out, and reaches it once unless they leave', async ({
  page,
  sandbox,
}) => {
  // Lists the outcomes of the traits' events in order, so the final comparison also catches a
  // second event or a 'Failed' one.
  const readTraits = async () =>
    (await sandbox.received()).events
      .filter(({ objectName }) => objectName === 'Dev-Login Merchant Data')
      .map(({ actionName }) => actionName);
  const first = await sandbox.hold('merchantAnalytics');
  await page.goto('/');
  await logInByPassword(page, owner);
  // Home appears with the traits still held, since useAppEntry waits just a second for them after
  // an ordinary login.
  await expect(homeTab(page)).toBeVisible();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByTestId(testId('handle-logout-button')).click();
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  // The session has ended by now, so reportTraits returns before it tracks anything. The single
  // 'Fetched' expected below therefore belongs to the second login.
  await first.release();
  await catchUp(page);

  const second = await sandbox.hold('merchantAnalytics');
  await logInByPassword(page, owner);
  await expect(homeTab(page)).toBeVisible();
  await second.release();
  await expect.poll(readTraits).toEqual(['Fetched']);
});

test('a change that the last user has begun leaves the cookies of who has signed in since', async ({
  page,
  sandbox,
}) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await signIn(page, owner, '/app/settings');
  await press('Notification settings');
  const cookies = 'kst_session=ended; Max-Age=3600; Path=/';
  // The held answer tries to set a session cookie under both header names. If either took effect
  // now, it would replace the cookie of whoever has signed in since, and the reload would not lead
  // Home.
  const headers = { 'set-cookie': cookies, 'x-set-cookie': cookies };
  await sandbox.fail('smsNotificationToggle', { kind: 'altered', headers });
  const change = await sandbox.hold('smsNotificationToggle');
  await page.getByTestId(/sms-notification-switch$/).click();
  await press('Back');
  await press('Sign out');
  await press('Yes, Continue');
  // Another user signs in before the change is answered, so the cookies at stake are no longer
  // those it was sent with.
  await logInByPassword(page, ownerOfTwo);
  await expect(homeTab(page)).toBeVisible();
  await change.release();
  await catchUp(page);
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('what the server refuses while somebody signs in signs nobody out', async ({
  page,
  sandbox,
}) => {
  // Counts the requests for payment links so far, which shows when the app has looked once more.
  const countLooks = async () =>
    (await sandbox.received()).requests.filter(({ field }) => field === 'paymentLinks').length;
  await page.clock.install();
  await signIn(page, owner);
  await page.goto('/app/paymentlinks/new');
  await page.getByLabel('Amount').fill('640');
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  // With no answer to the creation, the app can't know whether the link exists, so it keeps
  // looking for it, even behind the lock.
  await sandbox.fail('paymentLinkCreate', { kind: 'network' });
  await page.getByRole('button', { name: 'Create Payment Link' }).click();
  await expect(page.getByText("We're still finding out")).toBeVisible();
  await leaveAppFor(page, 70);

  const login = await sandbox.hold('loginEmail');
  await page.getByLabel('Password', { exact: true }).fill(owner.password);
  await page.getByRole('button', { name: 'Continue' }).click();
  await catchUp(page);
  // The app goes on looking for the link, in the session that the login replaces.
  await sandbox.fail('paymentLinks', { kind: 'unauthorised' });
  const look = await sandbox.hold('paymentLinks');
  // Counted before the clock moves, so that the next look can be told from earlier ones.
  const looks = await countLooks();
  // Sets off the next look without a real wait. It has to leave before the login is answered, or
  // it would travel in the new session and its refusal would be justified.
  await page.clock.fastForward(5000);
  await expect.poll(countLooks).toBe(looks + 1);
  await login.release();
  await expect(homeTab(page)).toBeVisible();
  // The refusal arrives once the new session is open, and must not be taken as a refusal of that
  // one.
  await look.release();
  await catchUp(page);
  await expect(homeTab(page)).toBeVisible();
});
