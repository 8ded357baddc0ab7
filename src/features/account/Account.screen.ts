/*
 * Walks through the account page in a browser against a sandbox server, signed in as demo users
 * who differ in role, country and pending changes. The tests set remote switches, failures and
 * scenarios before the page opens, because the page reads them as it loads; after a later review
 * decision most load the page again. They check which facts and links each user sees, where the
 * links lead past the second factor, and what remains when queries fail. Two tables, one of roles
 * and one of changes, produce a test per row.
 */
import type { Page } from '@playwright/test';
import { shops } from '../../../sandbox/scenarios/shops';
import { button, field } from '../../../tests/formSteps';
import { readScreen } from '../../../tests/openedScreens';
import { demoSignIns, expect, signIn, test } from '../../../tests/screenTest';
import { passStepUp } from '../../../tests/stepUp';

/**
 * Has to give the same string as the app's `testId` does for the same short name.
 */
const id = (name: string) => `com.kestrane.payments.app:id/${name}`;
const { secureOwner } = demoSignIns;
const ACCOUNT = '/app/profile';

const facts = (page: Page) => page.getByTestId(id('account-content'));
const emailLink = (page: Page) => page.getByTestId(id('change-email-cta'));
const bankLink = (page: Page) => page.getByTestId(id('bank-account-details-change-button'));
const gstinLink = (page: Page) => page.getByTestId(id('gstin-update-btn'));
const openAccount = (page: Page, who: keyof typeof demoSignIns) =>
  signIn(page, demoSignIns[who], ACCOUNT);

/**
 * The headings that every role sees, in the order of the page.
 */
const FACTS = [
  'OVERVIEW',
  'BUSINESS DETAILS',
  'ACCOUNT DETAILS',
  'BANK ACCOUNT DETAILS',
  'GST DETAILS',
];
/**
 * Come before the others, and only for roles that may see the balance.
 */
const MONEY = ['CURRENT BALANCE', 'SETTLEMENT CYCLE ( DEFAULT SCHEDULE )'];

/**
 * Each row has the sign-in, the role as shown, the headings, and how many links there are: `email`
 * for the login e-mail, `rest` for the bank account and the GSTIN alike. An admin may change those
 * two but not the e-mail, hence 0 and 1.
 */
const roles: [keyof typeof demoSignIns, string, string[], { email: number; rest: number }][] = [
  ['owner', 'Owner', [...MONEY, ...FACTS], { email: 1, rest: 1 }],
  ['admin', 'Admin', [...MONEY, ...FACTS], { email: 0, rest: 1 }],
  ['manager', 'Manager', [...MONEY, ...FACTS], { email: 0, rest: 0 }],
  ['support', 'Support', FACTS, { email: 0, rest: 0 }],
];

for (const [who, role, sections, links] of roles) {
  test(`what the account shows and lets change: ${who}`, async ({ page }) => {
    await openAccount(page, who);
    await expect(page.getByText(role, { exact: true })).toBeVisible();
    await expect(page.getByText('29ABCDE1234F1Z5')).toBeVisible();
    // Given a list, `toHaveText` also checks number and order, so a section too many fails. For
    // 'support' it expects six headings: the page title and the five facts.
    await expect(page.getByRole('main').getByRole('heading')).toHaveText(['Account', ...sections]);
    // A count of 0 would also hold on a page still without data, which is why the role and the
    // GSTIN are awaited first.
    await expect(emailLink(page)).toHaveCount(links.email);
    await expect(bankLink(page)).toHaveCount(links.rest);
    await expect(gstinLink(page)).toHaveCount(links.rest);
  });
}

test('only India’s merchants have a GSTIN', async ({ page }) => {
  await openAccount(page, 'malaysianOwner');
  await expect(page.getByText('514012345678')).toBeVisible();
  // `toBeHidden` also passes for a heading that hasn't been rendered yet, so the number above is
  // awaited first to show that the facts are there.
  await expect(page.getByRole('heading', { name: 'GST DETAILS' })).toBeHidden();
});

