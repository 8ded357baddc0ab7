/*
 * Runs the settings groups in a browser against a sandbox: which cards a user gets, where their
 * buttons lead, what they say, and how they behave when data is missing or a request is open. The
 * tests share one pattern: feature flags are switched on, a demo user signs in, and openGroup goes
 * to the page whose cards are examined. Failures and scenarios are set up in the sandbox before
 * the step that they should affect, so that order matters when a test is changed.
 */
import type { Page } from '@playwright/test';
import { shops } from '../../../../sandbox/scenarios/shops';
import { button, tab } from '../../../../tests/formSteps';
import { fillInGstin } from '../../../../tests/gstinSteps';
import { readScreen } from '../../../../tests/openedScreens';
import { leaveOnDevice } from '../../../../tests/sandboxSession';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';
import { passStepUp } from '../../../../tests/stepUp';

/**
 * Builds the full test id, so id('checkout-click') ends in ":id/checkout-click" after the app's
 * prefix.
 */
const id = (name: string) => `com.kestrane.payments.app:id/${name}`;
const { secureOwner, twoFactorOwner } = demoSignIns;

/**
 * Switches on the flags for the cards, so that what is still missing in a test comes from the user
 * or the merchant's state.
 */
const EVERY_CARD = {
  feature_enable_settings_v2: true,
  feature_enable_website_and_app_details: true,
  feature_enable_webhooks: true,
  feature_enable_account_gst_settings: true,
  feature_enable_business_details_settings: true,
  feature_enable_account_customer_support_settings: true,
  feature_enable_account_details_settings: true,
  feature_enable_account_manage_team_settings: true,
  feature_enable_checkout: true,
};

/**
 * These names are part of the test ids: openGroup adds "-click" to find the entry in the settings.
 */
const WEBSITE = 'paymentGatewayAndWebhooks';
const BUSINESS = 'businessDetailsAndGst';
const CHECKOUT = 'checkout';

const card = (page: Page, name: string) => page.getByTestId(id(name));
/**
 * Limited to the main region, so headings elsewhere on the page don't count. The first one found
 * is the title of the group page.
 */
const headings = (page: Page) => page.getByRole('main').getByRole('heading');

/**
 * Expects a page on which the Settings button can be reached, as after signing in.
 */
async function openGroup(page: Page, group: string) {
  await button(page, 'Settings').click();
  await page.getByTestId(id(`${group}-click`)).click();
}

// The flags are set before a test signs in, so the app finds them when it starts.
test.beforeEach(({ sandbox }) => sandbox.remoteConfig(EVERY_CARD));

/**
 * Each row holds the account, the group and the headings it should see. The manager gets no API
 * keys, the Malaysian owner no GST card, and the support role just two of the business cards.
 */
const cards: [keyof typeof demoSignIns, string, string[]][] = [
  ['owner', WEBSITE, ['Website and app', 'WEBSITE AND APP DETAILS', 'API KEYS', 'WEB HOOKS']],
  ['manager', WEBSITE, ['Website and app', 'WEBSITE AND APP DETAILS', 'WEB HOOKS']],
  [
    'owner',
    BUSINESS,
    [
      'Business details and GST',
      'GST',
      'BUSINESS DETAILS',
      'CUSTOMER SUPPORT',
      'ACCOUNT DETAILS',
      'MANAGE TEAM',
    ],
  ],
  [
    'malaysianOwner',
    BUSINESS,
    [
      'Business details and GST',
      'BUSINESS DETAILS',
      'CUSTOMER SUPPORT',
      'ACCOUNT DETAILS',
      'MANAGE TEAM',
    ],
  ],
  ['support', BUSINESS, ['Business details and GST', 'CUSTOMER SUPPORT', 'ACCOUNT DETAILS']],
  ['manager', CHECKOUT, ['Checkout', 'CHECKOUT SETTINGS']],
];

for (const [who, group, titles] of cards) {
  test(`${group} has the cards that are for: ${who}`, async ({ page }) => {
    // The country has to be on the device before the sign-in that follows.
    if (who === 'malaysianOwner') {
      await leaveOnDevice(page.context(), { COUNTRY_CODE_SELECTED: 'MY' });
    }
    await signIn(page, demoSignIns[who]);
    await openGroup(page, group);
    // Given a list, toHaveText compares number and order as well, so an extra card fails the test
    // just as a missing one does.
    await expect(headings(page)).toHaveText(titles);
  });
}

/**
 * For each card, the title that the opened page should bear and the end of its address. The title
 * may differ from the card's heading: the customer support card opens a page called "Support".
 */
