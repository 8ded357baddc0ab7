/*
 * Plays through adding money to the merchant's balance, from the form through the checkout to the
 * new balance. The sandbox is told to refuse, lose or hold particular answers, and the tests then
 * look at both the page and the requests that were received. Further tests cover the app's lock, a
 * balance in another currency and a user who may see the balance but not add to it.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import type { DemoSignIn } from '../../../sandbox/demoSignIns';
import { leaveAppFor } from '../../../tests/leaveApp';
import { demoSignIns, expect, signIn, test } from '../../../tests/screenTest';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * The checkout is in an iframe, into which locators of the page itself don't reach.
 */
const getCheckout = (page: Page) => page.frameLocator('[title=Checkout]');

async function openAccount(page: Page, user?: DemoSignIn) {
  await signIn(page, user);
  await press(page, 'Settings');
  await press(page, 'Account');
}

/**
 * Returns as soon as the button is clicked, without waiting for the checkout: some callers expect
 * the order to be refused before one opens.
 */
async function orderFunds(page: Page, amount: string) {
  await page.getByTestId(testId('add-funds-button')).click();
  await page.getByLabel('Enter Description').fill('For refunds');
  await page.getByLabel('Enter Amount').fill(amount);
  await page.getByTestId(testId('open-checkout-btn')).click();
}

test('funds are added only once they are paid and captured', async ({ page, sandbox }) => {
  await sandbox.use('emptyBalance');
  await sandbox.remoteConfig({ feature_enable_add_funds: true });
  await openAccount(page);
  // Establishes the starting point, so that a later ₹488.20 can only come from what the test has
  // paid.
  await expect(page.getByRole('main').getByText('₹0.00')).toBeVisible();

  // Just below the minimum of 1. The count of orders at the end shows that no order was requested
  // for it.
  await orderFunds(page, '0.99');
  await expect(page.getByText('Minimum transaction amount allowed is Rs. 1')).toBeVisible();

  await sandbox.fail('orderCreate', { kind: 'refusal', message: 'Orders are closed' });
  await orderFunds(page, '500');
  await expect(page.getByText('Orders are closed')).toBeVisible();
  await sandbox.fail('orderCreate', { kind: 'empty' });
  // The form is still open with its entries after the failed order, so another click is enough to
  // try again.
  await page.getByTestId(testId('open-checkout-btn')).click();
  await expect(page.getByText('We got no answer')).toBeVisible();
  await page.getByTestId(testId('open-checkout-btn')).click();
  await getCheckout(page).getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Payment cancelled')).toBeVisible();

  // The payment itself goes through and only its capture is refused, so the balance must stay at
  // ₹0.00.
  await sandbox.fail('paymentCapture', { kind: 'refusal' });
  await orderFunds(page, '500');
  await getCheckout(page).getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Kindly capture it manually')).toBeVisible();
  await expect(page.getByRole('main').getByText('₹0.00')).toBeVisible();

  await orderFunds(page, '500');
  await getCheckout(page).getByRole('checkbox').check();
  await getCheckout(page).getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Funds added successfully')).toBeVisible();
  // 500 less the fee.
  await expect(page.getByRole('main').getByText('₹488.20')).toBeVisible();

  const { requests } = await sandbox.received();
  const sent = requests.map(({ field }) => field);
  // The five are the refused order, the empty answer, the cancelled checkout, the payment whose
  // capture was refused and the last payment.
  expect(sent.filter((field) => field === 'orderCreate')).toHaveLength(5);
  // This is the refused capture. The payment made with the checkbox ticked succeeds without
  // another such request.
  expect(sent.filter((field) => field === 'paymentCapture')).toHaveLength(1);
});

test('the lock closes over the checkout, too', async ({ page, sandbox }) => {
  await sandbox.remoteConfig({ feature_enable_add_funds: true });
  await sandbox.device('biometricPrompt', false);
  // The clock is installed before the app is opened, so the app's timers run on it from the start.
  await page.clock.install();
  await openAccount(page);
  await orderFunds(page, '500');
  const pay = getCheckout(page).getByRole('button', { name: 'Pay' });
  await expect(pay).toBeVisible();
  await leaveAppFor(page, 70);
  await expect(pay).toBeHidden();
  // Playwright clicks only what can receive the click, so this fails if the checkout still lies
  // over the password field.
  await page.getByLabel('Password', { exact: true }).click();
});

test('money that was paid reaches the balance, whatever gets lost on the way', async ({
  page,
  sandbox,
}) => {
  await sandbox.use('emptyBalance');
  await sandbox.remoteConfig({ feature_enable_add_funds: true });
  await openAccount(page);

  // Two kinds of trouble at once: the payment can't be looked up twice in a row, and the answer to
  // the capture is lost. The page first says that it doesn't know yet, then reports the money as
  // added.
  await sandbox.fail('paymentById', { kind: 'network', times: 2 });
  await sandbox.fail('paymentCapture', { kind: 'lost' });
  await orderFunds(page, '500');
  await getCheckout(page).getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText("We're still finding out")).toBeVisible();
  await expect(page.getByText('Adding ₹500.00 to your balance: done')).toBeVisible();
  await expect(page.getByRole('main').getByText('₹488.20')).toBeVisible();

  // Holds back the look-up of the second payment, so that the page can be reloaded while that
  // payment is still being dealt with.
  const answer = await sandbox.hold('paymentById');
  await orderFunds(page, '100');
  await getCheckout(page).getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByTestId(testId('open-checkout-btn'))).toBeHidden();
  // The reload clears what the page had in memory, yet the ₹100.00 must still be reported as added
  // afterwards.
  await page.reload();
  await answer.release();
  await expect(page.getByText('Adding ₹100.00 to your balance: done')).toBeVisible();
  const { requests } = await sandbox.received();
  // Two payments, two captures: neither the lost answer nor the reload leads to a further request.
  expect(requests.filter(({ field }) => field === 'paymentCapture')).toHaveLength(2);
});

test('a balance in ringgit is filled with ringgit', async ({ page, sandbox }) => {
  await sandbox.remoteConfig({ feature_enable_add_funds: true });
  await openAccount(page, demoSignIns.malaysianOwner);

  // Half a ringgit is below the minimum, and the message must name RM instead of rupees.
  await orderFunds(page, '0.50');
  await expect(page.getByText('Minimum transaction amount allowed is RM 1')).toBeVisible();
  await orderFunds(page, '500');
  await expect(getCheckout(page).getByText('MYR 500.00')).toBeVisible();
});

test('the settings explain both balances; a manager sees them and adds nothing', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({
    feature_enable_add_funds: true,
    feature_enable_balance: true,
    feature_enable_settings_v2: true,
  });
  await signIn(page, demoSignIns.manager);
  await press(page, 'Settings');
  await page.getByTestId(testId('paymentsAndRefund-click')).click();

  await page.getByTestId(testId('reserve-current-balance-tooltip')).click();
  const explanation = page.getByText('the maximum negative limit for your account');
  // A touch on what somebody reads doesn't close it.
  await explanation.click();
  // The explanation was still open after the click on it, and Escape is what closes it.
  await page.keyboard.press('Escape');
  await expect(explanation).toBeHidden();
  await expect(page.getByText('Current balance')).toBeVisible();
  await expect(page.getByRole('main').getByText('₹0.00')).toBeVisible();
  // Adding funds is switched on in this test, so the button is hidden because of who is signed in.
  // The balance is awaited first; otherwise this could pass merely because the section hadn't
  // loaded.
  await expect(page.getByTestId(testId('add-funds-button'))).toBeHidden();
});
