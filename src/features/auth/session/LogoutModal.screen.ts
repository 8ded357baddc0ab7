/*
 * Plays sign-outs from the settings and from the lock, and disturbs them at different points:
 * held, refused or lost answers, a cut connection, an app closed midway. Whatever happens, the
 * session must be gone from the app, and what the server missed must be made up for at a later
 * start. The tests judge this by the screen, the browser's storage and the sandbox's record of
 * what it received.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../tests/catchUp';
import { leaveAppFor } from '../../../../tests/leaveApp';
import { homeTab, logInByPassword } from '../../../../tests/loginSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const { owner, ownerOfTwo } = demoSignIns;

type Places = { page: Page; sandbox: Sandbox };

/** What knows of sessions. */
const SERVER = ['**/graphql', '**/session/expire'];

/**
 * Counts what reached the sandbox, including requests that it then failed. A request aborted in
 * the browser never gets there.
 */
const countSignOuts = async (sandbox: Sandbox) =>
  (await sandbox.received()).requests.filter(({ field }) => field === 'userLogout').length;

test('whoever signs in next finds nothing of the last user', async ({ page, sandbox }) => {
  await signIn(page, owner);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  // Declining comes first: the session must outlast it, since 'Sign out' is pressed again right
  // after.
  await page.getByRole('button', { name: "No, Don't" }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: 'Yes, Continue' }).click();

  const entry = page.getByLabel('Mobile number or email ID');
  await expect(entry).toHaveValue('');
  // The reload shows that the field is empty in a fresh start too, not only in the running app.
  await page.reload();
  await expect(entry).toHaveValue('');

  await logInByPassword(page, ownerOfTwo);
  await expect(homeTab(page)).toBeVisible();
  const { requests } = await sandbox.received();
  // Starts at the sign-out itself, so everything sent during the next user's login is searched for
  // the first user's email.
  const afterLogout = requests.slice(requests.findIndex(({ field }) => field === 'userLogout'));
  expect(JSON.stringify(afterLogout)).not.toContain(owner.email);
});

test('after a sign-out the device gets no more alerts', async ({ page, sandbox }) => {
  await sandbox.device('pushAllowed', true);
  await sandbox.device('pushToken', 'token');
  const readTokens = async () => (await sandbox.received()).pushTokens;
  await signIn(page, owner);
  await expect.poll(readTokens).toHaveLength(1);

  // Holds back the answer to the removal of the device, so that the test can look at the moment
  // between the two requests.
  const farewell = await sandbox.hold('deregisterFCMToken');
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  // The session must not end before the device is removed, or the server would refuse that.
  const readFields = async () => (await sandbox.received()).requests.map(({ field }) => field);
  await expect.poll(readFields).toContain('deregisterFCMToken');
  // Gives a premature userLogout the time to arrive; otherwise the next check could pass merely by
  // being early.
  await catchUp(page);
  expect(await readFields()).not.toContain('userLogout');
  await farewell.release();
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  expect(await readTokens()).toEqual([]);
});

test('a sign-out without a connection is made up for: first the alerts end, then the session', async ({
  page,
  context,
  sandbox,
}) => {
  await sandbox.device('pushAllowed', true);
  await sandbox.device('pushToken', 'token');
  const readTokens = async () => (await sandbox.received()).pushTokens;
  await signIn(page, owner);
  await expect.poll(readTokens).toHaveLength(1);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();

  // Cut only once the dialog is open, so the sign-in and the registration of the push token have
  // already worked.
  await context.route('**/graphql', (route) => route.abort());
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  // The server still holds the token, as it has heard nothing of the sign-out.
  expect(await readTokens()).toHaveLength(1);

  await context.unroute('**/graphql');
  // Stands for the next start, now with a connection, which has to send what failed before.
  await page.reload();
  await expect.poll(readTokens).toEqual([]);
  await expect.poll(() => countSignOuts(sandbox)).toBe(1);
  await expect(homeTab(page)).toBeHidden();
});

