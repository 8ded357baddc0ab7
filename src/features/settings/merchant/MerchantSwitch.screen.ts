/*
 * Drives the app in a browser to check what a change of merchant does to the stored choice, open
 * screens, other tabs, unanswered requests and a lost connection. Each test signs in as the user
 * with two merchants, starting at the tea house, and opens the sheet from Settings through the
 * helpers. The sandbox tells which requests and events it received. It can also fail a named
 * operation or hold its answer, so that a test decides on which side of a switch the answer
 * arrives.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../tests/catchUp';
import { homeTab } from '../../../../tests/loginSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const TEA_HOUSE = 'Mohan’s Tea House';
const SHOP = 'Lotus & Loom';
/**
 * Keyed by the shown names, so that switchTo can pick a merchant by name and then look for its id
 * on the page.
 */
const MERCHANT_IDS = { [TEA_HOUSE]: 'TeaHouse000001', [SHOP]: 'LotusLoom00001' };
type Merchant = keyof typeof MERCHANT_IDS;

/**
 * Without exact, 'Issue Refund' would also match 'Yes, Issue Refund', and Playwright refuses to
 * click when two elements match.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const header = (page: Page) => page.getByTestId('com.kestrane.payments.app:id/home-screen-header');

/**
 * Only makes the choice and doesn't wait until the switch has happened; switchTo does that.
 */
async function choose(page: Page, merchant: Merchant) {
  await press(page, 'Choose Account');
  await page.getByRole('radio', { name: merchant }).click();
}

/**
 * Storing the choice is asynchronous, so this waits until the card shows the new id. A test that
 * left Settings sooner could still meet the former merchant.
 */
async function switchTo(page: Page, merchant: Merchant) {
  await choose(page, merchant);
  await expect(page.getByRole('main').getByText(MERCHANT_IDS[merchant])).toBeVisible();
}

/** For whom the app has asked since it had sent so many requests. */
async function readMerchants(sandbox: Sandbox, since: number) {
  // With since at 12, the first twelve requests are dropped and the merchants of the rest are
  // gathered, each once.
  const { requests } = await sandbox.received();
  return new Set(requests.slice(since).map(({ headers }) => headers['x-dashboard-merchant-id']));
}

/** What counts as done in the sheet that lists the merchants. */
async function readSheetEvents(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events
    .filter(({ screen }) => screen === 'Switch Merchant Bottom Sheet')
    .map(({ objectName, actionName }) => `${objectName} ${actionName}`);
}

test('whoever works for two merchants turns from one to the other and back', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await expect(header(page)).toContainText(TEA_HOUSE);
  await press(page, 'Settings');
  await switchTo(page, SHOP);
  // Polled, since events may arrive after the screen has changed. The order counts: the first two
  // belong to the opening, the last to the choice.
  await expect
    .poll(() => readSheetEvents(sandbox))
    .toEqual(['Bottom Sheet Viewed', 'Choose Account Fetched', 'Account Selected']);
  // Counted after the new id is shown and before the sheet of settings closes, so that everything
  // Home then asks for falls into the checked part.
  const requestsBefore = (await sandbox.received()).requests.length;
  await press(page, 'Close');
  await expect(header(page)).toContainText(SHOP);
  await expect(page.getByText('lotus', { exact: false }).first()).toBeVisible();
  await catchUp(page);
  expect(await readMerchants(sandbox, requestsBefore)).not.toContain(MERCHANT_IDS[TEA_HOUSE]);

  await press(page, 'Settings');
  await switchTo(page, TEA_HOUSE);
  await page.goBack();
  await expect(header(page)).toContainText(TEA_HOUSE);
  // A reload drops what was held in memory, so the header shows that the choice itself was stored.
  await page.reload();
  await expect(header(page)).toContainText(TEA_HOUSE);
});

test('the role on the new merchant holds at once', async ({ page, sandbox }) => {
  await sandbox.remoteConfig({ feature_enable_settings_v2: true });
  await signIn(page, demoSignIns.ownerOfTwo);
  await press(page, 'Settings');
  const edit = page.getByRole('button', { name: 'Edit' });
  await expect(edit).toBeVisible();
  // Nothing is reopened between the checks: the same Settings screen has to go from the owner's
  // view to the admin's.
  await switchTo(page, SHOP);
  await expect(page.getByText('Admin', { exact: true })).toBeVisible();
  await expect(edit).toBeHidden();
});

test('a merchant whose record doesn’t load can be left', async ({ page, sandbox }) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await expect(header(page)).toContainText(TEA_HOUSE);
  // Set only after Home has shown, so that signing in isn't hit. The goto below loads the app
  // anew, and 50 failures leave room for both merchants' queries and for repeats.
  await sandbox.fail('merchantById', { kind: 'graphql', times: 50 });
  await page.goto('/app/settings');
  await choose(page, SHOP);
  // The sheet's checked option comes from the stored id and needs no record, so opening it again
  // shows whether the choice was kept.
  await press(page, 'Choose Account');
  await expect(page.getByRole('radio', { name: SHOP })).toBeChecked();
});

