/*
 * Drives the share sheet in a browser, opened from a kit page, against a sandbox that records
 * requests and can fail them or hold their answers back. Most tests go through openSheet, act on
 * the amount and the share button by their visible labels, and then check the screen, the recorded
 * requests or both. The locators are functions of the page, so they can be looked up anew at any
 * step. The test on loading opens the sheet by hand, because it has to break the loading first.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../../tests/catchUp';
import { homeTab } from '../../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../../tests/screenTest';

const amountField = (page: Page) => page.getByLabel('Amount (optional)');
const shareNow = (page: Page) => page.getByRole('button', { name: 'Share Now' });
const panel = (page: Page) => page.getByRole('dialog', { name: 'Share', exact: true });

/**
 * Waits for the home tab before leaving for the kit page, so that signing in has finished by then.
 * The button named by `which` decides with what handle the sheet opens, and `person` decides which
 * merchant's limit applies. The heading shows up once the lazily loaded sheet has arrived.
 */
async function openSheet(
  page: Page,
  which = 'A handle',
  person: Parameters<typeof signIn>[1] = demoSignIns.owner,
) {
  await signIn(page, person);
  await expect(homeTab(page)).toBeVisible();
  await page.goto('/kit/PaymentHandles');
  await page.getByRole('button', { name: which }).click();
  await expect(page.getByRole('heading', { name: 'Share your Tirrel link' })).toBeVisible();
}

test('the link asks for the amount that was typed', async ({ page, sandbox }) => {
  await openSheet(page);
  // Typed key by key, so that typeAmount sees the half-written amounts too; fill, used further
  // down, puts the whole text in at once, as pasting does.
  await amountField(page).pressSequentially('19.99');
  await shareNow(page).click();
  await expect(panel(page)).toContainText(
    /^Payment of ₹19\.99 requested by Lotus & Loom\..*@lotusandloom\?amount=\S+/,
  );
  const { requests } = await sandbox.received();
  // Takes the latest such request. 19.99 rupees leave as 1999, in the currency's smallest unit.
  expect(
    requests.findLast(({ field }) => field === 'merchantPaymentHandleEncryptedAmount'),
  ).toMatchObject({ variables: { amount: { value: 1999, currency: { code: 'INR' } } } });

  // Cancelling the share sheet doesn't count as sharing.
  await panel(page).getByRole('button', { name: 'Cancel' }).click();
  // A cancelled share never reaches onClose, so the form stays mounted and keeps its amount for
  // the second attempt.
  await expect(amountField(page)).toHaveValue('19.99');
  await expect(page.getByText('Times shared: 0')).toBeAttached();

  await shareNow(page).click();
  await panel(page).getByRole('button', { name: 'Done' }).click();
  await expect(shareNow(page)).toBeHidden();
  await expect(page.getByText('Times shared: 1')).toBeVisible();
});

test('a merchant without a limit may ask for any amount, also a copied one', async ({ page }) => {
  await openSheet(page);
  await amountField(page).fill('₹ 12,34,567.89');
  // The sign, the space and the grouping commas are gone, which leaves text that Number can read.
  await expect(amountField(page)).toHaveValue('1234567.89');
  await expect(shareNow(page)).toBeEnabled();
});

test('less than a rupee asks for no amount', async ({ page, sandbox }) => {
  await openSheet(page);
  await amountField(page).pressSequentially('0.5');
  await shareNow(page).click();
  await expect(panel(page).getByRole('link')).toHaveText(/@lotusandloom$/);
  await page.keyboard.press('Escape');
  await expect(panel(page)).toBeHidden();
  // Pressing the button takes the focus from the field, and the blur turns 0.5 into an empty
  // amount, because it is below 1.
  await expect(amountField(page)).toHaveValue('');
  const { requests } = await sandbox.received();
  expect(requests.map(({ field }) => field)).not.toContain('merchantPaymentHandleEncryptedAmount');
});

test('nobody is asked for more than the merchant may take', async ({ page }) => {
  await openSheet(page, 'A handle', demoSignIns.justActivated);
  // The limit itself is still allowed, as the comparison is strict: 15000 passes and 15000.01
  // doesn't.
  await amountField(page).fill('15000');
  await expect(shareNow(page)).toBeEnabled();
  await amountField(page).fill('15000.01');
  await expect(page.getByText('Enter an amount less than 15000')).toBeVisible();
  await expect(shareNow(page)).toBeDisabled();
  // An empty field counts as 0, so it lifts the error and the share goes out without an amount.
  await amountField(page).fill('');
  await expect(shareNow(page)).toBeEnabled();
});

test('a sheet that was closed meanwhile shares nothing', async ({ page, sandbox }) => {
  await openSheet(page);
  await sandbox.fail('merchantPaymentHandleEncryptedAmount', { kind: 'network' });
  await amountField(page).fill('500');
  await shareNow(page).click();
  await expect(page.getByText('Something went wrong, Try again')).toBeVisible();

  // Holding the answer leaves time to close the sheet while the request is under way.
  const answer = await sandbox.hold('merchantPaymentHandleEncryptedAmount');
  await shareNow(page).click();
  await expect(page.getByRole('button', { name: 'Sharing...' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await answer.release();
  await catchUp(page);
  // Opens the sheet again after the late answer: it must neither bring up the panel nor leave the
  // new sheet's button busy.
  await page.getByRole('button', { name: 'A handle' }).click();
  await expect(shareNow(page)).toBeEnabled();
  await expect(panel(page)).toBeHidden();
});

test('a sheet that can’t be loaded says so, and is asked for again', async ({ page }) => {
  await signIn(page);
  await expect(homeTab(page)).toBeVisible();
  await page.goto('/kit/PaymentHandles');
  const opener = page.getByRole('button', { name: 'A handle' });
  await expect(opener).toBeVisible();
  // Aborts the requests for the sheet's own module, so its dynamic import fails. This is set up
  // once the opener shows, when the page itself has loaded.
  await page.route(/PaymentHandleShareBottomSheet/, (route) => route.abort());
  await opener.click();
  await expect(page.getByText('Something went wrong, Try again')).toBeVisible();
  await page.unrouteAll();
  // The failed import must not be remembered: with the route gone, the same button has to load the
  // sheet.
  await opener.click();
  await expect(shareNow(page)).toBeVisible();
});

test('without a handle there is nothing to share', async ({ page }) => {
  await openSheet(page, 'No handle yet');
  await expect(shareNow(page)).toBeDisabled();
});