test('an answered change offers the next one, an open one doesn’t', async ({ page, sandbox }) => {
  await openAccount(page, 'twoFactorOwner');
  await expect(page.getByText('Your bank account details are under review.')).toBeVisible();
  await expect(bankLink(page)).toHaveText('Under Review');
  await expect(bankLink(page)).toBeDisabled();
  // The bank account waits for a decision and the GSTIN for an answer from the user. Both count as
  // open changes, so both links are disabled, and the way on is the button in the notice.
  await expect(facts(page).getByText('We need a few more details from you')).toBeVisible();
  await expect(gstinLink(page)).toBeDisabled();
  await facts(page).getByRole('button', { name: 'Complete verification' }).click();
  await expect.poll(() => readScreen(sandbox)).toBe('Self Serve GSTIN Needs Clarification');

  await page.goBack();
  await sandbox.review('REJECTED', 'MERCHANT_BANK_DETAILS_UPDATE');
  // Loads the app afresh, so that the page starts from the rejection.
  await page.goto(ACCOUNT);
  await expect(page.getByText('The account belongs to another business.')).toBeVisible();
  await button(page, 'Dismiss').click();
  await expect(page.getByText('The account belongs to another business.')).toBeHidden();
  // A rejection closes the change: the link gets its usual label back and can be pressed, also
  // after the reason was dismissed.
  await expect(bankLink(page)).toHaveText('Change');
  await expect(bankLink(page)).toBeEnabled();
});

test('an account that was accepted while the old one is on show takes its place', async ({
  page,
  sandbox,
}) => {
  await openAccount(page, 'ownerOfTwo');
  await facts(page).getByRole('button', { name: 'Complete verification' }).click();
  await button(page, 'Add comment').click();
  await field(page, 'Write your issue').fill('The account belongs to my sister. '.repeat(2));
  // The decision falls while the form is open, so the app still believes that an answer is wanted
  // when it is sent.
  await sandbox.review('ACTIVATED', 'MERCHANT_BANK_DETAILS_UPDATE');
  await button(page, 'Save And Verify').click();
  await expect(page.getByText('Nobody waits for an answer.')).toBeVisible();
  await button(page, 'Back').click();
  // Nothing is reloaded here: on the way back the page has to replace the old account number by
  // itself.
  await expect(page.getByText('50100087654321')).toBeVisible();
});

test('who has no GSTIN yet can add one', async ({ page }) => {
  await openAccount(page, 'newlyActivated');
  await expect(gstinLink(page)).toHaveText('Add');
});

/**
 * Each row has the change as the test's title names it, its link, the screen it must lead to, and
 * the remote switches to set. The bank account stands here twice because the switch picks another
 * route, while the screen reports the same name.
 */
const changes: [
  string,
  (page: Page) => ReturnType<typeof emailLink>,
  string,
  Record<string, boolean>,
][] = [
  ['login e-mail', emailLink, 'Email Update flow', {}],
  ['bank account', bankLink, 'Bank Account Update', {}],
  [
    'bank account with a small transfer',
    bankLink,
    'Bank Account Update',
    { feature_enable_bank_account_update_v2: true },
  ],
  ['GSTIN', gstinLink, 'Self Serve GSTIN', {}],
];

for (const [change, getLink, screen, switches] of changes) {
  test(`past the second factor lies the change of the ${change}`, async ({ page, sandbox }) => {
    await sandbox.remoteConfig(switches);
    await openAccount(page, 'secureOwner');
    await getLink(page).click();
    await passStepUp(page, sandbox, secureOwner);
    // Polled, because the screen opens some time after the second factor is accepted.
    await expect.poll(() => readScreen(sandbox)).toBe(screen);
    // A single step back has to land on the account, not on the second factor that was just
    // passed.
    await page.goBack();
    await expect(getLink(page)).toBeVisible();
  });
}

test('a press before the user’s factors are known waits for them', async ({ page, sandbox }) => {
  await openAccount(page, 'secureOwner');
  // Lets the first load get as far as the link before the holds are set up for the next one.
  await expect(emailLink(page)).toBeVisible();
  // The app asks for the user twice: at its start, and when the link is pressed.
  const record = await sandbox.hold('userById');
  // The holds take the requests in order. Releasing the first makes the link appear, and the
  // second keeps the factors unknown while it is pressed.
  const factors = await sandbox.hold('userById');
  await page.goto(ACCOUNT);
  await record.release();
  await emailLink(page).click();
  await factors.release();
  await expect(page.getByText(`Enter the OTP sent to ${secureOwner.phone}`)).toBeVisible();
  // Would be open if factors not yet known were taken for missing ones.
  await expect(page.getByTestId(id('two-factor-setup-bottom-sheet'))).toHaveCount(0);
});

