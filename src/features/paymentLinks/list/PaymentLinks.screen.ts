import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../../tests/screenTest';
import { scrollToPage } from '../../../../tests/scrollToPage';

// A Friday.
const NOW = new Date('2024-03-15T10:00:00+05:30');

const rowsOf = (page: Page) => page.getByTestId(/payment-links-item-/);

test('a link is found by its customer, its notes and its id, the old one too', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await page.goto('/app/paymentlinks');
  const rows = rowsOf(page);
  await expect(rows.filter({ hasText: '$1,499.00' }).first()).toContainText('Created');

  await page.getByRole('button', { name: 'Search' }).click();
  const input = page.getByTestId(testId('search-input'));
  const searchIn = async (current: string, other: string, text: string) => {
    await input.fill(text);
    await page.getByRole('button', { name: current }).click();
    await page.getByRole('radio', { name: other, exact: true }).click();
  };

  await input.fill('+91 98765 12345');
  await input.press('Enter');
  await expect(rows.first()).toBeVisible();
  await expect(rows.filter({ hasNotText: 'ravi.kumar@mail.example' })).toHaveCount(0);

  await searchIn('Mobile Number', 'Email', 'meera.nair@mail');
  await expect(page.getByText(/Enter a valid email address/)).toBeVisible();
  await sandbox.fail('paymentLinks', { kind: 'network' });
  await input.fill('meera.nair@mail.example');
  await input.press('Enter');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(rows.first()).toBeVisible();
  await expect(rows.filter({ hasNotText: 'meera.nair@mail.example' })).toHaveCount(0);

  await searchIn('Email', 'Payment Link ID', 'inv_LotusL00000001');
  await expect(rows).toHaveCount(1);
  await expect(rows).toContainText('$1,499.00');
  await input.fill('plink_unknown');
  await input.press('Enter');
  await expect(page.getByText('We couldn’t find what you’re looking for')).toBeVisible();

  await sandbox.fail('paymentLinks', { kind: 'graphql' });
  await searchIn('Payment Link ID', 'Notes', 'LL-2003');
  await expect(page.getByText(/unable to search the notes/)).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(rows).toHaveCount(1);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(rows.nth(1)).toBeVisible();
});

test('links are narrowed by status and days together, and grow page by page', async ({
  page,
  sandbox,
}) => {
  await page.clock.install({ time: NOW });
  await sandbox.use('everyday', { startAt: NOW });
  await signIn(page);
  await page.goto('/app/paymentlinks');
  const rows = rowsOf(page);
  const readVariables = async () => (await sandbox.received()).requests.at(-1)?.variables;
  const dateFilter = page.getByTestId(testId('date-filter'));
  const statusFilter = page.getByTestId(testId('status-filter'));

  await statusFilter.click();
  await page.getByRole('radio', { name: 'Expired', exact: true }).click();
  await expect(rows.first()).toContainText('Expired');
  await expect(rows.filter({ hasNotText: 'Expired' })).toHaveCount(0);

  await dateFilter.click();
  await page.getByRole('button', { name: '14 March 2024', exact: true }).click();
  await page.getByRole('button', { name: '15 March 2024', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(dateFilter).toHaveText('14 Mar - 15 Mar');
  await expect(page.getByText('Sorry, No match Found!')).toBeVisible();
  expect(await readVariables()).toMatchObject({
    status: ['EXPIRED'],
    fromDate: '2024-03-13T18:30:00.000Z',
    toDate: '2024-03-15T18:29:59.999Z',
  });

  await statusFilter.click();
  await page.getByText('Clear Status').click();
  await expect(page.getByText('YESTERDAY')).toBeVisible();
  await dateFilter.click();
  await page.getByRole('button', { name: 'Clear' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(dateFilter).toHaveText('Date');

  await scrollToPage(rows, sandbox, { offset: 40 });
  // On the way down the rows have the page to themselves.
  const newLink = page.getByRole('button', { name: 'New Payment Link' });
  await page.mouse.move(200, 400);
  // At the end of the list there is no way down.
  await page.mouse.wheel(0, -1000);
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(dateFilter).toBeHidden({ timeout: 500 });
  }).toPass({ timeout: 10_000 });
  await expect(newLink).toBeHidden();
  await page.mouse.wheel(0, -200);
  await expect(dateFilter).toBeVisible();
  await expect(newLink).toBeInViewport();
});

test('however fast one scrolls, the rows around the window are there, and no others', async ({
  page,
  sandbox,
}) => {
  await sandbox.use('manyPayments');
  await signIn(page);
  await page.goto('/app/paymentlinks');
  const rows = rowsOf(page);
  await scrollToPage(rows, sandbox, { offset: 200 });
  await page.mouse.move(200, 400);

  for (const way of [-1, 1, -1, 1]) {
    for (let turn = 0; turn < 12; turn += 1) {
      await page.mouse.wheel(0, way * 2500);
      // The list notices where it is once a frame.
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
    await expect(way === 1 ? rows.last() : rows.first()).toBeInViewport();
    expect(await rows.count()).toBeLessThan(100);
  }
});
