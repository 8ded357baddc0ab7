import { expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

test.beforeEach(async ({ page, sandbox }) => {
  // Home itself shows no card meanwhile, and reports none.
  await sandbox.hold('paymentsWidgets');
  await signIn(page);
  // The kit's page finds the session once the app has taken it up.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

async function readHomeEvents(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events
    .filter(({ objectName, screen }) => objectName === 'Payment Insights' && screen === 'Home')
    .map(({ actionName, properties }) => `${actionName} ${properties?.widgetPosition ?? ''}`);
}

test('the card tells the last seven days and opens the insights', async ({ page, sandbox }) => {
  await page.goto('/kit/InsightsWidgets');
  const card = page.getByRole('button', { name: 'Last 7 days' });
  await expect(card).toContainText(/₹[1-9]/);
  await expect(page.getByText('Once you start accepting payments')).toBeVisible();
  const total = await card.getByText('₹').first().innerText();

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

test('a failed request leaves the days without bars, and claims no total', async ({
  page,
  sandbox,
}) => {
  // Home, whose own question breaks off as it goes, may ask once more.
  await sandbox.fail('paymentAnalytics', { kind: 'graphql', times: 2 });
  await page.goto('/kit/InsightsWidgets');
  const card = page.getByRole('button', { name: 'Last 7 days' });
  await expect(card).toHaveText(/^-/);
  await expect(card.getByText(String(new Date().getDate()), { exact: true })).toBeVisible();
});
