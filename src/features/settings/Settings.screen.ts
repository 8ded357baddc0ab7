/*
 * Checks the settings in a browser, for different sign-ins, countries and remote flags. The first
 * tests take the flat list and follow its rows to their screens and pages. The later ones switch
 * on the grouped settings and compare the groups, the legal pages and the help with what each
 * sign-in should get. The last one reads the clipboard after pressing the two copy buttons. Flags
 * and stored values are set before signing in, so that the app starts with them.
 */
import type { Page } from '@playwright/test';
import { readScreen } from '../../../tests/openedScreens';
import { leaveOnDevice } from '../../../tests/sandboxSession';
import { demoSignIns, expect, signIn, test } from '../../../tests/screenTest';

/**
 * Gives the full id that an element carries on the page, so a test can name it by its last part.
 */
const id = (name: string) => `com.kestrane.payments.app:id/${name}`;
/**
 * Without exact, Playwright also accepts a button whose name merely contains the text, in upper or
 * lower case, and a short name such as "Account" could match more than one.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Reads the texts in page order, so comparing the result checks the order of the rows as well as
 * their presence.
 */
const readRows = (page: Page) =>
  page
    .getByRole('main')
    .getByRole('button')
    .evaluateAll((buttons) => buttons.map((button) => button.textContent ?? ''));

/**
 * The rows that end the list for each sign-in below. The last is the version button, matched by
 * its beginning because the number changes with each release.
 */
const COMPANY_ROWS = [
  'Support',
  'Terms and conditions',
  'Privacy policy',
  'About us',
  'Sign out',
  expect.stringMatching(/^Version /),
];

/**
 * Holds the rows expected between the top of the page and the company's rows. The seller app's
 * sign-in, for instance, gets "Account" and nothing else there.
 */
const flatLists: [keyof typeof demoSignIns, string[]][] = [
  ['owner', ['Account', 'Refer and earn', 'API keys', 'Kestrane assist', 'Notification settings']],
  ['admin', ['Account', 'Refer and earn', 'API keys', 'Kestrane assist', 'Notification settings']],
  ['manager', ['Account', 'Refer and earn', 'Notification settings']],
  ['finance', ['Account', 'Refer and earn']],
  ['support', ['Account']],
  ['sellerApp', ['Account']],
  ['newOwner', ['Account', 'Notification settings']],
];

for (const [who, rows] of flatLists) {
  test(`the flat list offers what is for: ${who}`, async ({ page, sandbox }) => {
    // Set for every sign-in, so a list without "Notification settings" shows that the role lacks
    // it and not that the feature is off.
    await sandbox.remoteConfig({ feature_enable_notification_settings: true });
    await signIn(page, demoSignIns[who], '/app/settings');
    await expect(page.getByTestId(id('user-info-copy-button'))).toBeVisible();
    // The first three buttons on the page come before the list and are cut off. For the owner 5
    // rows and the 6 of the company remain. Polling allows for rows that appear late.
    await expect
      .poll(async () => (await readRows(page)).slice(3))
      .toEqual([...rows, ...COMPANY_ROWS]);
  });
}

test('each row of the flat list leads to its own place', async ({ page, sandbox }) => {
  await signIn(page, demoSignIns.owner, '/app/settings');
  for (const [row, screen] of [
    ['Account', 'My Account'],
    ['Refer and earn', 'Referral Landing Page'],
    ['API keys', 'Website And App Verification'],
    ['Kestrane assist', 'Assist'],
    ['Notification settings', 'Notification Settings'],
  ] as const) {
    // Each round begins and ends on the settings: the event of the opened screen is awaited before
    // going back, so the next press doesn't come too early.
    await press(page, row);
    await expect.poll(() => readScreen(sandbox)).toBe(screen);
    await page.goBack();
  }
  for (const [row, address] of [
    ['Support', /\/dashboard\/app\/app-support\?/],
    ['Terms and conditions', /\/website\/terms$/],
    ['Privacy policy', /\/website\/privacy$/],
    ['About us', /\/website\/about$/],
  ] as const) {
    // These rows open a page in a frame instead of a screen of the app, so the frame's address is
    // checked. Waiting until the frame is gone keeps the next round from reading the previous
    // address.
    await press(page, row);
    await expect(page.locator('iframe')).toHaveAttribute('src', address);
    await press(page, 'Close');
    await expect(page.locator('iframe')).toHaveCount(0);
  }
});

