/*
 * Walks through the payment page in a browser: capturing, looking at refunds, copying, and loading
 * again after an error. Tests reach a payment through the transactions list, either by its status
 * or by searching its ID. The sandbox stands in for the server's behaviour: it can refuse a
 * request, hold back its answer, and tell afterwards which requests and events it received.
 * Several tests rely on the order of these steps, because a failure has to be arranged before the
 * request that should meet it.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../tests/catchUp';
import { demoSignIns, expect, signIn, test } from '../../../tests/screenTest';

// The tests read back what the page has copied, which needs the right to read the clipboard as
// well as to write it.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

async function openPaymentsList(page: Page) {
  await page.getByRole('tab', { name: 'Transactions' }).click();
}

/** The newest one, which has the id below. */
async function openAuthorisedPayment(page: Page) {
  await openPaymentsList(page);
  await page.getByText('Authorized', { exact: true }).first().click();
}
const AUTHORISED_PAYMENT = 'pay_LotusL00000002';

async function searchPayment(page: Page, paymentId: string) {
  await openPaymentsList(page);
  await page.getByRole('button', { name: /^Search using/ }).click();
  // The search starts out on 'Email', so the kind has to be switched to 'Payment ID' before an ID
  // is typed.
  await page.getByText('Email', { exact: true }).click();
  await page.getByText('Payment ID', { exact: true }).click();
  await page.getByRole('textbox').fill(paymentId);
  await page.getByRole('textbox').press('Enter');
  // Opens the result by its status, so this helper works only for payments that read 'Captured' in
  // the list.
  await page.getByText('Captured', { exact: true }).click();
}

const readClipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

test('a refused capture reads as failed; the next one shows in the payment and in its list', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await openAuthorisedPayment(page);
  await page.getByRole('button', { name: 'Capture Now' }).click();

  await sandbox.fail('paymentCapture', { kind: 'refusal' });
  // Holding the refusal leaves time to arrange the failing reload while the capture is still on
  // its way.
  const refusal = await sandbox.hold('paymentCapture');
  await page.getByRole('button', { name: 'Yes, Capture' }).click();
  await expect
    .poll(async () => (await sandbox.received()).requests.at(-1)?.field)
    .toBe('paymentCapture');
  // The reload that follows must not take the bad news off the screen.
  await sandbox.fail('paymentById', { kind: 'graphql', times: 2 });
  // The answer goes out only now, after the poll has seen the capture arrive and the reload has
  // been set to fail.
  await refusal.release();
  await expect(page.getByText('Payments Capture Failed')).toBeVisible();
  // Escape must not close the dialog: the 'Cancel' button pressed next has to be there still.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Capture Now' }).click();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Payment Captured Successfully')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('button', { name: 'Issue Refund' })).toBeVisible();

  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByTestId(/payments-item-/).first()).toBeVisible();
  // The list has to show the new status without a manual reload; a row left as it was would still
  // say 'Authorized'.
  await expect(page.getByText('Authorized', { exact: true })).toHaveCount(0);

  await catchUp(page);
  const { requests } = await sandbox.received();
  // Two captures were sent, the refused one and the retry, so the last one marks where the reloads
  // after the success begin.
  const lastCapture = requests.findLastIndex(({ field }) => field === 'paymentCapture');
  expect(requests[lastCapture]?.variables).toEqual({
    id: AUTHORISED_PAYMENT,
    amount: { value: 9950, currency: { code: 'INR' } },
  });
  // The details and the list ask for different fields of a payment, and neither may send the other back.
  const reloads = requests.slice(lastCapture + 1).map(({ field }) => field);
  // Sorting makes the order of arrival irrelevant, but the comparison still counts: a second
  // 'paymentById' or 'payments' would fail it.
  expect(reloads.sort()).toEqual(['paymentById', 'paymentOverview', 'payments', 'settlementCycle']);
});

