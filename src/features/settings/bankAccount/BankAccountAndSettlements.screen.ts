/*
 * Browser tests of the bank account and settlements page, run against a sandbox that plays the
 * server. A test signs in as a demo user, reaches the page through the settings and checks the
 * account, the notice and the button for the next step. `openAppAs` sets the remote flags before
 * the sign-in, `openPageAs` adds the walk to the page, and `reopenPage` loads the app again after
 * the sandbox's state has changed.
 */
import type { Page } from '@playwright/test';
import { shops } from '../../../../sandbox/scenarios/shops';
import { NEW_ACCOUNT, OLD_ACCOUNT, startAccountChange } from '../../../../tests/bankAccountChange';
import { button } from '../../../../tests/formSteps';
import { readScreen } from '../../../../tests/openedScreens';
import { leaveOnDevice } from '../../../../tests/sandboxSession';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

/**
 * Builds the full id from its short name: "bank-update-banner" becomes
 * "com.kestrane.payments.app:id/bank-update-banner".
 */
const id = (name: string) => `com.kestrane.payments.app:id/${name}`;
/**
 * In milliseconds, as the clock of the tests counts: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;
const { lotusAndLoom, crumbs } = shops;
/**
 * Two asterisks and the last three digits, so a number ending in 4321 is expected as "**321".
 */
const maskedAccount = `**${crumbs.accountNumber.slice(-3)}`;

/**
 * The button keeps this id whichever step it stands for. Tests therefore tell the steps apart by
 * its text, and a count of zero means that no step is offered.
 */
const nextStep = (page: Page) => page.getByTestId(id('bank-account-details-change-button'));
/**
 * Only the banners about a review under way, or one that needs clarification, carry this id. The
 * others have none and are looked for by their text.
 */
const notice = (page: Page) => page.getByTestId(id('bank-update-banner'));

/**
 * Waiting for the heading matters to the tests that expect something to be absent: a count of zero
 * would also hold before the page has opened.
 */
async function openPage(page: Page) {
  await button(page, 'Settings').click();
  await page.getByTestId(id('bankAccountAndSettlements-click')).click();
  await expect(page.getByRole('heading', { name: 'Bank accounts and settlements' })).toBeVisible();
}

type Who = keyof typeof demoSignIns;

async function openAppAs(page: Page, sandbox: Sandbox, who: Who, address?: string) {
  // The flags are set before the sign-in so that the app finds them when it starts. Without the
  // one for the bank account update, the card has no footer and `nextStep` would find nothing.
  await sandbox.remoteConfig({
    feature_enable_settings_v2: true,
    feature_enable_bank_account_update_v2: true,
    feature_enable_settlements_settings: true,
  });
  await signIn(page, demoSignIns[who], address);
}

async function openPageAs(page: Page, sandbox: Sandbox, who: Who) {
  await openAppAs(page, sandbox, who);
  await openPage(page);
}

/** Starts the app anew, which asks for all that it shows. */
async function reopenPage(page: Page) {
  await page.goto('/');
  await openPage(page);
}

// The numbers are how often the account and the button should be found. The owner has both, the
// manager sees the account but can't change it, and for Malaysia the card is left out. The
// settlement cycle is expected for all three.
for (const [who, accounts, steps] of [
  ['owner', 1, 1],
  ['manager', 1, 0],
  ['malaysianOwner', 0, 0],
] as const) {
  test(`the page shows the account, and has it changed, as is right for: ${who}`, async ({
    page,
    sandbox,
  }) => {
    if (who === 'malaysianOwner') {
      // The country has to be on the device before the app opens, since it is read from there.
      await leaveOnDevice(page.context(), { COUNTRY_CODE_SELECTED: 'MY' });
    }
    await openPageAs(page, sandbox, who);
    await expect(page.getByText('SETTLEMENT CYCLE (DEFAULT)')).toBeVisible();
    await expect(page.getByText('T+2 working days*')).toBeVisible();
    await expect(page.getByText(lotusAndLoom.accountNumber)).toHaveCount(accounts);
    await expect(page.getByText('ACTIVE', { exact: true })).toHaveCount(accounts);
    await expect(nextStep(page)).toHaveCount(steps);
  });
}

test('whoever may not see the account isn’t told that there is none', async ({ page, sandbox }) => {
  await openPageAs(page, sandbox, 'operations');
  // Awaited first, because the check for zero below would pass on a card that is still loading.
  await expect(page.getByText('ACTIVE', { exact: true })).toBeVisible();
  await expect(page.getByText('NO BANK ACCOUNT AVAILABLE')).toHaveCount(0);
});

/**
 * Serves a change begun on this page as well as one begun at the profile, and ends once the
 * closing message is confirmed.
 */
async function changeAccount(page: Page, sandbox: Sandbox) {
  await startAccountChange(page, sandbox);
  await page.getByLabel('Account Number', { exact: true }).fill(NEW_ACCOUNT);
  await page.getByLabel('Confirm Account Number').fill(NEW_ACCOUNT);
  await button(page, 'Submit and verify').click();
  await button(page, 'Okay, got it').click();
}

