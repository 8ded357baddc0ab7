/*
 * Drives refunds through the real screens in a browser, with a sandbox in the server's place that
 * can hold back or fail a named request and lists what it has received. A hold or failure has to
 * be set before the step that sends the request, and a held request goes on at its release. What
 * the merchant reads is checked on the page, and what was really sent is checked in the sandbox's
 * list. Amounts are typed in rupees but sent in the lowest unit, so 12.55 arrives as 1255.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { catchUp } from '../../../../tests/catchUp';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

/**
 * Without the exact match, "Issue Refund" would also find "Yes, Issue Refund", and a click on two
 * matches fails.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function openPayment(page: Page, amount: string) {
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByText(amount, { exact: true }).first().click();
  // The customer section is missing while a payment is pending or just created, so this helper
  // suits only payments that are past those states.
  await expect(page.getByText('Customer Details')).toBeVisible();
}

const isRefund = ({ field }: { field: string }) => field === 'paymentRefund';

test('a part goes back, then the rest at once, and every total agrees', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ feature_enable_txn_overview: true });
  await signIn(page);
  await openPayment(page, '₹1,250.00');

  await press(page, 'Issue Refund');
  const amount = page.getByTestId(testId('refund-text-input'));
  await expect(amount).toHaveValue('1250');
  const isInstant = page.getByRole('checkbox', { name: 'Refund Instantly' });
  await expect(isInstant).toBeChecked();
  await isInstant.click();
  await amount.clear();
  await expect(page.getByText("Amount can't be less than 1")).toBeVisible();
  await amount.pressSequentially('12.55');
  await page.getByLabel('Comments (Optional)').fill('One scarf came back');
  await press(page, 'Issue Partial Refund');
  // Held before the confirming press, so that the app can be looked at while the refund is under
  // way.
  const refund = await sandbox.hold('paymentRefund');
  await press(page, 'Yes, Issue Refund');
  // The payment is also read just before a refund is sent. Waiting until the refund has arrived
  // lets that read pass, so the hold on paymentById catches the reload that follows the refund.
  await expect.poll(() => countRefunds(sandbox)).toBe(1);
  // The list answers first, and knows less of a payment than the details.
  const details = await sandbox.hold('paymentById');
  await refund.release();
  await expect(page.getByText('Refund Initiated Successfully')).toBeVisible();
  await catchUp(page);
  await details.release();
  await press(page, 'Done');

  await press(page, 'Issue Another Refund');
  // The sheet keeps what was entered for the first refund, both the amount and the unticked speed.
  // That is why the later click on the checkbox turns instant refunds on again.
  await expect(amount).toHaveValue('12.55');
  // 1250 less 12.55 leaves 1237.45, so this is one paisa too much.
  await amount.fill('1237.46');
  await expect(page.getByText('Amount cannot be more than ₹ 1237.45.')).toBeVisible();
  await amount.fill('1237.45');
  await isInstant.click();
  // The instant refund costs 5.99 on top: 1237.45 + 5.99 = 1243.44.
  await expect(page.getByText('A total of ₹ 1243.44 will be deducted.')).toBeVisible();
  await press(page, 'Issue Full Refund');
  await press(page, 'Yes, Issue Refund');
  await press(page, 'Done');
  // The pattern covers the first, another, a partial and a full refund, since nothing is left to
  // give back.
  await expect(page.getByRole('button', { name: /Issue.*Refund/ })).toBeHidden();

  const { requests } = await sandbox.received();
  const [first, last] = [requests.findIndex(isRefund), requests.findLastIndex(isRefund)];
  // Takes the requests strictly between the two refunds. The sorting below makes their order
  // irrelevant, but an additional reload of the payment would still fail the test.
  const reloads = requests.slice(first + 1, last).map(({ field }) => field);
  // The payment is read anew before the second refund is confirmed, and before it is sent.
  expect(reloads.filter((field) => field !== 'paymentInstantRefundEligibility').sort()).toEqual([
    'paymentById',
    'paymentById',
    'paymentById',
    'paymentOverview',
    'payments',
    'settlementCycle',
  ]);
  const refunds = requests.filter(isRefund);
  // An array has to match in length too, so this also proves that exactly two refunds were sent.
  // Fields that aren't named here, such as the payment's id, may differ.
  expect(refunds.map(({ variables }) => variables)).toMatchObject([
    {
      amount: { value: 1255, currency: { code: 'INR' } },
      comment: 'One scarf came back',
      speed: 'NORMAL',
    },
    { amount: { value: 123_745, currency: { code: 'INR' } }, speed: 'OPTIMUM' },
  ]);

  await page.getByTestId(testId('details-back-button')).click();
  const overview = page.getByTestId(testId('payments-overview-card'));
  await expect(overview).toContainText('₹1,237');
  await expect(page.getByTestId(testId('payments-list'))).toContainText('Refunded');
});

const countRequests = async (sandbox: Sandbox, name: string) =>
  (await sandbox.received()).requests.filter(({ field }) => field === name).length;
/**
 * The first test uses this above its declaration. That works because the body of a test runs only
 * after the whole module has been evaluated.
 */
