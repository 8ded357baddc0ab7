/*
 * Drives Home in a browser against a sandbox server, which can hold or fail answers and lists the
 * requests and events it received. Most tests sign in, wait for a payment row and then check the
 * screen or those lists. They cover how often data is asked for, what shows when answers fail,
 * where links and sign-ups lead, and changes that happen while Home is open. Where requests are
 * counted, catchUp comes before the count.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { catchUp } from '../../../tests/catchUp';
import { homeTab } from '../../../tests/loginSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../tests/screenTest';

/**
 * Counts what has arrived up to now, so a request still on its way would be missed.
 */
async function countRequests(sandbox: Sandbox, field: string) {
  const { requests } = await sandbox.received();
  return requests.filter((request) => request.field === field).length;
}

const recentPayment = (page: Page, index: number) =>
  page.getByTestId(testId(`payments-item-${index}`));

test('each question is asked once, and a return to Home shows at once what is known', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await expect(recentPayment(page, 4)).toBeVisible();
  await catchUp(page);
  for (const field of ['paymentsWidgets', 'payments', 'paymentAnalytics']) {
    // The field is part of the comparison so that a failure names it.
    expect([field, await countRequests(sandbox, field)]).toEqual([field, 1]);
  }

  await page.getByRole('tab', { name: 'Transactions' }).click();
  // Held before the return to Home, so the row expected below has to come from data the app
  // already has, not from a new answer.
  await sandbox.hold('payments');
  await homeTab(page).click();
  await expect(recentPayment(page, 4)).toBeVisible();
  await catchUp(page);
  expect(await countRequests(sandbox, 'paymentsWidgets')).toBe(1);
});

test('what the next start asks ahead isn’t asked again', async ({ page, sandbox }) => {
  const fields = ['organisationInformation', 'userAuthentication', 'paymentsWidgets', 'payments'];
  const countAll = () => Promise.all(fields.map((field) => countRequests(sandbox, field)));
  await signIn(page);
  await expect(recentPayment(page, 4)).toBeVisible();
  await catchUp(page);
  // Taken once the first start has settled. The reload may add exactly one request for each field;
  // a second one would mean that an answer fetched ahead wasn't used.
  const before = await countAll();

  await page.reload();
  await expect(recentPayment(page, 4)).toBeVisible();
  await catchUp(page);
  expect(await countAll()).toEqual(before.map((count) => count + 1));
});

test('without the server’s choice the role decides, and a failed card can be tried again', async ({
  page,
  sandbox,
}) => {
  // Both failures are set before signing in, so that the first requests of Home meet them.
  await sandbox.fail('paymentsWidgets', { kind: 'graphql' });
  await sandbox.fail('payments', { kind: 'graphql' });
  await signIn(page, demoSignIns.finance);
  await expect(page.getByText('We were unable to fetch the payments')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Last 7 days' })).toContainText('₹');

  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(recentPayment(page, 4)).toBeVisible();
  // Polled because the event may reach the sandbox later than the screen changes.
  await expect
    .poll(async () => {
      const { events } = await sandbox.received();
      return events.find(({ objectName }) => objectName === 'Payments Widgets')?.properties;
    })
    .toMatchObject({ status: 'failure' });
});

test('a merchant whose record is missing still has its link and its figures', async ({
  page,
  sandbox,
}) => {
  // Fails repeatedly, so that further requests for the record don't succeed at once.
  await sandbox.fail('merchantById', { kind: 'graphql', times: 20 });
  await signIn(page);
  await expect(page.getByText('@lotusandloom')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Last 7 days' })).toContainText('₹');
});

test('a link to the activation forms is followed once', async ({ page }) => {
  await signIn(page, demoSignIns.newOwner);
  await page.goto('/app/activation');
  const firstForm = page.getByRole('tab', { name: 'Business Overview' });
  await expect(firstForm).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Exit to home' }).click();
  await expect(firstForm).toBeHidden();

  await page.getByRole('tab', { name: 'Transactions' }).click();
  await homeTab(page).click();
  // Waits for Home to be there first; otherwise the check that the form is hidden could pass
  // before the screen has changed.
  await expect(page.getByTestId(testId('home-scroll-view'))).toBeVisible();
  await expect(firstForm).toBeHidden();
});

test('who signed up on the web is led back there, though that is known late', async ({
  page,
  sandbox,
}) => {
  const readScreens = async () =>
    (await sandbox.received()).events
      .filter(({ objectName }) => objectName === 'Screen')
      .map(({ screen }) => screen);
  // Delays and changes one answer on its way to the page; requests without signupCampaign in their
  // body pass through untouched.
  await page.route(/graphql/, async (route) => {
    if (!route.request().postData()?.includes('signupCampaign')) return route.fallback();
    const response = await route.fetch();
    const { data } = await response.json();
    // Keeps the answer back until the activation form has been reported, which makes the campaign
    // known only after the link was followed.
    await expect.poll(readScreens).toContain('Activation Form');
    const userById = { ...data.userById, signupCampaign: 'EASY_ONBOARDING' };
    return route.fulfill({ response, json: { data: { userById } } });
  });

  await signIn(page, demoSignIns.newOwner);
  await page.goto('/app/activation');
  await expect.poll(readScreens).toContain('Easy Signup');
  await page.goBack();
  await expect(page.getByTestId(testId('home-scroll-view'))).toBeVisible();
});

test('a merchant chosen in another tab shows in this one', async ({ page }) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await expect(page.getByText('Mohan’s Tea House')).toBeVisible();
  // A page of the same context shares its storage with the first one, as two tabs of a browser do.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/kit/ChangeStatus');
  await otherTab.getByRole('button', { name: 'Switch merchant' }).click();
  await expect(page.getByText('Lotus & Loom')).toBeVisible();
});

test('a new day begins on Home as well, though it stays open', async ({ page, sandbox }) => {
  // Ten minutes before midnight at an offset of +05:30. The page's clock and the sandbox both
  // start here, so they agree on the day.
  const lateEvening = new Date('2024-03-14T23:50:00+05:30');
  await page.clock.install({ time: lateEvening });
  await sandbox.use('everyday', { startAt: lateEvening });
  await sandbox.remoteConfig({
    feature_enable_event_delight: true,
    event_delight: JSON.stringify({
      dates: { from: '2024-03-15', to: '2024-03-15' },
      banner: { eventType: 'lamps', asset: { url: '/favicon.ico' } },
    }),
  });
  // Reads the end of the period in the latest analytics request, since earlier ones stay in the
  // list.
  const readLastDay = async () =>
    (await sandbox.received()).requests.findLast(({ field }) => field === 'paymentAnalytics')
      ?.variables.toDate;

  // This shop may take payments up to a limit, and sees how much they are.
  await signIn(page, demoSignIns.justActivated);
  await expect(page.getByText('₹15,000')).toBeVisible();
  await expect(page.getByTestId(testId('event-banner'))).toBeHidden();
  // With the offset of +05:30 this is 23:59:59.999 on 14 March, the end of the day that is still
  // running.
  expect(await readLastDay()).toBe('2024-03-14T18:29:59.999Z');

  // Moves the clock by twenty minutes, from 23:50 to 00:10 on 15 March, the only day of the event.
  // The banner and a request with the new last day have to follow without a reload.
  await page.clock.fastForward('20:00');
  await expect(page.getByTestId(testId('event-banner'))).toBeVisible();
  await expect.poll(readLastDay).toBe('2024-03-15T18:29:59.999Z');
});