// The number in requests is how many userLogout calls reach the sandbox in all, the later start
// included. A refused one is not repeated, which makes 1. One whose answer is lost has arrived and
// is sent again, which makes 2. One aborted in the browser doesn't count, so only its repetition
// does, which makes 1 again.
for (const { end, requests, obstruct } of [
  {
    end: 'whose alerts the server refuses to end',
    requests: 1,
    obstruct: ({ sandbox }) => sandbox.fail('deregisterFCMToken', { kind: 'refusal' }),
  },
  {
    end: 'that the server refuses',
    requests: 1,
    obstruct: ({ sandbox }) => sandbox.fail('userLogout', { kind: 'graphql' }),
  },
  {
    end: 'from a session that has ended',
    requests: 1,
    obstruct: ({ sandbox }) => sandbox.fail('userLogout', { kind: 'unauthorised' }),
  },
  {
    end: 'whose answer is lost',
    requests: 2,
    obstruct: ({ sandbox }) => sandbox.fail('userLogout', { kind: 'lost' }),
  },
  {
    end: 'that reaches no server',
    requests: 1,
    obstruct: async ({ page }) => {
      for (const address of SERVER) await page.route(address, (route) => route.abort());
    },
  },
] satisfies { end: string; requests: number; obstruct: (test: Places) => Promise<void> }[]) {
  test(`a sign-out at the lock ${end} leaves the sign-up page nobody’s session`, async ({
    page,
    sandbox,
  }) => {
    // Installed before the app starts, so that its timers run on the controlled clock from the
    // beginning.
    await page.clock.install();
    await signIn(page, owner);
    await expect(homeTab(page)).toBeVisible();
    await leaveAppFor(page, 70);
    await page.getByRole('link', { name: 'Change' }).click();
    // Set up this late so that neither the sign-in nor the way to the lock is disturbed.
    await obstruct({ page, sandbox });
    await page.getByRole('button', { name: 'Yes, Continue' }).click();

    // An app that had to start afresh begins with the tour.
    const signUp = page.getByText('Sign Up', { exact: true });
    await expect(signUp).toBeVisible();
    // Brings the connection back in the last case; the others have set no route, so nothing
    // changes for them.
    for (const address of SERVER) await page.unroute(address);
    await signUp.click();
    await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('Sign up');
    // Requests made through the page share its cookies, so the site answers as it would to the
    // embedded sign-up page.
    const visitor = await page.request.get(`${sandbox.url}/onboarding-site/visitor`);
    expect(await visitor.json()).not.toHaveProperty('userId');

    await page.reload();
    await expect(signUp).toBeVisible();
    // Without this pause the poll could succeed at 1 before an unwanted second request has come.
    await catchUp(page);
    await expect.poll(() => countSignOuts(sandbox)).toBe(requests);
  });
}

test('a sign-out that the app’s end has interrupted is finished at the next start', async ({
  page,
  context,
}) => {
  // A handler that neither continues nor aborts leaves the request hanging, so the sign-out is
  // still under way when the app is closed.
  await context.route('**/graphql', (route) =>
    route.request().postData()?.includes('userLogout') ? undefined : route.fallback(),
  );
  // The app runs in a second page of the same context: closing it leaves the first page, which
  // shares its storage, for the next start.
  const app = await context.newPage();
  await signIn(app, owner);
  await app.getByRole('button', { name: 'Settings' }).click();
  await app.getByRole('button', { name: 'Sign out' }).click();
  // The wait begins before the click, so that the request can't slip past it.
  const farewell = app.waitForRequest((request) =>
    Boolean(request.postData()?.includes('userLogout')),
  );
  await app.getByRole('button', { name: 'Yes, Continue' }).click();
  await farewell;
  await app.close();

  await page.goto('/');
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  const keys = await page.evaluate(() => Object.keys(localStorage).join());
  expect(keys).not.toMatch(/app-storage\/(USER_|MERCHANT_)ID/);
});

test('a sign-out whose last lookup never ends still ends at the login', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await signIn(page, owner);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  // Never released, so only a time limit in the app can end this lookup.
  await sandbox.hold('organisationInformation');
  const lookup = page.waitForRequest((request) =>
    Boolean(request.postData()?.includes('organisationInformation')),
  );
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  // The clock may move only when the lookup is under way, or the limit might not be running yet.
  await lookup;
  await page.clock.fastForward(10_000);
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  await expect
    .poll(async () => (await sandbox.received()).errors.map(({ tags }) => tags.origin))
    .toContain('onLogout');
});

test('a sign-out in one tab ends the session on show in the other', async ({ page }) => {
  await signIn(page, owner);
  await expect(homeTab(page)).toBeVisible();
  // A page of the same context shares the storage, so it opens signed in without a login.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/');
  await expect(homeTab(otherTab)).toBeVisible();

  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  // Nothing is pressed or reloaded in this tab: it has to notice the end of the session by itself.
  await expect(otherTab.getByLabel('Mobile number or email ID')).toBeVisible();
});

test('without a connection the app forgets the session and starts afresh', async ({
  page,
  sandbox,
}) => {
  await signIn(page, owner);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await sandbox.fail('userLogout', { kind: 'network' });
  // A load event proves that the page itself was started again, which a mere change of screen
  // would not cause.
  const restart = page.waitForEvent('load');
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  await restart;
  await expect(homeTab(page)).toBeHidden();
  await expect(page.getByRole('button', { name: /login/i })).toBeVisible();
});