const countRefunds = (sandbox: Sandbox) => countRequests(sandbox, 'paymentRefund');

/** Comes back once the sheet knows whether the refund is instant. */
async function openSheet(page: Page) {
  await press(page, 'Issue Refund');
  await expect(page.getByText('This will be a full refund.')).toBeVisible();
}

/**
 * Returns right after the press and doesn't wait for an end, so callers can look at the refund
 * while it is held, refused or lost.
 */
async function confirmRefund(page: Page) {
  await openSheet(page);
  await press(page, 'Issue Full Refund');
  await press(page, 'Yes, Issue Refund');
}

test('a refused refund reads as failed, and two quick presses send one', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await openPayment(page, '₹499.00');
  // The failure meets one request only, so the retry below gets through.
  await sandbox.fail('paymentRefund', { kind: 'refusal', message: 'Not today' });
  await confirmRefund(page);
  await expect(page.getByText('Error Initiating Refund')).toBeVisible();

  // Both clicks come before the button can be drawn anew.
  await page.getByRole('button', { name: 'Retry' }).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByText('Refund Initiated Successfully')).toBeVisible();
  // The refused refund counts as well: one refusal and one retry make 2, while a second click that
  // got through would make 3.
  expect(await countRefunds(sandbox)).toBe(2);
});

test('a payment of which some part has failed can be refunded all the same', async ({ page }) => {
  await signIn(page);
  await page.route('**/graphql', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    // The answer keeps its data and gains an error beside it, as GraphQL allows for a partial
    // result. Answers without a payment pass unchanged.
    if (answer.data?.paymentById) answer.errors = [{ message: 'The notes are out of reach' }];
    await route.fulfill({ response, json: answer });
  });
  await openPayment(page, '₹499.00');
  await confirmRefund(page);
  await press(page, 'Done');
  await expect(page.getByText('Refund ID')).toBeVisible();
});

test('a lost refund is neither done nor failed until that is known, and stands for no other', async ({
  page,
  sandbox,
}) => {
  // The page's timers have to be under the test's control from the start, so that the wait for a
  // lost refund can be skipped later.
  await page.clock.install();
  await signIn(page);
  await openPayment(page, '₹499.00');
  // After a broken connection the app can't tell whether the server has acted. So it must show
  // neither success nor failure, unlike after a refusal.
  await sandbox.fail('paymentRefund', { kind: 'network' });
  await confirmRefund(page);
  await expect(page.getByText('Not Confirmed Yet')).toBeVisible();
  await press(page, 'Close');
  // The unfinished refund is shown again when another one is started.
  await press(page, 'Issue Refund');
  await expect(page.getByText('Not Confirmed Yet')).toBeVisible();
  await press(page, 'Close');
  // Moves the clock on by five seconds a try until the app gives up looking. The short timeout
  // keeps a try that comes too early from slowing the test.
  await expect(async () => {
    await page.clock.fastForward(5000);
    await expect(page.getByText("Refund of ₹499.00: There's no sign of it")).toBeVisible({
      timeout: 200,
    });
  }).toPass({ intervals: [50] });

  await openSheet(page);
  await page.getByTestId(testId('refund-text-input')).fill('200');
  await press(page, 'Issue Partial Refund');
  await press(page, 'Yes, Issue Refund');
  await expect(page.getByText('Refund Initiated Successfully')).toBeVisible();
  const { requests } = await sandbox.received();
  // The lost refund was for the full ₹499.00, so the last request is the one to look at: ₹200 is
  // 20000 in the lowest unit.
  expect(requests.findLast(isRefund)?.variables).toMatchObject({ amount: { value: 20_000 } });

  // Nor is an earlier refund of the same amount taken for a lost one.
  await press(page, 'Done');
  await press(page, 'Issue Another Refund');
  await sandbox.fail('paymentRefund', { kind: 'network' });
  await press(page, 'Issue Partial Refund');
  await press(page, 'Yes, Issue Refund');
  // A refund of ₹200 already exists. If the search for the lost one didn't leave out refunds known
  // before, it would find that one and report success.
  await expect(page.getByText('Not Confirmed Yet')).toBeVisible();
});

