/*
 * Drives the payments tab in a browser against a sandbox that serves data, can be told to fail,
 * and records requests and events. The tests cover filters, paging, pulling to reload, and the
 * overview card. Each sets up the clock, data or failures it needs at a chosen point, since a
 * failure set before the page opens hits the first load and one set later hits a reload or a
 * further page. Many checks compare the recorded requests as well as what is on screen.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../../tests/screenTest';
import { scrollToPage } from '../../../../tests/scrollToPage';

// A Friday.
const NOW = new Date('2024-03-15T10:00:00+05:30');

/**
 * The first load happens in here, so a clock or data set that it should see must be in place
 * before this is called.
 */
async function openPayments(page: Page) {
  await signIn(page);
  await page.getByRole('tab', { name: 'Transactions' }).click();
}

test('payments are narrowed by status, method and days together, page after page', async ({
  page,
  sandbox,
}) => {
  // With the clock set to March 2024, the calendar opened below offers the days that the test
  // picks.
  await page.clock.install({ time: NOW });
  await sandbox.use('manyPayments', { startAt: NOW });
  await openPayments(page);

  const statusFilter = page.getByRole('button', { name: 'Status filter' });
  await statusFilter.click();
  await page.getByRole('checkbox', { name: 'Captured' }).click();
  await page.getByRole('checkbox', { name: 'Refunded' }).click();
  await page.getByRole('radio', { name: 'UPI' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();

  await page.getByRole('button', { name: 'Date filter' }).click();
  // Without `exact`, this name would also match "11 March 2024", which contains it.
  await page.getByRole('button', { name: '1 March 2024', exact: true }).click();
  await page.getByRole('button', { name: '12 March 2024', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText('1 Mar - 12 Mar')).toBeVisible();
  // Seeing the heading of the newest day in the range first makes sure that the list isn't empty,
  // which would satisfy the next check by itself.
  await expect(page.getByText('12 MAR, 2024')).toBeVisible();
  const rows = page.getByTestId(/payments-item-/);
  await expect(rows.filter({ hasNotText: 'UPI' })).toHaveCount(0);

  const readLastRequest = async () => (await sandbox.received()).requests.at(-1);
  // Days begin at midnight in +05:30, which is 18:30 UTC the day before: 1 March starts on 29
  // February, and 12 March ends at 18:29:59.999 UTC.
  const filters = {
    status: ['CAPTURED', 'REFUNDED'],
    method: 'UPI',
    fromDate: '2024-02-29T18:30:00.000Z',
    toDate: '2024-03-12T18:29:59.999Z',
  };
  // The second page has to carry the same filters as the first, or rows that don't match would be
  // appended.
  await scrollToPage(rows, sandbox, { ...filters, offset: 20, limit: 20 });

  // Clear changes the sheet alone, until it is applied.
  await page.getByTestId(testId('payment-section-list')).evaluate((list) => {
    // The filter buttons are in the list's header, so they are reached from the top.
    list.scrollTop = 0;
  });
  await statusFilter.click();
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await page.keyboard.press('Escape');
  // Still only UPI rows, as the cleared sheet was closed without applying it.
  await expect(rows.filter({ hasNotText: 'UPI' })).toHaveCount(0);
  // The sheet is applied without a second Clear, so the cleared choice has to outlast closing it.
  await statusFilter.click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(rows.filter({ hasText: 'CARD' }).first()).toBeVisible();
  const { fromDate, toDate } = filters;
  // Status and method are gone, the dates stay, and paging starts over at 0.
  expect((await readLastRequest())?.variables).toEqual({ fromDate, toDate, offset: 0, limit: 20 });
});

test('only the rows near the window are there, and a page that failed is asked for again', async ({
  page,
  sandbox,
}) => {
  // Some forty rows are near a low window, so that a few pages hold more.
  await page.setViewportSize({ width: 390, height: 400 });
  // Installed without a time, the clock runs on from now, but can be moved by hand further down.
  await page.clock.install();
  await sandbox.use('manyPayments');
  await openPayments(page);
  const list = page.getByTestId(testId('payment-section-list'));
  const rows = page.getByTestId(/payments-item-/);
  await expect(rows.first()).toBeVisible();
  /** The list notices where it is once a frame. */
  const scrollAwayAndToEnd = () =>
    list.evaluate(async (element) => {
      // Three frames at the top let the list notice that it left its end, so that reaching the end
      // again counts as new.
      element.scrollTop = 0;
      for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
      element.scrollTop = element.scrollHeight;
    });
  // Offsets in the order they were asked for, without the requests of other fields.
  const readOffsets = async () =>
    (await sandbox.received()).requests
      .filter(({ field }) => field === 'payments')
      .map(({ variables }) => variables.offset);

  const scrollUntilAskedFor = (offset: number) =>
    expect(async () => {
      await scrollAwayAndToEnd();
      // "At least", because one scroll can set off more than one page.
      expect((await readOffsets()).at(-1)).toBeGreaterThanOrEqual(offset);
      // The list asks for more once it has drawn its end, and scrolling away stops that.
    }).toPass({ intervals: [100, 300, 1000] });

  // Set once the first rows are visible, so that the failure meets the second page and not the
  // first load.
  await sandbox.fail('payments', { kind: 'network' });
  await scrollUntilAskedFor(20);
  // A further page that fails must not replace the rows already there with the error view.
  await expect(page.getByText('Payments couldn’t be loaded')).toBeHidden();

  await scrollUntilAskedFor(80);
  // Offset 20 was asked for twice: the request that failed and the one that made up for it.
  expect((await readOffsets()).filter((offset) => offset === 20)).toHaveLength(2);
  // The list adds row after row in its own time, and drops those far away as one scrolls on, apart
  // from some thirty that it began with.
  await page.clock.runFor(5000);
  // Each attempt scrolls up a little and gives the list a second of page time to drop rows.
  await expect(async () => {
    await list.evaluate((element) => element.scrollBy(0, -100));
    await page.clock.runFor(1000);
    // Asking for offset 80 means that 80 rows were loaded, so fewer in the page shows that some
    // aren't drawn.
    expect(await rows.count()).toBeLessThan(80);
  }).toPass();
});

/**
 * Drags from the first row, which must be in view with the list at its top. The steps send moves
 * in between, as a finger would, instead of one jump.
 */
async function pullDown(page: Page) {
  await page.getByTestId(testId('payments-item-0-0')).hover();
  await page.mouse.down();
  await page.mouse.move(195, 800, { steps: 8 });
  await page.mouse.up();
}

test('pulling the list down reloads it, and a failure shows', async ({ page, sandbox }) => {
  await openPayments(page);
  const row = page.getByTestId(testId('payments-item-0-0'));
  await expect(row).toBeVisible();
  // Set after the first load, so that only the reload fails.
  await sandbox.fail('payments', { kind: 'graphql' });
  await pullDown(page);
  await expect(page.getByText('Payments couldn’t be loaded')).toBeVisible();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(row).toBeVisible();

  // Polled, because events may reach the sandbox later than the rows reach the screen.
  await expect
    .poll(async () => (await sandbox.received()).events)
    .toContainEqual(
      expect.objectContaining({ objectName: 'Listview', screen: 'Payments Listing' }),
    );
});

test('totals that did not load read "-", and pulling the list down asks for them again', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ feature_enable_txn_overview: true });
  await sandbox.fail('paymentOverview', { kind: 'graphql' });
  await sandbox.fail('failedPaymentsOverview', { kind: 'refusal' });
  await openPayments(page);
  const overview = page.getByTestId(testId('payments-overview-card'));
  await expect(overview).toContainText('from - captured payments');
  // No digit anywhere in the card, so an unknown figure isn't passed off as 0.
  await expect(overview).not.toContainText(/\d/);

  // One pull has to reload both overview queries along with the list.
  await pullDown(page);
  await expect(overview).toContainText(/from \d+ captured payments/);
  await expect(overview).toContainText(/Failed Payments\s*\d/);
  await expect(overview).not.toContainText('-');
});

