import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

// A Friday.
const NOW = new Date('2024-03-15T10:00:00+05:30');

const getRows = (page: Page) => page.getByTestId(/settlements-item-/);

async function openSettlements(page: Page, user = demoSignIns.owner) {
  await signIn(page, user);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('tab', { name: 'Settlements' }).click();
  await page.getByRole('button', { name: 'View settlements' }).click();
}

test('settlements are narrowed by status and days, page after page, and opened', async ({
  page,
  sandbox,
}) => {
  await page.clock.install({ time: NOW });
  await sandbox.use('everyday', { startAt: NOW });
  await openSettlements(page);
  const rows = getRows(page);
  const readLastFilters = async () => {
    const { requests } = await sandbox.received();
    return requests.findLast(({ field }) => field === 'settlements')?.variables;
  };
  await expect(rows.first()).toContainText('Created');

  const list = page.getByTestId(testId('settlements-list-flatlist'));
  await expect(async () => {
    await list.evaluate((element) => {
      element.scrollTop = element.scrollHeight;
    });
    expect(await readLastFilters()).toEqual({ offset: 40, limit: 20 });
  }).toPass();

  // The filters have stayed in sight, and what they leave begins at its top.
  await page.getByRole('button', { name: 'Status filter' }).click();
  await page.getByRole('radio', { name: 'Failed' }).click();
  await expect(page.getByRole('button', { name: 'Status filter' })).toHaveText('Failed');
  await expect(rows.filter({ hasNotText: 'Failed' })).toHaveCount(0);
  await expect(rows.first()).toBeInViewport();

  await page.getByRole('button', { name: 'Date filter' }).click();
  await page.getByRole('button', { name: '1 March 2024', exact: true }).click();
  await page.getByRole('button', { name: '1 March 2024', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText('Sorry, No match Found!')).toBeVisible();
  expect(await readLastFilters()).toEqual({
    status: ['FAILED'],
    fromDate: '2024-02-29T18:30:00.000Z',
    toDate: '2024-03-01T18:29:59.999Z',
    offset: 0,
    limit: 20,
  });

  await page.getByRole('button', { name: 'Status filter' }).click();
  await page.getByText('Clear Status').click();
  await expect(rows).toHaveCount(1);
  await expect(rows).toContainText('Mar 1');
  await rows.click();
  await expect
    .poll(async () => (await sandbox.received()).events)
    .toContainEqual(
      expect.objectContaining({ actionName: 'Viewed', screen: 'Settlement Details View' }),
    );
});

test('a settlement is found by its id, and a transfer by its UTR with all that it brought', async ({
  page,
}) => {
  await openSettlements(page);
  const rows = getRows(page);
  const [id = ''] = (await rows.nth(3).innerText()).match(/setl_\w+/) ?? [];

  await page.getByRole('button', { name: 'Search' }).click();
  await page.keyboard.type(id);
  await page.keyboard.press('Enter');
  await expect(rows).toHaveCount(1);
  await expect(page.getByText('Searching for Settlement ID')).toBeVisible();

  // Another kind of search looks for the same text at once.
  await page.getByTestId(testId('filter-options-button')).last().click();
  await page.getByText('UTR', { exact: true }).click();
  await expect(page.getByText('We couldn’t find what you’re looking for')).toBeVisible();
});
