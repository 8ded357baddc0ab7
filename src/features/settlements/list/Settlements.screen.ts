/*
 * Runs the settlements tab in a browser against a sandbox that answers the app's requests and
 * records them. A test that needs special data, remote config or failures sets these up first,
 * then signs in and opens the tab through `openSettlements`, and checks what is on screen or what
 * the sandbox received. That order matters, since the app asks for its data once it is open.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import type { DemoSignIn } from '../../../../sandbox/demoSignIns';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';
import { scrollToPage } from '../../../../tests/scrollToPage';

// A Friday.
const NOW = new Date('2024-03-15T10:00:00+05:30');

const WITH_CARDS = { feature_enable_settlements_card: true };

const getRows = (page: Page) => page.getByTestId(/settlements-item-/);

async function openSettlements(page: Page, user: DemoSignIn = demoSignIns.owner) {
  await signIn(page, user);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('tab', { name: 'Settlements' }).click();
}

test('settlements are narrowed by status and days, page after page, and opened', async ({
  page,
  sandbox,
}) => {
  // The page's clock and the sandbox's data start at the same moment, so the days on screen don't
  // depend on when the test runs. The clock goes in before the sign-in, so that the app starts
  // with it.
  await page.clock.install({ time: NOW });
  await sandbox.use('everyday', { startAt: NOW });
  await openSettlements(page);
  const rows = getRows(page);
  const readLastFilters = async () => {
    const { requests } = await sandbox.received();
    return requests.findLast(({ field }) => field === 'settlements')?.variables;
  };
  await expect(rows.first()).toContainText('Created');

  // At 20 rows a page the offsets are 0, 20 and 40, so this scrolls on to the third page.
  await scrollToPage(rows, sandbox, { offset: 40, limit: 20 });

  // The filters have stayed in sight, and what they leave begins at its top.
  await page.getByRole('button', { name: 'Status filter' }).click();
  await page.getByRole('radio', { name: 'Failed' }).click();
  await expect(page.getByRole('button', { name: 'Status filter' })).toHaveText('Failed');
  // This would hold for an empty list too; the next line needs a first row and so rules that out.
  await expect(rows.filter({ hasNotText: 'Failed' })).toHaveCount(0);
  await expect(rows.first()).toBeInViewport();

  await page.getByRole('button', { name: 'Date filter' }).click();
  await page.getByRole('button', { name: '1 March 2024', exact: true }).click();
  // The second press on the same day ends the range where it began, which makes it one day long.
  await page.getByRole('button', { name: '1 March 2024', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  // Waiting for this text first matters, because the filters are then read once, without polling.
  await expect(page.getByText('Sorry, No match Found!')).toBeVisible();
  // The day runs from midnight to its last millisecond at +05:30: 1 March 00:00 is 18:30 UTC on 29
  // February, as 2024 is a leap year. The offset is back at 0 after the third page, and the status
  // still stands beside the dates.
  expect(await readLastFilters()).toEqual({
    status: ['FAILED'],
    fromDate: '2024-02-29T18:30:00.000Z',
    toDate: '2024-03-01T18:29:59.999Z',
    offset: 0,
    limit: 20,
  });

  await page.getByRole('button', { name: 'Status filter' }).click();
  await page.getByText('Clear Status').click();
  // Only the status was cleared. The day still applies and leaves one row, which `rows.click()`
  // below needs, as Playwright refuses to click a locator that matches several elements.
  await expect(rows).toHaveCount(1);
  await expect(rows).toContainText('Mar 1');
  await rows.click();
  const readEvents = async () => (await sandbox.received()).events;
  await expect
    .poll(readEvents)
    .toContainEqual(
      expect.objectContaining({ actionName: 'Viewed', screen: 'Settlement Details View' }),
    );
  // No list counts as empty while its rows are on their way.
  const names = (await readEvents()).map(({ objectName }) => objectName);
  // This is the name that `useDisplayReport` sends on mount, so an empty state shown even for a
  // moment would be found here.
  expect(names).not.toContain('No settlements found screen');
});

test('a shop that has had no settlement is first told what they are', async ({ page, sandbox }) => {
  await sandbox.use('noPayments');
  await openSettlements(page);
  await page.getByRole('button', { name: 'View settlements' }).click();
  await expect(page.getByRole('button', { name: 'Status filter' })).toBeVisible();
  await expect
    .poll(async () => (await sandbox.received()).events)
    .toContainEqual(
      expect.objectContaining({
        objectName: 'View settlements CTA',
        screen: 'Settlements Listing',
      }),
    );
});

test('a settlement is found by its id, and a transfer by its UTR with all that it brought', async ({
  page,
}) => {
  await openSettlements(page);
  const rows = getRows(page);
  const readId = async (position: number) =>
    (await rows.nth(position).innerText()).match(/setl_\w+/)?.[0] ?? '';
  const newestId = await readId(0);
  const id = await readId(3);

  await page.getByRole('button', { name: 'Search' }).click();
  await page.keyboard.type(id);
  await page.keyboard.press('Enter');
  await expect(rows).toHaveCount(1);
  await expect(page.getByText('Searching for Settlement ID')).toBeVisible();

  // Another kind of search looks for the same text at once.
  await page.getByTestId(testId('filter-options-button')).last().click();
  // The text typed before is still the settlement's id, which no transfer has as its UTR, so the
  // search ends without a match.
  await page.getByText('UTR', { exact: true }).click();
  await expect(page.getByText('We couldn’t find what you’re looking for')).toBeVisible();

  // The sandbox numbers its transfers, and the fifth before the last brought two settlements.
  const lastTransfer = Number(newestId.slice(-6));
  // The payments tab, which is out of sight, has its search open too.
  const input = page.getByTestId(testId('search-input')).filter({ visible: true }).last();
  // If the newest id ended in 000120, this would look for KESBN2000115; the padding restores the
  // zeros that `Number` dropped.
  await input.fill(`KESBN2${String(lastTransfer - 5).padStart(6, '0')}`);
  await input.press('Enter');
  await expect(rows).toHaveCount(2);
});

test('money that arrives tomorrow arrives today once it is midnight, and is late in the end', async ({
  page,
  sandbox,
}) => {
  const lateEvening = new Date('2024-03-14T23:50:00+05:30');
  await page.clock.install({ time: lateEvening });
  await sandbox.use('everyday', { startAt: lateEvening });
  await sandbox.remoteConfig(WITH_CARDS);
  await openSettlements(page);
  const status = page.getByTestId(testId('money-on-way-status'));
  await expect(status).toContainText('ETA: Tomorrow');
  // '20:00' is twenty minutes, which takes the clock from 23:50 to 00:10 on 15 March. The page
  // isn't reloaded, so the text must change by itself.
  await page.clock.fastForward('20:00');
  await expect(status).toContainText('ETA: Today');
  // Five hours more make it 05:10 on the same day.
  await page.clock.fastForward('05:00:00');
  await expect(status).toContainText('Delayed');
});

test('what stands above the settlements is asked for together with them', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig(WITH_CARDS);
  // The rows get no answer, so the two fields below can only be asked for if their requests don't
  // wait for the rows.
  await sandbox.hold('settlements');
  await openSettlements(page);
  const readFields = async () => (await sandbox.received()).requests.map(({ field }) => field);
  await expect
    .poll(readFields)
    .toEqual(expect.arrayContaining(['merchantFeatureFlags', 'merchantSettlementConfig']));
});

test('money on its way leads to its rows, and a closed promotion stays away', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig(WITH_CARDS);
  await openSettlements(page);
  const promotion = page.getByText('Enable Same-day Settlement');
  await expect(promotion).toBeVisible();

  const status = page.getByTestId(testId('money-on-way-status'));
  await expect(status).toContainText('ETA: ');
  await status.click();
  await expect(status).not.toBeInViewport();
  await expect(page.getByTestId(testId('settlements-item-0'))).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Status filter' })).toBeInViewport();

  // Whatever the rows are narrowed to, the same money is on its way.
  const arrival = await status.innerText();
  await page.getByRole('button', { name: 'Status filter' }).click();
  await page.getByRole('radio', { name: 'Failed' }).click();
  await expect(getRows(page).filter({ hasNotText: 'Failed' })).toHaveCount(0);
  await expect(status).toHaveText(arrival);

  await page.getByTestId(testId('close-button')).click();
  await expect(promotion).toBeHidden();
  await page.reload();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('tab', { name: 'Settlements' }).click();
  // Once this is visible the cards have been drawn; only then does a hidden promotion prove that
  // closing it outlasts a reload.
  await expect(status).toBeVisible();
  await expect(promotion).toBeHidden();
});

test('a balance that did not arrive is no zero', async ({ page, sandbox }) => {
  await sandbox.remoteConfig(WITH_CARDS);
  await sandbox.fail('settlementCycle', { kind: 'network', times: 2 });
  await openSettlements(page);
  await expect(page.getByText('Next settlement')).toBeVisible();
  // `exact` keeps out longer texts that merely contain a hyphen. Waiting for the dashes also makes
  // the check for ₹0.00 run after the figures have been drawn.
  await expect(page.getByText('-', { exact: true })).toHaveCount(2);
  await expect(page.getByText('₹0.00')).toBeHidden();
});

test('a merchant whose money is held back reads why, and reaches the support', async ({
  page,
  sandbox,
}) => {
  await sandbox.use('fundsOnHold');
  await sandbox.remoteConfig(WITH_CARDS);
  await openSettlements(page);
  await expect(page.getByText('Please update your bank account')).toBeVisible();
  await expect(page.getByText('ETA: NA, Settlements blocked')).toBeVisible();
  await expect(page.getByText('Blocked', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Contact Support' }).click();
  // Without `exact` the 'Contact Support' button that was just pressed would match as well.
  await expect(page.getByText('Support', { exact: true })).toBeVisible();
});

test('who may not activate the shop reads why no money comes, and is led nowhere', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig(WITH_CARDS);
  const changes = { 'data.merchantById.activation.isActivated': false };
  // The high count keeps the altered answer in place if the app asks for the merchant again during
  // the test.
  await sandbox.fail('merchantById', { kind: 'altered', changes, times: 99 });
  await openSettlements(page, demoSignIns.operations);
  await expect(page.getByText(/until your KYC is submitted/)).toBeVisible();
  // Checked after the text above has appeared, so the button isn't missing just because the page
  // is still loading.
  await expect(page.getByRole('button', { name: 'Complete KYC' })).toBeHidden();
});

test('a new merchant is led to the activation', async ({ page, sandbox }) => {
  await sandbox.remoteConfig(WITH_CARDS);
  await openSettlements(page, demoSignIns.newOwner);
  await page.getByRole('button', { name: 'View settlements' }).click();
  await expect(page.getByText('Settlements to your bank account appear here')).toBeVisible();
  await expect(page.getByText('ETA: NA, Activation pending')).toBeVisible();
  await page.getByRole('button', { name: 'Complete KYC' }).click();
  await expect(page.getByRole('button', { name: 'Complete KYC' })).toBeHidden();
});