const pages: Record<string, [card: string, title: string, address: string][]> = {
  [WEBSITE]: [
    ['website-and-app-details-card', 'Website and app', '/onboarding-site/website-compliance'],
    ['web-hooks-card', 'WEB HOOKS', '/dashboard/app/website-app-settings/webhooks'],
  ],
  [BUSINESS]: [
    [
      'business-details-card',
      'Update Business Details',
      '/dashboard/app/business-settings/business',
    ],
    ['customer-support-card', 'Support', '/dashboard/app/business-settings/customer-support'],
    ['account-details-card', 'ACCOUNT DETAILS', '/dashboard/app/activation'],
    ['manage-team-card', 'Manage Team', '/dashboard/app/business-settings/team'],
  ],
  [CHECKOUT]: [
    ['checkout-settings-card', 'CHECKOUT SETTINGS', '/dashboard/app/checkout-settings/branding'],
  ],
};

for (const [group, links] of Object.entries(pages)) {
  test(`${group} leads to the pages on which its subjects are changed`, async ({ page }) => {
    await signIn(page);
    await openGroup(page, group);
    for (const [name, title, address] of links) {
      // Asking for the button by role alone works because these cards have one button; a second
      // would make the click fail as ambiguous.
      await card(page, name).getByRole('button').click();
      // The pattern is tied to the end of the address and leaves the host open. For the activation
      // form, the source must end in "/dashboard/app/activation?source=webview".
      await expect(page.locator('iframe')).toHaveAttribute(
        'src',
        new RegExp(`${address}\\?source=webview$`),
      );
      await expect(page.getByTestId(id('webview-container')).getByText(title)).toBeVisible();
      await button(page, 'Close').click();
      // Waits until the page is gone; otherwise the next round could still find the frame of the
      // one before.
      await expect(page.locator('iframe')).toHaveCount(0);
    }
  });
}

test('the cards say what the company knows of the merchant', async ({ page, sandbox }) => {
  // The sandbox and the browser's clock are set to the same moment, so dates and anything reckoned
  // from the present agree on both sides.
  await sandbox.use('everyday', { startAt: '2027-03-05T12:00:00Z' });
  // Set again because the beforeEach ran before this scenario was chosen.
  await sandbox.remoteConfig(EVERY_CARD);
  await page.clock.install({ time: '2027-03-05T12:00:00Z' });
  await signIn(page);
  await openGroup(page, WEBSITE);
  const details = card(page, 'website-and-app-details-card');
  // A row's label and value follow each other without a space in the text content, hence the
  // joined strings here and below.
  await expect(details).toContainText('Websitehttps://lotusandloom.example');
  await expect(details).toContainText('Android Apphttps://apps.example/lotusandloom');
  // The merchant has no iOS app, so the row shows the dash for a missing value.
  await expect(details).toContainText('iOS App--');
  await expect(card(page, 'api-keys-card')).toContainText('kst_live_LotusLoom00001_new');
  await expect(card(page, 'api-keys-card')).toContainText('Created on Dec 5, 2026');
  // This merchant already has a key, and the card offers no button.
  await expect(card(page, 'api-keys-card').getByRole('button')).toHaveCount(0);

  await button(page, 'Back').click();
  await page.getByTestId(id(`${BUSINESS}-click`)).click();
  await expect(card(page, 'gst-settings-card')).toContainText('Your GST number29ABCDE1234F1Z5');
  await expect(card(page, 'business-details-card')).toContainText('Business nameLotus & Loom');
  await expect(card(page, 'business-details-card')).toContainText('Business date29 Jan 2026');
  await expect(card(page, 'customer-support-card')).toContainText('Phone number9876500001');
  await expect(card(page, 'account-details-card')).toContainText('activated on8 Feb 2026');
  await expect(card(page, 'account-details-card')).toContainText('Account accessComplete');
});

test('support details that didn’t load are missing, and can be set all the same', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  // Set after signing in but before the group opens, since the support card sends its query when
  // it is mounted.
  await sandbox.fail('merchantSupportDetails', { kind: 'refusal' });
  await openGroup(page, BUSINESS);
  const support = card(page, 'customer-support-card');
  await expect(support.getByRole('button')).toHaveText('Add or update details');
  // The three labels stand directly together because a refused answer gives empty values, not
  // dashes.
  await expect(support).toContainText('Phone numberE-mail IDWebsite/Contact Us link');
});

test('a merchant whose record didn’t load is told and asked nothing of it', async ({
  page,
  sandbox,
}) => {
  // Set before signing in, and for many requests, so that repeated attempts to load the record
  // fail as well.
  await sandbox.fail('merchantById', { kind: 'graphql', times: 50 });
  await signIn(page);
  await openGroup(page, WEBSITE);
  const details = card(page, 'website-and-app-details-card');
  // Without a record the value is a dash, yet the button speaks of updating. The app doesn't take
  // a failed load for a merchant who has no website, whose button would say "Add".
  await expect(details).toContainText('Website--');
  await expect(details.getByRole('button')).toHaveText('Update website/app details');

  await button(page, 'Back').click();
  await page.getByTestId(id(`${BUSINESS}-click`)).click();
  // Neither "Complete" nor "Limited" may stand here, since access is unknown without the record.
  await expect(card(page, 'account-details-card')).toContainText('Account access--');
});