test('what another device has refunded, and added to the balance, counts before a refund', async ({
  page,
  context,
  sandbox,
}) => {
  await sandbox.use('emptyBalance');
  const startRefund = async (device: Page, amount: string) => {
    await openSheet(device);
    await device.getByTestId(testId('refund-text-input')).fill(amount);
    await press(device, 'Issue Partial Refund');
  };
  await signIn(page);
  await openPayment(page, '₹1,250.00');

  // A second page has its own memory, so the first one goes on showing the payment as it was
  // before this refund.
  const otherDevice = await context.newPage();
  await signIn(otherDevice);
  await openPayment(otherDevice, '₹99.50');
  // The balance starts empty, so the ₹99.50 captured here is what the refunds of ₹20 are paid
  // from.
  await press(otherDevice, 'Capture Now');
  await press(otherDevice, 'Yes, Capture');
  await press(otherDevice, 'Done');
  await press(otherDevice, 'Go back');
  await openPayment(otherDevice, '₹1,250.00');
  await startRefund(otherDevice, '20');
  await press(otherDevice, 'Yes, Issue Refund');
  await press(otherDevice, 'Done');

  await page.bringToFront();
  await startRefund(page, '20');
  await expect(page.getByText('Another refund of this payment was issued')).toBeVisible();
  // The first press only brought the news. Now that the sheet knows of the other refund, the same
  // press leads to the question.
  await press(page, 'Issue Partial Refund');
  await expect(page.getByText('Do you want to issue this refund?')).toBeVisible();
});

// 100 of 499 leaves 399 to refund, while 499 leaves nothing. A missing rest picks the button for a
// full refund and ends the test early.
for (const { part, left } of [{ part: '100', left: '399' }, { part: '499' }]) {
  test(`of two who decide at once only the first gives money back, when that is ₹${part}`, async ({
    page,
    context,
    sandbox,
  }) => {
    await signIn(page);
    await openPayment(page, '₹499.00');
    await openSheet(page);
    await press(page, 'Issue Full Refund');
    // The question is open before the colleague acts, so only the check between the confirmation
    // and the sending can notice the other refund.
    await expect(page.getByText('Do you want to issue this refund?')).toBeVisible();

    const colleague = await context.newPage();
    await signIn(colleague);
    await openPayment(colleague, '₹499.00');
    await openSheet(colleague);
    await colleague.getByTestId(testId('refund-text-input')).fill(part);
    await press(colleague, left ? 'Issue Partial Refund' : 'Issue Full Refund');
    await press(colleague, 'Yes, Issue Refund');
    await press(colleague, 'Done');

    await page.bringToFront();
    await press(page, 'Yes, Issue Refund');
    await expect(page.getByText('Another refund of this payment was issued')).toBeVisible();
    // The one refund is the colleague's: the confirmation on this page has sent nothing.
    expect(await countRefunds(sandbox)).toBe(1);
    if (!left) return expect(page.getByRole('dialog')).toBeHidden();
    // The amount asked for no longer fits, so the field now offers the rest, 499 - 100 = 399.
    await expect(page.getByTestId(testId('refund-text-input'))).toHaveValue(left);
    await press(page, 'Issue Full Refund');
    await press(page, 'Yes, Issue Refund');
    await expect(page.getByText('Refund Initiated Successfully')).toBeVisible();
  });
}

test('a press asks nothing if the sheet then shows another speed, or is closed meanwhile', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  // Held before the payment is opened, so that the first press comes while the possible speeds are
  // still unknown.
  const speed = await sandbox.hold('paymentInstantRefundEligibility');
  await openPayment(page, '₹1,250.00');
  await press(page, 'Issue Refund');
  await press(page, 'Issue Full Refund');
  await speed.release();
  // The total is now 1250 + 5.99, which the merchant hadn't seen when pressing. So the press has
  // to be repeated.
  await expect(page.getByText('A total of ₹ 1255.99 will be deducted.')).toBeVisible();

  // Keeps the press waiting for the payment, so that the cancelling comes before the answer. A
  // late answer must not open the question.
  const payment = await sandbox.hold('paymentById');
  await press(page, 'Issue Full Refund');
  await press(page, 'Cancel');
  await payment.release();
  await catchUp(page);
  await expect(page.getByRole('dialog')).toBeHidden();

  await confirmRefund(page);
  await expect(page.getByText('Refund Initiated Successfully')).toBeVisible();
  const { requests } = await sandbox.received();
  expect(requests.findLast(isRefund)?.variables).toMatchObject({ speed: 'OPTIMUM' });
});

