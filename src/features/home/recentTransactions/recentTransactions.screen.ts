/*
 * Runs Home against the sandbox and checks the recent payments three ways: the path through
 * details to the full list with its events, the ageing of the time shown, and the empty state.
 */
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../../tests/screenTest';

test('the latest payments lead to their details, and on to all of them', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  const rows = page.getByTestId(/payments-item-/);
  await expect(rows).toHaveCount(5);
  // Paid in dollars, and worth this much to the shop.
  await expect(rows.nth(3)).toContainText('₹9,960.00');

  await rows.first().click();
  await expect(page.getByText('Payment ID')).toBeVisible();
  await page.goBack();
  await page.getByTestId(testId('view-all-button')).click();
  await expect(page.getByRole('tab', { name: 'Transactions' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  // Polled, as events may reach the sandbox after the click. Displayed carries no
  // transactionClickedType and so falls back to its action name; a second one after going back
  // would break the list.
  await expect
    .poll(async () => {
      const { events } = await sandbox.received();
      return events
        .filter(({ objectName }) => objectName === 'Recent Transactions')
        .map(({ actionName, properties }) => properties?.transactionClickedType ?? actionName);
    })
    .toEqual(['Displayed', 'RecentTransaction', 'ViewAll']);
});

test('a payment grows older while Home stays open', async ({ page }) => {
  // Installed before the page loads, so that its timers run on this clock.
  await page.clock.install();
  await signIn(page);
  const payment = page.getByTestId(testId('payments-item-0'));
  await expect(payment).toContainText(/1\d minutes ago/);
  // Twenty minutes turn 10–19 minutes into 30–39, which is what the two patterns accept.
  await page.clock.runFor('20:00');
  await expect(payment).toContainText(/3\d minutes ago/);
});

test('a shop without payments is told what will stand here', async ({ page, sandbox }) => {
  await sandbox.use('noPayments');
  await signIn(page);
  await expect(page.getByText('Your recent customer payments')).toBeVisible();
  await expect(page.getByTestId(testId('view-all-button'))).toBeHidden();
});
