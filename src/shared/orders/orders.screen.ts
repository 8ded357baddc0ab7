/*
 * Drives the app in a browser against a sandbox server that can alter, refuse or hold back its
 * answers, and checks that an order isn't sent twice and that the user learns its end. The helpers
 * click through the screens, and countRequests tells what has reached the server. A failure or
 * hold is set up right before the step that it should disturb, since it meets the requests that
 * come after it.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { homeTab, logInByPassword } from '../../../tests/loginSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../tests/screenTest';

/**
 * The name has to match in full, or 'Create' would also find 'Create Payment Link'.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function openPayment(page: Page, amount: string) {
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByText(amount, { exact: true }).first().click();
  await expect(page.getByText('Customer Details')).toBeVisible();
}

/**
 * Returns once the question is confirmed, without waiting for an end, so that a caller can watch a
 * refund that is held. Both labels fit because one test refunds the same payment several times.
 */
async function refundPart(page: Page, amount: string) {
  await page.getByRole('button', { name: /^Issue (Another )?Refund$/ }).click();
  await page.getByTestId(testId('refund-text-input')).fill(amount);
  await press(page, 'Issue Partial Refund');
  await press(page, 'Yes, Issue Refund');
}

/**
 * Requests count even if the sandbox refuses or holds them: a held refund gives 1 before its
 * release.
 */
const countRequests = async (sandbox: Sandbox, name: string) =>
  (await sandbox.received()).requests.filter(({ field }) => field === name).length;
const countRefunds = (sandbox: Sandbox) => countRequests(sandbox, 'paymentRefund');

const DONE = 'Refund Initiated Successfully';
const NOT_DONE = 'Error Initiating Refund';

test('money moves once, however the server puts it', async ({ page, sandbox }) => {
  const errors = [{ message: 'Upstream', extensions: { response: { status: 504 } } }];
  // Where an altered answer leaves the end open, the app has to find the refund in the record. The
  // foreign answer has status 422, a clear refusal.
  const answers = [
    ['altered', { changes: { data: null, errors } }, DONE],
    ['altered', { changes: { errors: [{ message: 'No notes' }] } }, DONE],
    ['altered', { changes: { data: null, errors: [{ message: 'Oh' }] }, status: 500 }, DONE],
    ['altered', { changes: { 'data.paymentRefund.success': null } }, DONE],
    ['foreign', { answer: { errors: [{ message: 'Not today' }] }, status: 422 }, NOT_DONE],
  ] as const;
  await signIn(page);
  await openPayment(page, '₹1,250.00');
  for (const [index, [kind, answer, end]] of answers.entries()) {
    await sandbox.fail('paymentRefund', { kind, ...answer });
    // The amounts run from 11 to 15, so no turn repeats the order of an earlier one.
    await refundPart(page, String(index + 11));
    await expect(page.getByText(end)).toBeVisible();
    await press(page, end === DONE ? 'Done' : 'Cancel');
  }
  expect(await countRefunds(sandbox)).toBe(answers.length);
});

for (const [refusal, answer] of [
  ['in so many words', { kind: 'unauthorised', message: 'Your session is over' }],
  ['by its door', { kind: 'foreign', status: 401, answer: { message: 'Unauthorized' } }],
] as const) {
  test(`whom the server signs out ${refusal} while money moves hears of it after the next sign-in`, async ({
    page,
    sandbox,
  }) => {
    await signIn(page);
    await openPayment(page, '₹499.00');
    await sandbox.fail('paymentRefund', answer);
    // An unclear answer has the app ask this as well.
    await sandbox.fail('userAuthentication', { kind: 'unauthorised' });
    await refundPart(page, '11');
    await logInByPassword(page, demoSignIns.owner);
    await expect(homeTab(page)).toBeVisible();
    const news = page.getByText('Refund of ₹11.00: not done. You can try again.');
    await expect(news).toBeVisible();

    await openPayment(page, '₹499.00');
    await refundPart(page, '11');
    await press(page, 'Done');
    // The second try has the name of the first, under which placeOrder drops the news.
    await expect(news).toBeHidden();
  });
}

test('a refund that hasn’t left when the app is closed is told about, and not sent', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await openPayment(page, '₹499.00');
  await press(page, 'Issue Refund');
  await press(page, 'Issue Full Refund');
  await expect(page.getByText('Do you want to issue this refund?')).toBeVisible();
  // Held once the payment is on the screen, so that what waits is the look at existing records
  // before sending. The order stays UNSENT, and after the reload followOrder ends it without a
  // look.
  await sandbox.hold('paymentById');
  await press(page, 'Yes, Issue Refund');
  await expect(page.getByRole('button', { name: 'Close' })).toBeVisible();
  await page.reload();
  await expect(page.getByText('Refund of ₹499.00: not done. You can try again.')).toBeVisible();
  expect(await countRefunds(sandbox)).toBe(0);
});

test('a colleague finds the end of an order, which then holds up nobody', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await openPayment(page, '₹499.00');
  const refund = await sandbox.hold('paymentRefund');
  await refundPart(page, '11');
  await expect.poll(() => countRefunds(sandbox)).toBe(1);
  await sandbox.fail('payments', { kind: 'unauthorised', times: 2 });
  await page.reload();
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  // The reloaded page can't hear this answer any more, so the end is left for the next user to
  // find.
  await refund.release();

  const looks = await countRequests(sandbox, 'paymentById');
  await logInByPassword(page, demoSignIns.manager);
  await expect.poll(() => countRequests(sandbox, 'paymentById')).toBeGreaterThan(looks);
  await openPayment(page, '₹499.00');
  await refundPart(page, '12');
  await expect(page.getByText(DONE)).toBeVisible();
});

test('what two tabs order at once is sent once, and both learn how it ends', async ({
  page,
  context,
  sandbox,
}) => {
  const otherTab = await context.newPage();
  await signIn(page);
  // Pages of one context share their storage, so the second tab is signed in too and sees the
  // first one's order.
  for (const tab of [page, otherTab]) {
    await tab.goto('/app/paymentlinks/new');
    await tab.getByLabel('Amount').fill('640');
    await press(tab, 'Create');
  }
  const link = await sandbox.hold('paymentLinkCreate');
  await press(page, 'Create Payment Link');
  await expect.poll(() => countRequests(sandbox, 'paymentLinkCreate')).toBe(1);
  // placeOrder finds the open order under the same name and returns before sending anything.
  await press(otherTab, 'Create Payment Link');
  const news = otherTab.getByText("Payment link of ₹640.00: We're still finding out");
  await expect(news).toBeVisible();
  await link.release();
  await expect(page.getByRole('heading', { name: 'Payment Link Created' })).toBeVisible();
  await expect(news).toBeHidden();
  expect(await countRequests(sandbox, 'paymentLinkCreate')).toBe(1);
});
