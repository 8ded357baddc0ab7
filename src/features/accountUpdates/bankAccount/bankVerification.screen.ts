/*
 * Tries the bank verification kit page: its waiting and success views, its review sheet and its
 * error pages. Each test opens a view with a button named after the outcome, moves the page's
 * clock on, and closes the view again. The last two then read the events that the sandbox
 * received, to check that each opening was reported.
 */
import { expect, type Sandbox, test } from '../../../../tests/screenTest';

test.beforeEach(async ({ page }) => {
  // Installed before the page loads, so that the page's timers run on the controlled clock from
  // the start.
  await page.clock.install();
  await page.goto('/kit/BankVerification');
});

const readViews = async (sandbox: Sandbox, screen: string) => {
  const { events } = await sandbox.received();
  return events.filter((event) => event.screen === screen).map(({ properties }) => properties);
};

test('the success takes the place of the waiting, and waits for a press', async ({ page }) => {
  await page.getByRole('button', { name: 'Verify' }).click();
  await page.clock.runFor(1000);
  await expect(page.getByText('We will credit ₹1 to this account')).toBeVisible();
  const okay = page.getByRole('button', { name: 'Okay, got it' });
  // Nothing can be confirmed while the bank has yet to agree.
  await expect(okay).toBeHidden();

  await page.getByRole('button', { name: 'The bank agrees' }).click();
  await page.clock.runFor(1000);
  await expect(page.getByText('Bank account details changed')).toBeVisible();
  await okay.click();
  await page.clock.runFor(1000);
  await expect(okay).toBeHidden();
});

test('the review is told of at each opening', async ({ page, sandbox }) => {
  // One round would also pass if the view were reported only the first time.
  for (let count = 0; count < 2; count += 1) {
    await page.getByRole('button', { name: 'Send for review' }).click();
    await page.clock.runFor(1000);
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.clock.runFor(1000);
    await expect(page.getByText('Reviewing your bank details')).toBeHidden();
  }
  // Skips a minute of page time, so that events still held back can leave.
  await page.clock.runFor(60_000);
  await expect
    .poll(() => readViews(sandbox, 'Bank Details Review Bottom Sheet'))
    .toMatchObject(Array(2).fill({ title: 'Reviewing your bank details' }));
});

test('a refusal has its page; an unknown code reads as a wrong number', async ({
  page,
  sandbox,
}) => {
  for (const [code, title] of [
    ['KC06', 'NRE account not supported'],
    ['kc05', 'Invalid beneficiary account number'],
  ] as const) {
    // A name is matched without regard to case unless it is exact, and kc05 differs from a known
    // code by case alone.
    await page.getByRole('button', { name: code, exact: true }).click();
    await page.clock.runFor(1000);
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByRole('button', { name: 'Change Bank Account' }).click();
    await page.clock.runFor(1000);
  }
  await page.clock.runFor(60_000);
  await expect
    .poll(() => readViews(sandbox, 'Bank Account Update Error'))
    .toMatchObject([
      { errorMessage: 'bankAccountUpdate.nreAccountTitle' },
      { errorMessage: 'bankAccountUpdate.invalidBeneficiaryTitle' },
    ]);
});
