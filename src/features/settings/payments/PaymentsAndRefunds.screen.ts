/*
 * Drives the payments and refunds settings in a browser against a sandbox, checking which cards
 * each demo account gets, where their buttons lead, what is reported, and how credits and limits
 * look. Each test arranges the sandbox first and only then signs in and opens the group, because
 * flags, held answers and failures must be in place before the app asks for them.
 */
import type { Page } from '@playwright/test';
import type { DemoName } from '../../../../sandbox/demoSignIns';
import { leaveOnDevice } from '../../../../tests/sandboxSession';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const id = (name: string) => `com.kestrane.payments.app:id/${name}`;
/**
 * Playwright matches names by substring unless told otherwise, and a click fails when several
 * elements fit. The exact match keeps a short name such as 'Back' from also finding a longer one.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/**
 * With these flags on, a card that an account doesn't get is missing because of the account and
 * not because of a flag.
 */
const switchAllOn = (sandbox: Sandbox) =>
  sandbox.remoteConfig({
    feature_enable_settings_v2: true,
    feature_enable_balance: true,
    feature_enable_credits: true,
    feature_enable_fee_bearer: true,
    feature_enable_transaction_limits: true,
    feature_enable_payment_link_reminders: true,
    feature_enable_capture_and_refund: true,
    feature_enable_failed_payment_recovery: true,
  });

async function openGroup(page: Page, who: DemoName = 'owner') {
  await signIn(page, demoSignIns[who]);
  await press(page, 'Settings');
  await page.getByTestId(id('paymentsAndRefund-click')).click();
}

/**
 * This is the tail of each account's list below. The page draws these four last, so titles that
 * depend on the account go in front.
 */
const FOR_ALL = [
  'TRANSACTION LIMITS',
  'PAYMENT LINK REMINDERS',
  'CAPTURE AND REFUND',
  'FAILED PAYMENT RECOVERY',
];

/**
 * The titles stand in page order, since toHaveText with an array compares number and order as well
 * as text. Credits and fee bearer vary separately: operations has only the first of them, the
 * Malaysian owner only the second.
 */
const cards: [DemoName, string[]][] = [
  ['owner', ['BALANCE', 'CREDITS', 'FEE BEARER', ...FOR_ALL]],
  ['operations', ['BALANCE', 'CREDITS', ...FOR_ALL]],
  ['underReview', ['BALANCE', ...FOR_ALL]],
  ['malaysianOwner', ['BALANCE', 'FEE BEARER', ...FOR_ALL]],
  ['support', FOR_ALL],
];

for (const [who, titles] of cards) {
  test(`payments and refunds have the cards for: ${who}`, async ({ page, sandbox }) => {
    if (who === 'malaysianOwner') {
      // The country is stored before signing in, so that the session starts with it.
      await leaveOnDevice(page.context(), { COUNTRY_CODE_SELECTED: 'MY' });
    }
    await switchAllOn(sandbox);
    await openGroup(page, who);
    await expect(page.getByRole('main').getByRole('heading')).toHaveText([
      'Payments and refunds',
      ...titles,
    ]);
  });
}

const SETTINGS = '/app/payments-and-refunds-settings';
/**
 * Each entry holds a button's test ID, the last part of its dashboard path and the title expected
 * above the web view. The order counts too: the test clicks down this list and later compares the
 * reported presses in the same order.
 */
const pages = [
  ['credits-details-button', 'credits', 'CREDITS'],
  ['fee-bearer-button', 'fee-bearer', 'FEE BEARER'],
  ['transaction-limit-button', 'transaction-limits', 'TRANSACTION LIMITS'],
  ['go-to-dashboard-btn', 'reminders', 'PAYMENT LINK REMINDERS'],
  ['go-to-payments-and-refunds-btn', 'capture-refund-settings', 'CAPTURE AND REFUND'],
  ['get-started-btn', 'failed-payments-recovery', 'FAILED PAYMENT RECOVERY'],
] as const;

