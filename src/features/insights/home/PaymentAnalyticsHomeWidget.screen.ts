/*
 * Runs the home card in a browser, on a kit page that shows it apart from the rest of Home. Each
 * test starts signed in with Home's own widgets held back, so that the reported events can be told
 * apart. The tests cover opening the insights, recovering from a failed request, and the change of
 * day.
 */
import { expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

test.beforeEach(async ({ page, sandbox }) => {
  // Home itself shows no card meanwhile, and reports none.
  await sandbox.hold('paymentsWidgets');
  await signIn(page);
  // The session has to be stored before the kit's page can use it.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

/**
 * Turns each event of this card into its action and position, such as "Clicked 2". An event
 * without a position keeps the space at its end, hence "Maximised " in the expected list.
 */
async function readHomeEvents(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events
    .filter(({ objectName, screen }) => objectName === 'Payment Insights' && screen === 'Home')
    .map(({ actionName, properties }) => `${actionName} ${properties?.widgetPosition ?? ''}`);
}

test('the card tells the last seven days and opens the insights', async ({ page, sandbox }) => {
  await page.goto('/kit/InsightsWidgets');
  // Once loaded, the card has no label of its own and is named by its text, so finding it by "Last
  // 7 days" also waits for the figures.
  const card = page.getByRole('button', { name: 'Last 7 days' });
  await expect(card).toContainText(/₹[1-9]/);
  await expect(page.getByText('Once you start accepting payments')).toBeVisible();
  const total = await card.getByText('₹').first().innerText();

  // The new position makes the card report "Displayed 2", and the later click carries the same 2.
  await page.getByRole('button', { name: 'Move down' }).click();
  await card.press('Enter');
  await expect(page.getByText('avg volume of selected 7 days')).toBeVisible();
  // The card stays beneath the insights.
  await expect(page.getByText(total)).toHaveCount(2);
  // Before the kit's cards, Home has shown its own.
  await expect
    .poll(async () => (await readHomeEvents(sandbox)).slice(-5))
    .toEqual(['Displayed 1', 'Displayed 11', 'Displayed 2', 'Maximised ', 'Clicked 2']);
});

test('a failed request claims no total, and can be sent again', async ({ page }) => {
  // The route reads this flag at every request, so setting it to false lets the retry through
  // without removing the route. Requests that don't mention paymentAnalytics pass all along.
  let isDown = true;
  await page.route(/graphql/, (route) =>
    isDown && route.request().postData()?.includes('paymentAnalytics')
      ? route.abort()
      : route.fallback(),
  );
  await page.goto('/kit/InsightsWidgets');
  await expect(page.getByText('Something went wrong, Try again')).toBeVisible();
  await expect(page.getByText('Last 7 days')).toBeHidden();
  isDown = false;
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('button', { name: 'Last 7 days' })).toContainText(/₹[1-9]/);
});

test('at midnight the seven days move on', async ({ page, sandbox }) => {
  const readLastDay = async () =>
    (await sandbox.received()).requests.findLast(({ field }) => field === 'paymentAnalytics')
      ?.variables.toDate;
  // The clock has to stand before the page loads. The day ends at 23:59:59.999 in India, which is
  // 18:29:59.999 in UTC; twenty minutes on it is 00:10 of the 15th, and the last day asked for
  // moves with it.
  await page.clock.install({ time: new Date('2024-03-14T23:50:00+05:30') });
  await page.goto('/kit/InsightsWidgets');
  await expect.poll(readLastDay).toBe('2024-03-14T18:29:59.999Z');
  await page.clock.fastForward('20:00');
  await expect.poll(readLastDay).toBe('2024-03-15T18:29:59.999Z');
});