test('a refund goes at the chosen speed if the server never says which there are', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await signIn(page);
  // Never released, so the app has to stop waiting by itself.
  await sandbox.hold('paymentInstantRefundEligibility');
  await openPayment(page, '₹1,250.00');
  await press(page, 'Issue Refund');
  await press(page, 'Issue Full Refund');
  await expect(async () => {
    await page.clock.fastForward(5000);
    await expect(page.getByText('Do you want to issue')).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await press(page, 'Yes, Issue Refund');
  await expect(page.getByText('Refund Initiated Successfully')).toBeVisible();
  const { requests } = await sandbox.received();
  // Without an answer about the speeds, the refund goes out as a normal one.
  expect(requests.findLast(isRefund)?.variables).toMatchObject({ speed: 'NORMAL' });
});

test('a slow refund is sent once, however often the payment is opened, and its end is told', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await openPayment(page, '₹499.00');
  const answer = await sandbox.hold('paymentRefund');
  await confirmRefund(page);
  await press(page, 'Close');
  await page.getByTestId(testId('details-back-button')).click();

  await page.getByText('₹499.00', { exact: true }).first().click();
  await press(page, 'Issue Refund');
  // The reopened screen finds the unfinished order by the payment's id and doesn't let a second
  // one start.
  await expect(page.getByTestId(testId('initiate-positive-button'))).toBeDisabled();
  await press(page, 'Close');
  await page.getByTestId(testId('details-back-button')).click();
  await answer.release();
  // The details were left before the answer came, so the end has to reach the merchant as a
  // notice.
  await expect(page.getByText('Refund of ₹499.00: done')).toBeVisible();
  expect(await countRefunds(sandbox)).toBe(1);
});

test('who closes the question while the money moves hears of its end, and isn’t asked again', async ({
  page,
  sandbox,
}) => {
  // Looks only inside the dialog, so that a button of the same name elsewhere on the page can't
  // match.
  const closeQuestion = () =>
    page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await signIn(page);
  await openPayment(page, '₹499.00');
  await sandbox.fail('paymentRefund', { kind: 'refusal', message: 'Not today' });
  // Works together with the failure above: the request waits first, and is refused once it is
  // released.
  const refusal = await sandbox.hold('paymentRefund');
  await confirmRefund(page);
  await closeQuestion();
  await refusal.release();
  await expect(page.getByText('Refund of ₹499.00: not done. Not today')).toBeVisible();

  const refund = await sandbox.hold('paymentRefund');
  await confirmRefund(page);
  await closeQuestion();
  await press(page, 'Issue Refund');
  await expect(page.getByTestId(testId('initiate-positive-button'))).toBeDisabled();
  await refund.release();
  await expect(page.getByText('Refund of ₹499.00: done')).toBeVisible();
  // The sheet was opened again while the refund was under way, and has to go away with its success
  // instead of asking anew.
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a refund that was under way when the app was closed is told about at the next start', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await openPayment(page, '₹499.00');
  const answer = await sandbox.hold('paymentRefund');
  await confirmRefund(page);
  // The refund has to reach the server before the reload, which could otherwise cut the request
  // off.
  await expect.poll(() => countRefunds(sandbox)).toBe(1);
  await page.reload();
  await answer.release();
  await expect(page.getByText('Refund of ₹499.00: done')).toBeVisible();
  // After the restart the order's end is looked up, not sought by sending the refund again.
  expect(await countRefunds(sandbox)).toBe(1);
});

/** From the refund sheet, where the balance turns out to be too low. */
async function addFunds(page: Page, amount: string) {
  await press(page, 'Issue Full Refund');
  await expect(page.getByText('You have ₹0 in your account.')).toBeVisible();
  await press(page, 'Add Funds');
  await page.getByLabel('Enter Description').fill('For refunds');
  await page.getByLabel('Enter Amount').fill(amount);
  // The first button of this name leads from the warning to the form, and this one submits the
  // form.
  await press(page, 'Add Funds');
  // The checkout lives in a frame of its own, which locators of the page don't reach into.
  await page.frameLocator('[title=Checkout]').getByRole('button', { name: 'Pay' }).click();
}