// Follows the way from a search result to a group page that scrolls to the card. The manage team
// card is the last on its page, and checking its button shows that the scroll reaches down to the
// card's end.
test('a card that was searched for comes into view', async ({ page }) => {
  await signIn(page);
  await button(page, 'Search').click();
  await page.getByTestId(id('search-input')).fill('manage team');
  await page.getByTestId(id('quick-action-btn')).filter({ hasText: 'Manage Team' }).click();
  await expect(card(page, 'manage-team-card').getByRole('button')).toBeInViewport();
});

// Begins with a merchant who has given no website, adds one through the payment gateway product,
// and returns to the settings. The change must show there in three places: the address, the
// button's wording and the new offer of a key.
test('who has told of a website can have a first key', async ({ page, sandbox }) => {
  await signIn(page, demoSignIns.justActivated);
  await openGroup(page, WEBSITE);
  const details = card(page, 'website-and-app-details-card');
  await expect(details.getByRole('button')).toHaveText('Add website/app details');
  // Without a website there is no card for API keys at all, not even an empty one.
  await expect(card(page, 'api-keys-card')).toHaveCount(0);

  await button(page, 'Back').click();
  await button(page, 'Close').click();
  await tab(page, 'Products').click();
  await page.getByRole('button', { name: /^Payment gateway/ }).click();
  await button(page, 'Next').click();
  await button(page, 'Generate API key').click();
  await page.getByLabel('Enter website link').fill('lanterns.example');
  await button(page, 'Add Online Store').click();
  await button(page, 'Got It').click();

  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await tab(page, 'Home').click();
  await openGroup(page, WEBSITE);
  await expect(details).toContainText('http://lanterns.example');
  await expect(details.getByRole('button')).toHaveText('Update website/app details');
  await page.getByText('Kestrane Assist', { exact: true }).click();
  // Polled because the screen is reported some time after the press, not at once.
  await expect.poll(() => readScreen(sandbox)).toBe('Assist');
  await page.goBack();
  await button(page, 'Generate API key').click();
  // The capital K sets this button apart from the "Generate API key" button pressed just before.
  await expect(button(page, 'Generate API Key')).toBeVisible();
});

// Takes one request through its whole course: second factor, new number, review, refusal. The
// button must vanish while the request is under review and return after the refusal.
test('a GSTIN is changed past the second factor, and only once at a time', async ({
  page,
  sandbox,
}) => {
  await signIn(page, secureOwner);
  await openGroup(page, BUSINESS);
  const gst = card(page, 'gst-settings-card');
  await gst.getByRole('button', { name: 'Change details' }).click();
  await passStepUp(page, sandbox, secureOwner);
  await fillInGstin(page, '29ABCDE1234F1ZR');
  await button(page, 'Update').click();
  await expect(page.getByText('Your request is submitted and under verification')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(gst).toContainText('Your GST update request is under review');
  // The number on file stays on the card during the review; the requested one doesn't replace it
  // yet.
  await expect(gst).toContainText(shops.emberAndOak.gstin);
  // Here canChange is false in the GST card, so there is no button at all rather than a disabled
  // one.
  await expect(gst.getByRole('button')).toHaveCount(0);

  await sandbox.review('REJECTED', 'MERCHANT_UPDATE_GSTIN');
  // Loads the app anew after the decision, so that the card doesn't go on showing the earlier
  // status.
  await page.goto('/');
  await openGroup(page, BUSINESS);
  await expect(gst.getByRole('button')).toHaveText('Change details');
  await expect(gst).not.toContainText('under review');
});

test('a reviewer’s question about the GSTIN is answered past the second factor, too', async ({
  page,
  sandbox,
}) => {
  await signIn(page, twoFactorOwner);
  await openGroup(page, BUSINESS);
  const gst = card(page, 'gst-settings-card');
  // This text comes from the banner for NEEDS_CLARIFICATION; the same status gives the button its
  // other title.
  await expect(gst).toContainText('We need a few more details from you');
  await gst.getByRole('button', { name: 'Complete verification' }).click();
  await passStepUp(page, sandbox, twoFactorOwner);
  // Proves that the answer screen opened and not the form for a new number, as both lie behind the
  // same button.
  await expect.poll(() => readScreen(sandbox)).toBe('Self Serve GSTIN Needs Clarification');
  // Going back must lead to the settings group, not to the second factor again.
  await button(page, 'Back').click();
  await expect(gst).toBeVisible();
});