test('each card leads to its own page on the dashboard', async ({ page, sandbox }) => {
  await switchAllOn(sandbox);
  await openGroup(page);
  for (const [button, path, title] of pages) {
    await page.getByTestId(id(button)).click();
    await expect(page.locator('iframe')).toHaveAttribute(
      'src',
      new RegExp(`${SETTINGS}/${path}\\?source=webview$`),
    );
    await expect(page.getByTestId(id('webview-header'))).toContainText(title);
    await press(page, 'Close');
    // Waiting for the old frame to go keeps the next round from finding it instead of the page
    // just opened.
    await expect(page.locator('iframe')).toHaveCount(0);
  }
  // This is a row of the fee bearer card and not its button. Both share one handler, which is why
  // a second feeBearer entry ends the expected list.
  await press(page, 'Charge the customer');
  await expect(page.locator('iframe')).toHaveAttribute('src', /\/fee-bearer\?/);
  await press(page, 'Close');

  // Reduces each press on this screen to its name, version, activation status and origin. Events
  // from other screens and other actions are filtered out, so signing in and opening the group
  // don't disturb the list.
  const readPresses = async () =>
    (await sandbox.received()).events
      .filter((event) => event.screen === 'Payments And Refunds' && event.actionName === 'Clicked')
      .map(({ objectName, properties }) => [
        objectName,
        properties?.version,
        properties?.activationStatus,
        properties?.pageRedirectedFrom,
      ]);
  const feeBearer = ['Go To Dashboard Button', 'v2', 'ACTIVATED', 'fee bearer'];
  // Polled because an event may reach the sandbox some time after its click. Comparing the whole
  // list also catches a press that is reported twice or out of order.
  await expect
    .poll(readPresses)
    .toEqual([
      ['Managed Credits Button', 'v2', 'ACTIVATED', undefined],
      feeBearer,
      ['Edit Transactions Limit Button', 'v2', 'ACTIVATED', undefined],
      ['Payment Link Reminder Button', 'v2', 'ACTIVATED', undefined],
      ['Go To Dashboard Button', 'v2', 'ACTIVATED', 'capture and refund'],
      ['Get Started Button', 'v2', 'ACTIVATED', undefined],
      feeBearer,
    ]);
});

test('credits show once they are known, and are asked for once', async ({ page, sandbox }) => {
  await switchAllOn(sandbox);
  // The answer is held before the group opens; otherwise it could arrive before the shimmer is
  // looked for.
  const credits = await sandbox.hold('merchantCreditBalance');
  await openGroup(page);
  const card = page.getByTestId(id('credits'));
  await expect(card.getByTestId('settings-item-card-shimmer')).toBeVisible();
  await credits.release();
  for (const amount of ['₹2,500.00', '₹125.50', '₹0.00']) {
    await expect(card.getByText(amount)).toBeVisible();
  }

  await press(page, 'Back');
  await page.getByTestId(id('paymentsAndRefund-click')).click();
  await expect(card.getByText('₹2,500.00')).toBeVisible();
  const asked = (await sandbox.received()).requests.map(({ field }) => field);
  // The group has been opened twice by now, so a count of 1 shows that the second visit did
  // without a new request.
  expect(asked.filter((field) => field === 'merchantCreditBalance')).toHaveLength(1);
});

for (const kind of ['network', 'graphql', 'refusal'] as const) {
  test(`credits that don’t load are no zeros: ${kind}`, async ({ page, sandbox }) => {
    await switchAllOn(sandbox);
    await sandbox.fail('merchantCreditBalance', { kind });
    await openGroup(page);
    const card = page.getByTestId(id('credits'));
    // All three rows must show the placeholder, since ₹0.00 would read as a real balance. The
    // button stays enabled, as it doesn't depend on the amounts.
    await expect(card.getByText('--')).toHaveCount(3);
    await expect(card.getByRole('button', { name: 'Manage credits' })).toBeEnabled();
  });
}

// The same figure is grouped by currency: 5,00,000 for rupees and 500,000 for ringgit. The
// patterns use \s because the space after RM may be a non-breaking one.
for (const [who, limit, explanation] of [
  ['owner', '₹5,00,000.00', 'The maximum INR limit for only a single domestic transaction'],
  ['malaysianOwner', /^RM\s500,000\.00$/, /^The maximum RM\slimit for only a single domestic/],
] as const) {
  test(`the limits of one payment are explained to: ${who}`, async ({ page, sandbox }) => {
    if (who === 'malaysianOwner') {
      await leaveOnDevice(page.context(), { COUNTRY_CODE_SELECTED: 'MY' });
    }
    await switchAllOn(sandbox);
    await openGroup(page, who);
    const card = page.getByTestId(id('transaction-limits-card'));
    await expect(card.getByText(limit)).toBeVisible();
    // No limit is set for payments from abroad.
    await expect(card.getByText('--')).toHaveCount(1);

    // The domestic limit is drawn first, so the first tooltip button is the one with its
    // explanation.
    await card.getByTestId(id('tooltip-preview-button')).first().click();
    await expect(page.getByText(explanation)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText(explanation)).toBeHidden();
  });
}

test('a search for the last card opens the group there', async ({ page, sandbox }) => {
  await switchAllOn(sandbox);
  await signIn(page);
  await press(page, 'Search');
  await page.getByTestId(id('search-input')).fill('failed payment recovery');
  await page
    .getByTestId(id('quick-action-btn'))
    .filter({ hasText: 'Failed payments recovery' })
    .click();
  const button = page.getByTestId(id('get-started-btn'));
  await expect(button).toBeAttached();
  // Being attached isn't enough: a card below the visible part is in the page too. Only this check
  // shows that the page has scrolled to it.
  await expect(button).toBeInViewport();
});
