/*
 * Drives the refunds screen in a browser against a sandbox that serves the data, records requests
 * and can be told to fail. Two tests share `openProcessedRefunds`, which leaves the list filtered
 * by status and by days and returns its rows. The third checks recovery from a failed load and the
 * search by refund id and by payment id.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';
import { scrollToPage } from '../../../../tests/scrollToPage';

// A Friday.
const NOW = new Date('2024-03-15T10:00:00+05:30');

/** The refunds of some days that have reached the customer. */
async function openProcessedRefunds(page: Page, sandbox: Sandbox, days: [string, string]) {
  // The clock is set before the page signs in, and the sandbox is given the same moment, so the
  // days picked by name fall where the data has refunds.
  await page.clock.install({ time: NOW });
  await sandbox.use('manyPayments', { startAt: NOW });
  await signIn(page);
  await page.goto('/app/refunds');
  await page.getByRole('button', { name: 'Refund guide' }).click();

  await page.getByRole('button', { name: 'Status filter' }).click();
  await page.getByRole('radio', { name: 'Refunded' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  const rows = page.getByTestId(/refunds-item-/);
  // Waits for the unfiltered rows to go. The check on the first row then makes sure that the list
  // isn't merely empty, which would satisfy a count of 0 as well.
  await expect(rows.filter({ hasText: 'Processing' })).toHaveCount(0);
  await expect(rows.first()).toContainText('Processed');

  await page.getByRole('button', { name: 'Date filter' }).click();
  // The first click sets the start of the range and the second its end. `exact` keeps '2 March
  // 2024' from also matching '12 March 2024'.
  for (const day of days) await page.getByRole('button', { name: day, exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  return rows;
}

test('refunds are narrowed by status and days together, page after page', async ({
  page,
  sandbox,
}) => {
  const rows = await openProcessedRefunds(page, sandbox, ['12 February 2024', '12 March 2024']);
  await expect(page.getByText('12 Feb - 12 Mar')).toBeVisible();
  await expect(page.getByText('12 MAR, 2024')).toBeVisible();

  // The status was applied before the dates and must still be in the request for the second page,
  // at offset 20. The days are whole days at +05:30: 12 February starts at 18:30 UTC on the 11th,
  // and 12 March ends one millisecond before 18:30 UTC.
  await scrollToPage(rows, sandbox, {
    status: 'PROCESSED',
    fromDate: '2024-02-11T18:30:00.000Z',
    toDate: '2024-03-12T18:29:59.999Z',
    offset: 20,
  });

  // The details open in an iframe, so their heading has to be looked for through a frame locator.
  await rows.first().click();
  const dashboard = page.frameLocator('iframe');
  await expect(dashboard.getByRole('heading', { name: /^Rfnd/ })).toBeVisible();
});

test('the overview agrees with the rows', async ({ page, sandbox }) => {
  // With `NOW` on 15 March, these days are the same seven that 'Last 7 days' covers in the
  // overview: the 9th to the 15th, both included. Only then can the two totals be equal.
  const processed = await openProcessedRefunds(page, sandbox, ['9 March 2024', '15 March 2024']);
  await expect(page.getByText('9 Mar - 15 Mar')).toBeVisible();
  const overview = page.getByTestId(testId('refunds-overview-card'));
  await overview.getByRole('button', { name: 'Today' }).click();
  await page.getByRole('button', { name: 'Last 7 days', exact: true }).click();

  // The list draws its later rows in its own time.
  await expect(async () => {
    // Takes the number out of each row's text: '₹1,250.50' is captured as '1,250.50' and becomes
    // 1250.5. A row without an amount gives NaN, which makes the total NaN and fails the check
    // below, so the block is tried again.
    const amounts = (await processed.allInnerTexts()).map((text) =>
      Number(text.match(/₹([\d,.]+)/)?.[1]?.replaceAll(',', '')),
    );
    // An empty list adds up to 0 and is turned down by the next line, so the overview is compared
    // only once there are amounts.
    const total = amounts.reduce((sum, amount) => sum + amount, 0);
    expect(total).toBeGreaterThan(0);
    const summary = await overview.innerText();
    // The sum is written the Indian way with at least two decimals, as on the card: 150000 becomes
    // '1,50,000.00'.
    expect(summary).toContain(`₹${total.toLocaleString('en-IN', { minimumFractionDigits: 2 })}`);
    expect(summary).toContain(`from ${amounts.length} processed refunds`);
  }).toPass();
});

test('a list that failed loads again, and a search finds refunds by either id', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  // Set before the page opens, so that the failure meets the first load of the list. The refresh
  // that follows has to get through.
  await sandbox.fail('refunds', { kind: 'graphql' });
  await page.goto('/app/refunds');
  await page.getByRole('button', { name: 'Refund guide' }).click();
  await expect(page.getByText('Refunds couldn’t be loaded')).toBeVisible();
  await page.getByRole('button', { name: 'Refresh' }).click();
  const row = page.getByTestId(testId('refunds-item-0-0'));
  const refundId = (await row.innerText()).match(/rfnd_\w+/)?.[0] ?? '';

  await page.getByRole('button', { name: 'Search using refund id' }).click();
  const input = page.getByTestId(testId('search-input'));
  await input.fill('rfnd_unknown');
  await input.press('Enter');
  await expect(page.getByText('We couldn’t find what you’re looking for')).toBeVisible();
  const found = page.getByTestId(testId(`payment-search-list-item-${refundId}`));
  await input.fill(refundId);
  await input.press('Enter');
  await expect(found).toBeVisible();

  // Another kind of id is looked for at once.
  await input.fill(refundId.replace('rfnd_', 'pay_'));
  // The test relies on the sandbox giving a refund and its payment the same ending, so that
  // rfnd_X1 belongs to pay_X1. The same row must therefore turn up under the payment's id.
  await page.getByRole('button', { name: 'Refund ID' }).click();
  await page.getByRole('radio', { name: 'Payment ID' }).click();
  await expect
    .poll(async () => (await sandbox.received()).requests.at(-1)?.variables)
    .toMatchObject({ paymentId: refundId.replace('rfnd_', 'pay_') });
  await expect(found).toBeVisible();

  await page.getByRole('button', { name: 'Close' }).click();
  await expect(row).toBeVisible();
});