test('in Malaysia the account reads the same, in ringgit', async ({ page }) => {
  await openAccount(page, 'malaysianOwner');
  await expect(page.getByRole('main').getByText(/^RM/)).toBeVisible();
  await expect(page.getByText('The account belongs to another business.')).toBeVisible();
  // The form for another account asks for what only Indian banks have.
  await expect(bankLink(page)).toHaveCount(0);
});

// The number is how many facts show '-' when both queries fail; the second version of the bank
// details has two more of them. A fact added to the page changes these counts.
for (const [version, missing] of [
  ['first', 10],
  ['second', 12],
] as const) {
  test(`what didn’t load is missing, and never made up: ${version} version`, async ({
    page,
    sandbox,
  }) => {
    await sandbox.remoteConfig({ feature_enable_bank_account_update_v2: version === 'second' });
    // 50 is far more than one load asks for, so that a repeated request fails too.
    await sandbox.fail('merchantById', { kind: 'graphql', times: 50 });
    await sandbox.fail('settlementCycle', { kind: 'graphql', times: 50 });
    await openAccount(page, 'owner');
    // The name comes from the phone's storage and not from the failed queries, so it still shows.
    await expect(facts(page).getByText('Asha', { exact: true })).toBeVisible();
    await expect(facts(page).getByText('-', { exact: true })).toHaveCount(missing);
    // '...' stands for a fact that is still loading, and none may be left once the queries have
    // failed.
    await expect(facts(page).getByText('...', { exact: true })).toHaveCount(0);
    // The role is unknown without the merchant, and an unknown role may not change the e-mail.
    await expect(emailLink(page)).toHaveCount(0);
  });
}

test('the second version says what stops the merchant’s money', async ({ page, sandbox }) => {
  await sandbox.use('fundsOnHold');
  await sandbox.remoteConfig({ feature_enable_bank_account_update_v2: true });
  await openAccount(page, 'owner');
  await expect(page.getByText('Settlements for your Kestrane account are on hold')).toBeVisible();
  await expect(page.getByText('ON HOLD', { exact: true })).toBeVisible();
  await expect(page.getByText('50100012345678')).toBeVisible();
  // While settlements are on hold the account number stays on show, but no link offers to change
  // it.
  await expect(bankLink(page)).toHaveCount(0);
});

test('the second version asks for the KYC until the account is active without reserve', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ feature_enable_bank_account_update_v2: true });
  await openAccount(page, 'lineOfBusinessPending');
  await expect(page.getByText('Complete your KYC to receive payments')).toBeVisible();
});

test('the second version tells of a review until it is over', async ({ page, sandbox }) => {
  await sandbox.remoteConfig({ feature_enable_bank_account_update_v2: true });
  await openAccount(page, 'twoFactorOwner');
  // Follows one request through its stages: under review, sent back with a question, and accepted.
  const notice = page.getByTestId(id('bank-update-banner'));
  // The notice names the old account by its last three digits behind two asterisks. They are cut
  // from the shop's own data, so the test follows when that number changes.
  await expect(notice).toContainText(
    `existing account ending with **${shops.crumbs.accountNumber.slice(-3)} until then`,
  );
  await expect(bankLink(page)).toBeDisabled();

  await sandbox.review('NEEDS_CLARIFICATION', 'MERCHANT_BANK_DETAILS_UPDATE');
  await page.goto(ACCOUNT);
  await button(page, 'Submit details now').click();
  await expect.poll(() => readScreen(sandbox)).toBe('Self Serve Bank Account Needs Clarification');

  await page.goBack();
  await sandbox.review('ACTIVATED', 'MERCHANT_BANK_DETAILS_UPDATE');
  await page.goto(ACCOUNT);
  await expect(page.getByText('Your bank account change request was successful')).toBeVisible();
  // The new number shows as soon as the request is accepted, next to the notice of success.
  await expect(page.getByText('50100087654321')).toBeVisible();
});
