/*
 * Drives the insights screen in a browser against a sandbox server, with the clock set to one day
 * in March 2024. The tests open the screen through the same helper, act by tap, key, mouse or
 * button, and then check the visible text, the chart's spoken value, or the requests and events
 * that the sandbox received.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { expect, type Sandbox, signIn, test } from '../../../tests/screenTest';

// A Friday.
const NOW = new Date('2024-03-15T10:00:00+05:30');

async function openInsights(page: Page, sandbox: Sandbox) {
  // The clock is installed before the screen opens, since the screen keeps the day on which it
  // mounted. The sandbox starts from the same moment, so its data fits that day.
  await page.clock.install({ time: NOW });
  await sandbox.use('everyday', { startAt: NOW });
  await signIn(page);
  await page.goto('/app/analytics');
  await expect(page.getByTestId(testId('summary-container'))).toBeVisible();
}

/** The middle of a day's bar, above its date. */
async function findBar(page: Page, day: string) {
  // Without the exact match, "1" would also find 10, 15 and other dates that contain it.
  const date = await page.getByRole('slider').getByText(day, { exact: true }).boundingBox();
  if (!date) throw new Error(`The chart has no ${day}.`);
  // The y axis grows downwards, so subtracting 40 moves from the date up into its bar. The tuple
  // type lets callers spread the result into the two arguments of a tap.
  return [date.x + date.width / 2, date.y - 40] as const;
}

async function readBarEvents(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events.filter(({ objectName }) => objectName === 'Bar').map((event) => event.properties);
}

test('a bar of the last seven days leads to the payments of its day', async ({ page, sandbox }) => {
  await openInsights(page, sandbox);
  // In India 18:30 UTC is midnight, so 8 March at 18:30 means the start of 9 March, the first of
  // the seven days. The SUM request starts at 2 March, seven days earlier, and so reaches back
  // over the period before.
  const readPeriods = async () =>
    (await sandbox.received()).requests
      .filter(({ field }) => field === 'paymentAnalytics')
      .map(({ variables }) => variables);
  // Home, which lies beneath, asks for a sum of its own.
  await expect
    .poll(readPeriods)
    .toEqual(
      expect.arrayContaining([
        expect.objectContaining({ aggregateBy: 'SUM', fromDate: '2024-03-01T18:30:00.000Z' }),
        expect.objectContaining({ aggregateBy: 'COUNT', fromDate: '2024-03-08T18:30:00.000Z' }),
      ]),
    );
  await expect(page.getByText('avg volume of selected 7 days')).toBeVisible();

  // The first tap opens the details of 15 March, and the second, on the same bar, closes them and
  // brings back the average.
  const bar = await findBar(page, '15');
  await page.touchscreen.tap(...bar);
  await expect(page.getByText('15 Mar 2024')).toBeVisible();
  await page.touchscreen.tap(...bar);
  await expect(page.getByText('avg volume of selected 7 days')).toBeVisible();

  const chart = page.getByRole('slider', { name: 'Payment Insights' });
  await chart.focus();
  // With no day picked, the first press goes to 9 March, where the range begins. The six presses
  // of the loop then walk from 10 to 15 March.
  await page.keyboard.press('ArrowRight');
  await expect(chart).toHaveAttribute('aria-valuetext', /^9 March: ₹[\d,]+\.\d\d, \d+ payments?$/);
  for (let day = 10; day <= 15; day++) await page.keyboard.press('ArrowRight');
  await expect(chart).toHaveAttribute('aria-valuetext', /^15 March/);

  await page.getByRole('button', { name: 'View All Payments' }).click();
  await expect(page.getByText('Payments on 15 Mar 2024')).toBeVisible();
  const dayList = page.getByTestId(testId('payments-by-date-list'));
  await expect(dayList.getByTestId(testId('payments-item-0'))).toBeVisible();
});

test('a finger slides along the bars of a month, and a double tap lets go', async ({
  page,
  sandbox,
}) => {
  await openInsights(page, sandbox);
  await page.getByRole('radio', { name: 'Month' }).click();
  await expect(page.getByText('monthly avg volume')).toBeVisible();
  const chart = page.getByRole('slider');

  const [start, height] = await findBar(page, '1');
  const [end] = await findBar(page, '7');
  await page.mouse.move(start, height);
  await page.mouse.down();
  // Thirty small steps let the pointer visit the bars in between, which one jump to the end would
  // pass over. The events must then name the days from 1 to 7 in order, each of them once.
  await page.mouse.move(end, height, { steps: 30 });
  await page.mouse.up();
  await expect(chart).toHaveAttribute('aria-valuetext', /^7 March/);
  await expect
    .poll(() => readBarEvents(sandbox))
    .toEqual(
      [1, 2, 3, 4, 5, 6, 7].map((day) =>
        expect.objectContaining({ view: 'month', date: `2024-03-0${day}` }),
      ),
    );

  // Lands on 7 March, the day still picked from the drag; afterwards the month's average shows
  // again.
  await page.mouse.dblclick(end, height);
  await expect(page.getByText('monthly avg volume')).toBeVisible();
});

test('periods follow each other up to the present, and any days can be chosen', async ({
  page,
  sandbox,
}) => {
  await openInsights(page, sandbox);
  const label = page.getByTestId(testId('paginator-display-btn'));
  const next = page.getByRole('button', { name: 'Next period' });
  const previous = page.getByRole('button', { name: 'Previous period' });
  await expect(label).toHaveText('9 - 15 March 2024');

  await page.getByRole('radio', { name: 'Month' }).click();
  await previous.click();
  await expect(label).toHaveText('February 2024');
  await next.click();
  // This second press changes nothing, because March 2024 already holds the latest day.
  await next.click();
  await expect(label).toHaveText('March 2024');

  await page.getByRole('radio', { name: 'Custom' }).click();
  await page.getByRole('button', { name: '5 March 2024', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  // Only the first day is chosen so far, so Apply leaves the picker open.
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.getByRole('button', { name: '13 March 2024', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(label).toHaveText('5 - 13 March 2024');
  await expect(page.getByTestId(testId('month-view'))).toBeVisible();
  // From 5 to 13 March is nine days, which is over the limit for the week chart and also the
  // length of the step: the next period is 14 to 22 March.
  await next.click();
  await expect(label).toHaveText('14 - 22 March 2024');

  // It is now ten minutes into April. Choosing Month reads the clock again, so the screen that was
  // opened in March names the new month.
  await page.clock.setSystemTime(new Date('2024-04-01T00:10:00+05:30'));
  await page.getByRole('radio', { name: 'Month' }).click();
  await expect(label).toHaveText('April 2024');
});

test('what did not arrive is asked for again, and nothing else', async ({ page, sandbox }) => {
  await openInsights(page, sandbox);
  const countRequests = async () => {
    const { requests } = await sandbox.received();
    return requests.filter(({ field }) => field === 'paymentAnalytics').length;
  };
  await sandbox.fail('paymentAnalytics', { kind: 'graphql' });
  await page.getByRole('radio', { name: 'Week' }).click();
  await expect(page.getByText('Something went wrong, Try again')).toBeVisible();
  // Counted once the error shows, so that the requests made before the retry are already included.
  const requestsBefore = await countRequests();

  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('weekly avg volume')).toBeVisible();
  // A period needs two answers, a SUM and a COUNT. One more request means that the answer which
  // did arrive isn't fetched twice.
  expect(await countRequests()).toBe(requestsBefore + 1);
});