test('the overview sums up a period, also past midnight, and leads to refunds and failed payments', async ({
  page,
  sandbox,
}) => {
  // Ten minutes before midnight, so that the day can change while the page is open.
  const lateEvening = new Date('2024-03-14T23:50:00+05:30');
  await page.clock.install({ time: lateEvening });
  await sandbox.use('everyday', { startAt: lateEvening });
  await sandbox.remoteConfig({ feature_enable_txn_overview: true });
  // The switch is slower than the list.
  await page.route('**/remote-config', async (route) => {
    // Holds back the configuration until a row is visible, so the card joins a list that is
    // already drawn.
    await expect(page.getByTestId(testId('payments-item-0-0'))).toBeVisible();
    await route.continue();
  });
  await openPayments(page);
  const overview = page.getByTestId(testId('payments-overview-card'));
  const period = overview.getByRole('button').first();
  await expect(period).toHaveText('Today');
  const days = page.getByTestId(testId('payment-section-list')).getByText(/^(TODAY|YESTERDAY)$/);
  await expect(days.first()).toHaveText('TODAY');
  // Twenty minutes, given as minutes and seconds: 23:50 becomes 00:10 on 15 March.
  await page.clock.fastForward('20:00');
  await expect(days.first()).toHaveText('YESTERDAY');
  // Searches from the end by field, since requests of the list come in between.
  const readPeriod = async () =>
    (await sandbox.received()).requests.findLast(({ field }) => field === 'paymentOverview')
      ?.variables;
  // All of 15 March in +05:30, so "Today" means the new day.
  await expect.poll(readPeriod).toEqual({
    fromDate: '2024-03-14T18:30:00.000Z',
    toDate: '2024-03-15T18:29:59.999Z',
  });
  await period.click();
  await page.getByRole('button', { name: 'Last 90 days' }).click();

  // 89 days before 15 March 2024 is 17 December 2023, whose midnight in +05:30 is 18:30 UTC on the
  // 16th.
  await expect.poll(readPeriod).toEqual({
    fromDate: '2023-12-16T18:30:00.000Z',
    toDate: '2024-03-15T18:29:59.999Z',
  });
  // Without a match this is NaN, which is greater than nothing, so the poll below goes on until
  // the figure is there.
  const readCount = async (pattern: RegExp) =>
    Number((await overview.innerText()).match(pattern)?.[1]);
  await expect.poll(() => readCount(/from (\d+) captured payments/)).toBeGreaterThan(5);
  const failedCount = await readCount(/Failed Payments\s+(\d+)/);

  await page.getByRole('button', { name: 'Date filter' }).click();
  // The date filter has to let the new day be picked too, although the page was opened the day
  // before.
  await expect(page.getByRole('button', { name: '15 March 2024', exact: true })).toBeEnabled();
  await page.keyboard.press('Escape');

  // Another list below it leaves the overview as it is.
  await page.getByRole('button', { name: 'Status filter' }).click();
  await page.getByRole('radio', { name: 'UPI' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByTestId(/payments-item-/).filter({ hasNotText: 'UPI' })).toHaveCount(0);
  await expect(period).toHaveText('Last 90 days');
  await period.click();
  await expect(page.getByRole('button', { pressed: true })).toHaveText('Last 90 days');
  await page.keyboard.press('Escape');

  await overview.getByRole('button', { name: 'Failed Payments' }).click();
  await page.getByRole('button', { name: 'View Failed Payments' }).click();
  const failedPayments = page.getByTestId(testId('failed-payments-list'));
  // The list behind the card has to show as many payments as the card counted for the same 90
  // days.
  await expect(failedPayments.getByTestId(/payments-item-/)).toHaveCount(failedCount);
  await page.goBack();
  await overview.getByRole('button', { name: 'Refunds' }).click();
  await expect(page.getByRole('heading', { name: 'Refunds', exact: true })).toBeVisible();
});