/**
 * Turns on the grouped settings and the features inside them, so that what is missing from a page
 * in the tests below comes down to the role.
 */
const EVERY_GROUP = {
  feature_enable_settings_v2: true,
  feature_enable_bank_account_update_v2: true,
  feature_enable_settlements_settings: true,
  feature_enable_webhooks: true,
  feature_enable_balance: true,
  feature_enable_transaction_limits: true,
  feature_enable_account_gst_settings: true,
  feature_enable_account_customer_support_settings: true,
  feature_enable_notification_settings: true,
  feature_enable_checkout: true,
};

/**
 * The same flags apply to each sign-in, yet the owner gets six groups, operations four and support
 * three.
 */
const groups: [keyof typeof demoSignIns, string[]][] = [
  [
    'owner',
    [
      'bankAccountAndSettlements',
      'paymentGatewayAndWebhooks',
      'paymentsAndRefund',
      'businessDetailsAndGst',
      'notifications',
      'checkout',
    ],
  ],
  [
    'operations',
    ['bankAccountAndSettlements', 'paymentsAndRefund', 'businessDetailsAndGst', 'notifications'],
  ],
  ['support', ['paymentsAndRefund', 'businessDetailsAndGst', 'notifications']],
];

for (const [who, ids] of groups) {
  test(`the groups are those for: ${who}`, async ({ page, sandbox }) => {
    await sandbox.remoteConfig(EVERY_GROUP);
    await signIn(page, demoSignIns[who]);
    await press(page, 'Settings');
    await expect(page.getByText('Merchant ID:')).toBeVisible();
    // The count rules out a group too many, which the visibility checks alone would let pass. They
    // in turn name the ones that must be there.
    await expect(page.getByTestId(/-click$/)).toHaveCount(ids.length);
    for (const group of ids) await expect(page.getByTestId(id(`${group}-click`))).toBeVisible();
    // Changing the email address is offered to the owner alone among these three.
    await expect(page.getByTestId(id('change-email-button'))).toHaveCount(who === 'owner' ? 1 : 0);
  });
}

// The last value is how many "Support" buttons should be found: one for the owner, none for the
// Malaysian one.
for (const [who, terms, supportPages] of [
  ['owner', /\/website\/terms$/, 1],
  ['malaysianOwner', /\/ondrel-website\/s\/terms-of-use$/, 0],
] as const) {
  test(`the terms and the help are those of the country of: ${who}`, async ({ page, sandbox }) => {
    if (who === 'malaysianOwner') {
      // The chosen country has to be on the device before the sign-in, because it decides which
      // legal pages the rows open.
      await leaveOnDevice(page.context(), { COUNTRY_CODE_SELECTED: 'MY' });
    }
    await sandbox.remoteConfig({ feature_enable_settings_v2: true });
    await signIn(page, demoSignIns[who]);
    await press(page, 'Settings');
    await press(page, 'Terms and conditions');
    await expect(page.locator('iframe')).toHaveAttribute('src', terms);
    await press(page, 'Close');
    // Waits for a row that both countries have. Otherwise a count of 0 for "Support" could pass
    // merely because the list wasn't drawn yet.
    await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Support' })).toHaveCount(supportPages);

    // Goes to the settings by their address as well, where the same country has to lead to the
    // same terms.
    await page.goto('/app/settings');
    await press(page, 'Terms and conditions');
    await expect(page.locator('iframe')).toHaveAttribute('src', terms);
  });
}

test('what support asks for is copied as it stands', async ({ page, context }) => {
  // Reading the clipboard from the page needs this permission in the browser, or readText is
  // refused.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const readClipboard = () => page.evaluate(() => navigator.clipboard.readText());
  await signIn(page, demoSignIns.owner, '/app/settings');
  await page.getByTestId(id('user-info-copy-button')).click();
  await expect(page.getByText('Merchant ID copied')).toBeVisible();
  expect(await readClipboard()).toBe('LotusLoom00001');
  await page.getByTestId(id('version-info-button')).click();
  await expect(page.getByText('Version details copied')).toBeVisible();
  // Both ends of the pattern are fixed, so "4.8.1" passes, while a copy with the word "Version",
  // an update label or the build number would fail.
  expect(await readClipboard()).toMatch(/^\d+\.\d+\.\d+$/);
});