test('a balance that is too low leads to adding funds and back to the refund', async ({
  page,
  sandbox,
}) => {
  await sandbox.use('emptyBalance');
  await sandbox.remoteConfig({ feature_enable_add_funds: true });
  await signIn(page);
  await openPayment(page, '₹1,250.00');
  await press(page, 'Issue Refund');
  await page.getByLabel('Comments (Optional)').fill('Never arrived');
  // 1300.50 covers the 1255.99 that the instant refund takes, so the second attempt isn't stopped
  // by the balance.
  await addFunds(page, '1300.5');
  await expect(page.getByText('Funds added successfully')).toBeVisible();

  await expect(page.getByLabel('Comments (Optional)')).toHaveValue('Never arrived');
  await expect(page.getByText('A total of ₹ 1255.99 will be deducted.')).toBeVisible();
  await press(page, 'Issue Full Refund');
  await press(page, 'Yes, Issue Refund');
  await expect(page.getByText('Refund Initiated Successfully')).toBeVisible();

  const { requests } = await sandbox.received();
  const capture = requests.find(({ field }) => field === 'paymentCapture');
  expect(capture?.variables.amount).toEqual({ value: 130_050, currency: { code: 'INR' } });
});

test('funds that were paid but not captured wait in the list, and a capture by hand pays the refund', async ({
  page,
  sandbox,
}) => {
  await sandbox.use('emptyBalance');
  await sandbox.remoteConfig({ feature_enable_add_funds: true });
  await signIn(page);
  await openPayment(page, '₹1,250.00');
  await press(page, 'Issue Refund');
  // Only the automatic capture is refused. The one by hand further down goes through, and its
  // money makes the question appear at the end.
  await sandbox.fail('paymentCapture', { kind: 'refusal' });
  await addFunds(page, '1300.5');
  await expect(page.getByText('Kindly capture it manually')).toBeVisible();

  await press(page, 'Go back');
  await page.getByText('₹1,300.50', { exact: true }).click();
  await press(page, 'Capture Now');
  await press(page, 'Yes, Capture');
  await press(page, 'Done');
  await press(page, 'Go back');
  await page.getByText('₹1,250.00', { exact: true }).first().click();
  await openSheet(page);
  await press(page, 'Issue Full Refund');
  await expect(page.getByText('Do you want to issue this refund?')).toBeVisible();
});

test('whoever may not add funds is told where to, and without a balance nothing goes on', async ({
  page,
  sandbox,
}) => {
  await sandbox.use('emptyBalance');
  // Switched on, so that the missing button is due to the manager's sign-in and not to the remote
  // switch.
  await sandbox.remoteConfig({ feature_enable_add_funds: true });
  // For Home, for the payment's page, and for the press.
  await sandbox.fail('settlementCycle', { kind: 'graphql', times: 3 });
  await signIn(page, demoSignIns.manager);
  await openPayment(page, '₹1,250.00');
  await press(page, 'Issue Refund');

  await press(page, 'Issue Full Refund');
  // This press meets the last of the three failures. An unknown balance stops the refund, and only
  // the next press learns that it is too low.
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'Issue Full Refund');
  await expect(page.getByText('You have insufficient balance')).toBeVisible();
  await expect(page.getByText('Visit the web dashboard to add funds')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add Funds' })).toBeHidden();
});

test('an instant refund that was chosen before the server could say no is taken back', async ({
  page,
  sandbox,
}) => {
  // With no answer about the speeds, the box can still be ticked. The later one, which says no,
  // has to undo that.
  await sandbox.fail('paymentInstantRefundEligibility', { kind: 'graphql' });
  await signIn(page);
  await openPayment(page, '₹12,999.00');
  await press(page, 'Issue Refund');
  const isInstant = page.getByRole('checkbox', { name: 'Refund Instantly' });
  await isInstant.click();
  await expect(isInstant).toBeChecked();

  await page.getByTestId(testId('refund-text-input')).fill('500');
  await expect(page.getByText('Currently, Instant Refunds are available on')).toBeVisible();
  await expect(isInstant).not.toBeChecked();
});
