import { catchUp } from '../../../../tests/catchUp';
import { homeTab, logInByPassword } from '../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const { owner, ownerOfTwo } = demoSignIns;

test('whoever signs in next finds nothing of the last user', async ({ page, sandbox }) => {
  await signIn(page, owner);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: "No, Don't" }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: 'Yes, Continue' }).click();

  const entry = page.getByLabel('Mobile number or email ID');
  await expect(entry).toHaveValue('');
  await page.reload();
  await expect(entry).toHaveValue('');

  await logInByPassword(page, ownerOfTwo);
  await expect(homeTab(page)).toBeVisible();
  const { requests } = await sandbox.received();
  const afterLogout = requests.slice(requests.findIndex(({ field }) => field === 'userLogout'));
  expect(JSON.stringify(afterLogout)).not.toContain(owner.email);
});

test('after a sign-out the device gets no more alerts', async ({ page, sandbox }) => {
  await sandbox.device('pushAllowed', true);
  await sandbox.device('pushToken', 'token');
  const readTokens = async () => (await sandbox.received()).pushTokens;
  await signIn(page, owner);
  await expect.poll(readTokens).toHaveLength(1);

  const farewell = await sandbox.hold('deregisterFCMToken');
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  // The session must not end before the device is removed, or the server would refuse that.
  const readFields = async () => (await sandbox.received()).requests.map(({ field }) => field);
  await expect.poll(readFields).toContain('deregisterFCMToken');
  await catchUp(page);
  expect(await readFields()).not.toContain('userLogout');
  await farewell.release();
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  expect(await readTokens()).toEqual([]);
});

for (const { obstacle, kind } of [
  { obstacle: 'without a connection' },
  { obstacle: 'with a refused farewell', kind: 'refusal' },
  { obstacle: 'with a farewell that ends in an error', kind: 'graphql' },
] as const) {
  test(`a sign-out ${obstacle} is made up for: first the alerts end, then the session`, async ({
    page,
    context,
    sandbox,
  }) => {
    await sandbox.device('pushAllowed', true);
    await sandbox.device('pushToken', 'token');
    const readTokens = async () => (await sandbox.received()).pushTokens;
    const readFields = async () =>
      (await sandbox.received()).requests
        .map(({ field }) => field)
        .filter((field) => field === 'deregisterFCMToken' || field === 'userLogout');
    await signIn(page, owner);
    await expect.poll(readTokens).toHaveLength(1);
    await page.getByRole('button', { name: 'Settings' }).click();
    await page.getByRole('button', { name: 'Sign out' }).click();

    if (kind) await sandbox.fail('deregisterFCMToken', { kind });
    else await context.route('**/graphql', (route) => route.abort());
    await page.getByRole('button', { name: 'Yes, Continue' }).click();
    // Only an app that had to start afresh begins with the tour.
    await expect(page.getByRole('button', { name: kind ? 'Next' : 'Login' })).toBeVisible();
    expect(await readTokens()).toHaveLength(1);

    await context.unroute('**/graphql');
    await page.reload();
    await expect.poll(readTokens).toEqual([]);
    await expect.poll(async () => (await readFields()).at(-1)).toBe('userLogout');
    await expect(homeTab(page)).toBeHidden();
  });
}

for (const { title, kind, requests } of [
  { title: 'that the server refuses is asked for again', kind: 'refusal', requests: 2 },
  { title: 'from a session that has ended is settled', kind: 'unauthorised', requests: 1 },
] as const) {
  test(`a sign-out ${title}, and ends at the login all the same`, async ({ page, sandbox }) => {
    const countSignOuts = async () =>
      (await sandbox.received()).requests.filter(({ field }) => field === 'userLogout').length;
    const loginField = page.getByLabel('Mobile number or email ID');
    await signIn(page, owner);
    await page.getByRole('button', { name: 'Settings' }).click();
    await page.getByRole('button', { name: 'Sign out' }).click();
    await sandbox.fail('userLogout', { kind });
    await page.getByRole('button', { name: 'Yes, Continue' }).click();
    await expect(loginField).toBeVisible();
    expect(await countSignOuts()).toBe(1);
    await page.reload();
    await expect(loginField).toBeVisible();
    await catchUp(page);
    await expect.poll(countSignOuts).toBe(requests);
  });
}

test('a sign-out whose last lookup never ends still ends at the login', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await signIn(page, owner);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await sandbox.hold('organisationInformation');
  const lookup = page.waitForRequest((request) =>
    Boolean(request.postData()?.includes('organisationInformation')),
  );
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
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
  const otherTab = await page.context().newPage();
  await otherTab.goto('/');
  await expect(homeTab(otherTab)).toBeVisible();

  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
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
  const restart = page.waitForEvent('load');
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  await restart;
  await expect(homeTab(page)).toBeHidden();
  await expect(page.getByRole('button', { name: /login/i })).toBeVisible();
});