test('a device that can’t store the choice stays with the merchant', async ({ page }) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await press(page, 'Settings');
  await press(page, 'Choose Account');
  // Done once the sheet is open, so that signing in and opening Settings still get their random
  // numbers.
  await page.evaluate(() => {
    // Without it nothing can be sealed.
    crypto.getRandomValues = () => {
      throw new Error('No random numbers');
    };
  });
  await page.getByRole('radio', { name: SHOP }).click();
  await expect(page.getByText(/^Sorry, something went wrong while switching/)).toBeVisible();
  await expect(page.getByRole('main').getByText(MERCHANT_IDS[TEA_HOUSE])).toBeVisible();
  await press(page, 'Close');
  await expect(header(page)).toContainText(TEA_HOUSE);
});

test('late answers about the former merchant never show for the new one', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await press(page, 'Settings');
  // Held before the first switch, so that answers asked for during the two switches come only when
  // the tea house is current again.
  const lateAnswers = [
    await sandbox.hold('settlementCycle'),
    await sandbox.hold('paymentsWidgets'),
  ];
  await switchTo(page, SHOP);
  await switchTo(page, TEA_HOUSE);
  await press(page, 'Close');
  for (const answer of lateAnswers) await answer.release();
  await expect(header(page)).toContainText(TEA_HOUSE);
  await catchUp(page);
  // Checked again after the released answers have had time to arrive, as one of them could
  // overwrite a header that was right at first.
  await expect(header(page)).toContainText(TEA_HOUSE);
  await expect(page.getByText('lotusandloom')).toHaveCount(0);
});

test('a form for the former merchant is gone, and Back leaves one screen at a time', async ({
  page,
}) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await expect(homeTab(page)).toBeVisible();
  // A page of the same context shares its storage, so this tab learns of the switch made in the
  // other.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/app/paymentlinks/new');
  await otherTab.getByLabel('Payment Link for?').fill('For the former merchant');

  await page.bringToFront();
  await press(page, 'Settings');
  // Listens before the switch, because the reload could otherwise be over before anyone waits for
  // it.
  const restart = otherTab.waitForEvent('load');
  await switchTo(page, SHOP);
  await restart;
  await expect(otherTab.getByText('For the former merchant')).toHaveCount(0);
  await otherTab.close();

  await press(page, 'Kestrane assist');
  await expect(page.getByText('Get familiar')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
});

test('a refund for the former merchant is told about only on the way back', async ({
  page,
  sandbox,
}) => {
  // Has to come before the app loads, so that its timers follow the clock that runFor moves on
  // below.
  await page.clock.install();
  await signIn(page, demoSignIns.ownerOfTwo);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByText('₹180.00', { exact: true }).first().click();
  const answer = await sandbox.hold('paymentRefund');
  for (const name of ['Issue Refund', 'Issue Full Refund', 'Yes, Issue Refund', 'Close']) {
    await press(page, name);
  }
  await page.goBack();
  await homeTab(page).click();
  await press(page, 'Settings');
  await switchTo(page, SHOP);

  const notice = page.getByText(/^Refund of/);
  await answer.release();
  // The answer arrives while the shop is current. Without these two steps the notice would count
  // as hidden merely because it had no time to appear.
  await catchUp(page);
  await page.clock.runFor(500);
  await expect(notice).toBeHidden();
  await switchTo(page, TEA_HOUSE);
  await expect(notice).toHaveText('Refund of ₹180.00: done');
});

test('a payment link that isn’t sent yet is never made for the other merchant', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await page.goto('/app/paymentlinks/new');
  await page.getByLabel('Amount').fill('85');
  await press(page, 'Create');
  // The app first looks at the links that are there.
  const links = await sandbox.hold('paymentLinks');
  // Creation now waits for the held list of links, so the merchant changes before the link itself
  // has been asked for.
  await press(page, 'Create Payment Link');
  await page.keyboard.press('Escape');
  for (const name of ['Close', 'Leave', 'Settings']) await press(page, name);
  await switchTo(page, SHOP);
  await links.release();
  await catchUp(page);
  const { requests } = await sandbox.received();
  expect(requests.map(({ field }) => field)).not.toContain('paymentLinkCreate');
  await switchTo(page, TEA_HOUSE);
  await expect(page.getByText('Payment link of ₹85.00: not done')).toBeVisible();
});

test('a switch without a connection is whole once that is back', async ({ page, context }) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await press(page, 'Settings');
  // Opened while there is still a connection, so that the list of merchants is already there.
  await press(page, 'Choose Account');
  await context.setOffline(true);
  await page.getByRole('radio', { name: SHOP }).click();
  await expect(page.getByText('You seem to be offline')).toBeVisible();
  await expect(page.getByText(TEA_HOUSE)).toBeHidden();
  await context.setOffline(false);
  await expect(page.getByRole('main').getByText(MERCHANT_IDS[SHOP])).toBeVisible();
  await press(page, 'Close');
  await expect(header(page)).toContainText(SHOP);
  await expect(page.getByText('₹1,250.00')).toBeVisible();
});