test('a partly refunded payment tells how much went back, and each refund how', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await searchPayment(page, 'pay_LotusL00000028');
  await expect(page.getByText('Partial Refunds have been created')).toBeVisible();
  // The sum of the two refunds listed further down: 5,199.60 and 50.00.
  await expect(page.getByText('₹5,249.60')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Issue Another Refund' })).toBeVisible();
  await page.getByRole('button', { name: 'Copy +91 - 9876512345' }).click();
  await expect(page.getByText('Customer details copied')).toBeVisible();
  expect(await readClipboard(page)).toBe('+91 - 9876512345');

  await page.getByText('2 Partial Refunds').click();
  await expect(page.getByRole('button', { name: 'rfnd_' })).toContainText(['₹5,199.60', '₹50.00']);
  await page.getByRole('button', { name: 'rfnd_slow' }).click();
  await expect(page.getByText('The fees for instant refund will be reversed.')).toBeVisible();
  await expect(page.getByText('One of the two arrived broken')).toBeVisible();
  await page.getByRole('button', { name: 'Copy rfnd_slow' }).click();
  // Copying may finish after the click returns, hence the poll. The pattern fixes just the start
  // of the ID.
  await expect.poll(() => readClipboard(page)).toMatch(/^rfnd_slow/);

  // Each Escape goes back one step: from the refund to the payment, then from the payment to the
  // search.
  await page.keyboard.press('Escape');
  await expect(page.getByText('2 Partial Refunds')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('textbox')).toBeVisible();

  const readViews = async () =>
    (await sandbox.received()).events
      .filter(({ objectName }) => objectName === 'Payment Details Page' || objectName === 'Back')
      .map(({ objectName, screen }) => [objectName, screen]);
  // Looking at a refund and returning from it must not count as another view of the payment, so
  // one view and one 'Back' are expected.
  await expect.poll(readViews).toEqual([
    ['Payment Details Page', 'Payment Details View'],
    ['Back', 'Payment Details View'],
  ]);
});

test('a refund that has failed gave nothing back, so all can still be refunded', async ({
  page,
}) => {
  await signIn(page);
  await searchPayment(page, 'pay_LotusL00000011');
  // The failed refund is still listed as '1 Partial Refund', yet adds nothing to the refunded sum.
  // The whole amount is therefore open, and the next refund is announced as a full one.
  await expect(page.getByText('₹0.00')).toBeVisible();
  await page.getByText('1 Partial Refund').click();
  await page.getByRole('button', { name: 'Issue Another Refund' }).click();
  await expect(page.getByText('This will be a full refund.')).toBeVisible();
});

test('a payment that a colleague has captured meanwhile reads as captured', async ({
  page,
  context,
}) => {
  await signIn(page);
  const colleague = await context.newPage();
  await signIn(colleague);
  // Both pages open the dialog before either confirms, so each still takes the payment for
  // authorised.
  for (const device of [page, colleague]) {
    await device.bringToFront();
    await openAuthorisedPayment(device);
    await device.getByRole('button', { name: 'Capture Now' }).click();
  }
  // The colleague confirms first. The second capture then meets a payment that is already
  // captured, and has to end in the same success message instead of a failure.
  for (const device of [colleague, page]) {
    await device.bringToFront();
    await device.getByRole('button', { name: 'Yes, Capture' }).click();
    await expect(device.getByText('Payment Captured Successfully')).toBeVisible();
  }
});

test('a payment that does not load can be asked for again, and support may only look at it', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.support);
  await sandbox.fail('paymentById', { kind: 'graphql' });
  await openAuthorisedPayment(page);
  await expect(page.getByText('We were unable to fetch the details.')).toBeVisible();
  // The list's row has already loaded the amount.
  await expect(page.getByText('₹99.50').filter({ visible: true })).toHaveCount(1);
  // The failure arranged above is used up by the first load, so this attempt gets the payment.
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText(AUTHORISED_PAYMENT)).toBeVisible();
  await expect(page.getByText('Payment will be auto refunded')).toBeVisible();
  // The payment is still waiting for capture, as the line about the auto refund shows, so the
  // missing button comes from the support role.
  await expect(page.getByRole('button', { name: 'Capture Now' })).toHaveCount(0);
});