test('a new account shows here as soon as the bank has agreed', async ({ page, sandbox }) => {
  await openPageAs(page, sandbox, 'secureOwner');
  await expect(page.getByText(OLD_ACCOUNT)).toBeVisible();
  await expect(nextStep(page)).toHaveText('Change bank account');
  await changeAccount(page, sandbox);

  await expect(page.getByText('Your bank account change request was successful')).toBeVisible();
  await expect(page.getByText('active on your account ending with **999')).toBeVisible();
  await expect(page.getByText(NEW_ACCOUNT)).toBeVisible();
  // One press must lead out of the page to the screen before it; a form left in the history would
  // show up here instead.
  await button(page, 'Back').click();
  await expect(page.getByText('Merchant ID:')).toBeVisible();
});

test('a change that began elsewhere ends here, and its form is gone', async ({ page, sandbox }) => {
  // Starts at the profile, so the page opens for the first time when the change ends. Going back
  // must then skip the form and reach the account.
  await openAppAs(page, sandbox, 'secureOwner', '/app/profile');
  await changeAccount(page, sandbox);
  await expect(page.getByRole('heading', { name: 'Bank accounts and settlements' })).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('heading', { name: 'Account', exact: true })).toBeVisible();
});

test('a review is told of until it is over, and a question can be answered', async ({
  page,
  sandbox,
}) => {
  await openPageAs(page, sandbox, 'twoFactorOwner');
  await expect(notice(page)).toContainText(
    `existing account ending with ${maskedAccount} until then`,
  );
  await expect(nextStep(page)).toHaveCount(0);

  // The new state of the review exists only in the sandbox until the app asks again, hence the
  // reopening after each change.
  await sandbox.review('NEEDS_CLARIFICATION', 'MERCHANT_BANK_DETAILS_UPDATE');
  await reopenPage(page);
  await expect(notice(page)).toContainText('We need a few more details');
  await expect(nextStep(page)).toHaveText('Submit details now');
  await nextStep(page).click();
  // The name of the screen is read from the sandbox and may get there a little after the press, so
  // it is polled and not read once.
  await expect.poll(() => readScreen(sandbox)).toBe('Self Serve Bank Account Needs Clarification');

  await sandbox.review('REJECTED', 'MERCHANT_BANK_DETAILS_UPDATE');
  await reopenPage(page);
  await expect(page.getByText('Your bank account change request is rejected')).toBeVisible();
  await expect(
    page.getByText(`active on your bank account ending with ${maskedAccount}`),
  ).toBeVisible();
  await expect(nextStep(page)).toHaveText('Change bank account');
});

test('who has waited too long for a review is led to the support', async ({ page, sandbox }) => {
  // Installed before the app opens, so that the dates and timers of the page follow the test's
  // clock from the start. The jump of three days then turns the same open page from "in a few
  // days" to "Delayed".
  await page.clock.install();
  await openPageAs(page, sandbox, 'twoFactorOwner');
  await expect(notice(page)).toContainText('We’ll verify your details in a few days');
  // The page stays open meanwhile.
  await page.clock.fastForward(3 * DAY);
  await expect(notice(page)).toContainText('under review (Delayed)');
  await expect(nextStep(page)).toHaveText('Contact support');
  await nextStep(page).click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /\/dashboard\//);
});

for (const [scenario, title] of [
  ['fundsOnHold', 'Settlements for your Kestrane account are on hold'],
  ['settlementsBlocked', 'Update your bank account details to resume settlements'],
] as const) {
  test(`the page says what holds the money back: ${scenario}`, async ({ page, sandbox }) => {
    // Chosen before the sign-in, so that the first answers the app receives already belong to the
    // scenario.
    await sandbox.use(scenario);
    await openPageAs(page, sandbox, 'owner');
    await expect(page.getByText(title)).toBeVisible();
    await expect(page.getByText('ON HOLD', { exact: true })).toBeVisible();
    await expect(nextStep(page)).toHaveText('Change bank account');
  });
}

// One user has an account whose settlements are held, the other has no account at all. Both must
// get the same notice and the same way into the activation form.
for (const [who, text] of [
  ['proprietor', 'ON HOLD'],
  ['justActivated', 'NO BANK ACCOUNT AVAILABLE'],
] as const) {
  test(`an unfinished activation can be gone on with: ${who}`, async ({ page, sandbox }) => {
    await openPageAs(page, sandbox, who);
    await expect(page.getByText(text, { exact: true })).toBeVisible();
    await expect(page.getByText('Complete your KYC to receive payments')).toBeVisible();
    await expect(nextStep(page)).toHaveText('Complete KYC');
    await nextStep(page).click();
    await expect.poll(() => readScreen(sandbox)).toBe('Activation Form');
  });
}

test('an activation that waits for the company alone asks for nothing', async ({
  page,
  sandbox,
}) => {
  await openPageAs(page, sandbox, 'lineOfBusinessPending');
  // Shows that the card has loaded, which gives the two counts of zero below their meaning.
  await expect(page.getByText('ACTIVE', { exact: true })).toBeVisible();
  await expect(page.getByText('Complete your KYC to receive payments')).toHaveCount(0);
  await expect(nextStep(page)).toHaveCount(0);
});

test('what didn’t load is missing, and never made up', async ({ page, sandbox }) => {
  // The failure is set to repeat so that asking again doesn't bring the data in halfway through
  // the test.
  await sandbox.fail('merchantBankDetails', { kind: 'graphql', times: 50 });
  await openPageAs(page, sandbox, 'owner');
  await expect(page.getByText(lotusAndLoom.accountNumber)).toBeVisible();
  // Exactly one value falls back to the dash. The account number is still there, so a single
  // failed request must not empty the whole card.
  await expect(page.getByText('-', { exact: true })).toHaveCount(1);
});
