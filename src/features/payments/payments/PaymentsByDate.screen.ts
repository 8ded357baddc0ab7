/*
 * Follows a merchant from the insights chart to the payments of one day, through its pages, into a
 * payment and back to the chart.
 */
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../../tests/screenTest';
import { scrollToPage } from '../../../../tests/scrollToPage';

// A Friday.
const NOW = new Date('2024-03-15T10:00:00+05:30');

test('a day lists its own payments, page after page', async ({ page, sandbox }) => {
  await page.clock.install({ time: NOW });
  await sandbox.use('manyPayments', { startAt: NOW });
  await signIn(page);
  await page.goto('/app/analytics');
  const chart = page.getByRole('slider', { name: 'Payment Insights' });
  await chart.focus();
  await page.keyboard.press('ArrowRight');
  await page.getByRole('button', { name: 'View All Payments' }).click();
  await expect(page.getByText('Payments on 9 Mar 2024')).toBeVisible();

  const list = page.getByTestId(testId('payments-by-date-list'));
  // The whole of 9 March in +05:30; the second page must keep to that day.
  await scrollToPage(list.getByTestId(/payments-item-/), sandbox, {
    fromDate: '2024-03-08T18:30:00.000Z',
    toDate: '2024-03-09T18:29:59.999Z',
    offset: 20,
    limit: 20,
  });

  // Matches positions 20 to 99 and those with three digits, so the row opened is from beyond the
  // first page of 20.
  const laterRows = list.getByTestId(/payments-item-([2-9]\d|\d{3})$/);
  await laterRows.first().click();
  await expect(page.getByText('Payment ID')).toBeVisible();
  await page.goBack();
  await page.getByTestId(testId('back-button')).click();
  await expect(chart).toBeVisible();
});
