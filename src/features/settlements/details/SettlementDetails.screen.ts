/*
 * Runs the settlement details in a browser, from sign-in through the list to payments, tooltips,
 * copied ids and failures. Each test signs in by way of openSettlements, and openBigSettlement
 * then finds the one settlement on whose data the expected numbers rest. The sandbox records
 * requests and events and can make a named query fail.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../../tests/screenTest';

// One test reads the clipboard back, which a browser may refuse without permission.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

/** Has 120 payments, and something of each other kind. */
const BIG_SETTLEMENT = 'setl_LotusL10000002';

async function openSettlements(page: Page) {
  await signIn(page);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('tab', { name: 'Settlements' }).click();
}

async function openBigSettlement(page: Page) {
  await openSettlements(page);
  await page.getByRole('button', { name: 'Search' }).click();
  const input = page.getByTestId(testId('search-input')).last();
  await input.fill(BIG_SETTLEMENT);
  await input.press('Enter');
  // A click needs exactly one match, so this also waits until the search has narrowed the list to
  // the one settlement.
  await page.getByTestId(/settlements-item-/).click();
}

test('a settlement is followed down to a single payment and back', async ({ page, sandbox }) => {
  await openBigSettlement(page);
  await page.getByRole('button', { name: 'View all payments' }).click();
  await expect(page.getByRole('heading', { name: 'All Payments' })).toBeVisible();

  const rows = page.getByTestId(/settle-source-list-item-/);
  await expect(rows.first()).toBeVisible();
  // Pages of the full list ask for 50 at a time; the limit sets them apart from the other
  // requests.
  const askedOffsets = async () => {
    const { requests } = await sandbox.received();
    const asked = requests.filter(({ variables }) => variables?.limit === 50);
    return asked.map(({ variables }) => variables?.offset);
  };
  // More rows load as the end of the list is reached, so the scroll is repeated until row 119, the
  // last of 120 counted from 0. The short timeout ends a failed try quickly, so that the next
  // scroll follows soon.
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(rows.last()).toHaveAttribute('data-testid', /-119$/, { timeout: 100 });
  }).toPass();
  // 120 payments take three pages, of 50, 50 and 20. The exact list also proves that no page was
  // asked for twice.
  expect(await askedOffsets()).toEqual([0, 50, 100]);

  const paymentId = (await rows.last().innerText()).match(/pay_\w+/)?.[0] ?? '';
  await rows.last().click();
  await expect(page.getByRole('button', { name: `Copy ${paymentId}` })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(rows.last()).toBeInViewport();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByText('Settlement Details')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('textbox')).toHaveValue(BIG_SETTLEMENT);

  const readEvents = async () => {
    const { events } = await sandbox.received();
    return events
      .filter(
        ({ screen, objectName }) => screen === 'Settlement Details View' && objectName !== 'Screen',
      )
      .map(({ objectName }) => objectName);
  };
  // The first three are sent once the settlement has loaded, so a second run of that effect would
  // show here as repeated names. The one 'Back' belongs to the Escape that leaves the details;
  // going back from the payments isn't reported for this screen.
  await expect
    .poll(readEvents)
    .toEqual([
      'Settlement Details Page',
      'Settlements Details Screen',
      'Self Serve',
      'View all payments',
      'Back',
    ]);
});

test('a settlement says what it consists of, explains it, and gives its ids away', async ({
  page,
}) => {
  await openBigSettlement(page);
  await expect(page.getByText('120 Payments')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Deductions -₹8,751.79' })).toBeVisible();
  await page.getByRole('button', { name: /^Gross settlements ₹/ }).click();
  await expect(page.getByText('120 Payments')).toBeHidden();
  await expect(page.getByText('3 Transfers')).toBeVisible();

  await page.getByRole('button', { name: 'info' }).first().click();
  await expect(page.getByText('Platform fees charged by Kestrane')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: 'Copy KESBN2000002' }).click();
  await expect(page.getByText('UTR copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('KESBN2000002');

  await page.getByRole('tab', { name: 'Adjustments' }).click();
  const adjustment = page.getByTestId(testId('settle-adjustments-list-item-0'));
  await expect(adjustment).toContainText('₹75.00');
  await expect(page.getByRole('button', { name: 'View all adjustments' })).toBeHidden();

  await page.getByText('Settlements guide').first().click();
  await expect(page.locator('iframe')).toHaveAttribute(
    'src',
    /\/docs\/payments\/settlements\?source=webview$/,
  );
});

test('what does not load says so, and leaves the rest standing', async ({ page, sandbox }) => {
  await openSettlements(page);
  const row = page.getByTestId(/settlements-item-/).first();
  await sandbox.fail('settlementById', { kind: 'graphql' });
  await row.click();
  await expect(page.getByText('Settlement details couldn’t be loaded')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();

  // The failure above holds for one request, so opening the same row again succeeds.
  await row.click();
  const viewAll = page.getByRole('button', { name: 'View all payments' });
  await expect(viewAll).toBeVisible();
  // The list of payments is fetched under the same query name as the details, so the failure is
  // set after the details have loaded and hits the list.
  await sandbox.fail('settlementById', { kind: 'network' });
  await viewAll.click();
  await expect(page.getByText('Payments couldn’t be loaded')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(viewAll).toBeVisible();
});
