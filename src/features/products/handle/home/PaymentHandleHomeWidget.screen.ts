/*
 * Follows the handle on Home from its introduction to sharing, and through the cases where the
 * server fails, is slow or knows another name. Each test sets up the sandbox before the step it
 * affects, mostly before signing in, then checks the page and in some cases the events or requests
 * that the sandbox received. The last group covers users who get no handle on Home.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../../tests/catchUp';
import { leaveOnDevice } from '../../../../../tests/sandboxSession';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../../tests/screenTest';

/**
 * Matched by the end of the id, so it doesn't matter what stands before it.
 */
const handle = (page: Page) => page.getByTestId(/ph-text-input-home$/);
const introduction = (page: Page) => page.getByRole('heading', { name: 'Introducing Tirrel' });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

// Runs before each test's own steps, so the flag is on by the time of signing in.
test.beforeEach(({ sandbox }) => sandbox.remoteConfig({ feature_enable_payment_handle_v1: true }));

/**
 * Yields strings such as "PH Share Shared" in the order received. Events without an objectName
 * drop out at the filter.
 */
const readHandleEvents = async (sandbox: Sandbox) =>
  (await sandbox.received()).events
    .filter(({ objectName }) => objectName?.startsWith('PH'))
    .map(({ objectName, actionName }) => `${objectName} ${actionName}`);

test('a new handle is introduced once, and then shared', async ({ page, context, sandbox }) => {
  await leaveOnDevice(context, { PAYMENT_HANDLE_ONBOARDING_INITITATED: null });
  // Holds the reply back until release, so the introduction is checked while the config is still
  // pending and no handle is shown.
  const offer = await sandbox.hold('merchantConfig');
  await signIn(page, demoSignIns.offered);
  await expect(introduction(page)).toBeVisible();
  await expect(handle(page)).toBeHidden();
  await offer.release();
  // Long enough for the offer to open, if it didn't wait for the sheet.
  await page.route(/PaymentHandleShareBottomSheet/, async (route) => {
    // Delays the sheet's module by 800 ms; fallback then lets the request go on as usual.
    await page.waitForTimeout(800);
    await route.fallback();
  });
  await press(page, 'Try it out');
  await expect(handle(page)).toHaveText('copperkettle');

  await expect(page.getByRole('heading', { name: 'Share your Tirrel link' })).toBeVisible();
  await expect(page.getByText(/^No Charges on/)).toBeHidden();
  await press(page, 'Share Now');
  await press(page, 'Done');
  await expect(page.getByText('Your Tirrel link was shared')).toBeVisible();
  await press(page, 'Not Now');
  // toEqual demands this exact list in this order, so an event sent twice would fail the test too.
  await expect
    .poll(() => readHandleEvents(sandbox))
    .toEqual([
      'PH Creation Result',
      'PH FTUX Displayed',
      'PH FTUX OK Clicked',
      'PH Next CTA Clicked',
      'PH Displayed',
      'PH Share Shared',
    ]);

  // A reload drops the page's state but keeps what is stored on the device, so this shows that the
  // introduction isn't repeated.
  await page.reload();
  await expect(handle(page)).toHaveText('copperkettle');
  await expect(introduction(page)).toBeHidden();
});

test('a shared link leads to a page that asks for the amount', async ({ page, context }) => {
  await signIn(page);
  await press(page, 'Share');
  await page.getByLabel('Amount (optional)').fill('1250.50');
  await press(page, 'Share Now');
  // The wait begins before the click, since the new page could otherwise open before anyone
  // listens. The promise is awaited after the click.
  const shopPage = context.waitForEvent('page');
  await page.getByRole('dialog', { name: 'Share', exact: true }).getByRole('link').click();
  await expect((await shopPage).getByText(/₹1,250\.50/).first()).toBeVisible();
});

test('a link is shared by the name that the server has for it now, and never without that', async ({
  page,
  sandbox,
}) => {
  const panel = page.getByRole('dialog', { name: 'Share', exact: true });
  await signIn(page);
  // The handle is on show before the failures are set up, so a name is known on the page and still
  // must not be shared.
  await expect(handle(page)).toHaveText('lotusandloom');
  // For the look when the sheet opens, and for that of the press.
  await sandbox.fail('merchantPaymentHandle', { kind: 'graphql', times: 2 });
  await press(page, 'Share');
  await press(page, 'Share Now');
  await expect(page.getByText('Something went wrong, Try again')).toBeVisible();
  await expect(panel).toBeHidden();

  // Renamed on another device.
  const changes = { 'data.merchantPaymentHandle.paymentHandle.paymentHandleSlug': '@lotus' };
  // The first call changes the name in the reply and the second holds that reply back, so the
  // state in between can be looked at.
  await sandbox.fail('merchantPaymentHandle', { kind: 'altered', changes });
  const name = await sandbox.hold('merchantPaymentHandle');
  await press(page, 'Share Now');
  await expect(page.getByRole('button', { name: 'Sharing...' })).toBeVisible();
  await catchUp(page);
  // A panel opening now would carry the old name, as the new one hasn't arrived.
  await expect(panel).toBeHidden();
  await name.release();
  // With the m flag, $ also matches at the end of a line, so the link needn't be the last text in
  // the panel.
  await expect(panel).toContainText(/@lotus$/m);
  // Home takes over the new name as well, without the "@" of the server's reply.
  await expect(handle(page)).toHaveText('lotus');
});

test('the shortcut behind the app’s icon shares the link, once', async ({ page, sandbox }) => {
  // Set before signing in, so the shortcut is already there when the app starts.
  await sandbox.device('quickAction', 'sharePaymentHandle');
  await signIn(page);
  const shareNow = page.getByRole('button', { name: 'Share Now' });
  await expect(shareNow).toBeEnabled();
  await press(page, 'Close');
  // Once closed, the sheet has to stay so; the same shortcut must not open it again.
  await expect(shareNow).toBeHidden();
  await expect(handle(page)).toHaveText('lotusandloom');
});

test('the link is that of the merchant on show', async ({ page }) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await expect(handle(page)).toHaveText('mohansteahouse');
  // A tab of the same context shares its storage with the first, which is how the switch can reach
  // a page that nobody touches.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/kit/ChangeStatus');
  await otherTab.getByRole('button', { name: 'Switch merchant' }).click();
  // The first page isn't reloaded, so it has to notice the switch by itself.
  await expect(handle(page)).toHaveText('lotusandloom');

  await press(page, 'Share');
  // The panel has its own button where the second click goes.
  await page.getByRole('button', { name: 'Share Now' }).dblclick({ position: { x: 300, y: 20 } });
  await expect(page.getByRole('dialog', { name: 'Share', exact: true })).toContainText(
    /^Payment request from Lotus & Loom .*@lotusandloom/s,
  );
});

test('a handle is found although the server’s choice of cards is missing', async ({
  page,
  sandbox,
}) => {
  // Failing nine times covers repeated requests too, so that a retry doesn't bring the cards after
  // all.
  await sandbox.fail('paymentsWidgets', { kind: 'graphql', times: 9 });
  // The event says how far the merchant has come even before the merchant's record is there.
  await sandbox.hold('merchantById');
  await signIn(page);
  await expect(handle(page)).toHaveText('lotusandloom');
  // Other events and further properties are allowed; one PH Fetch with these two values is enough.
  await expect
    .poll(async () => (await sandbox.received()).events)
    .toContainEqual(
      expect.objectContaining({
        objectName: 'PH Fetch',
        properties: expect.objectContaining({ activationStatus: 'ACTIVATED', result: 'success' }),
      }),
    );
});

// With as const the names stay literal types, which lets them index demoSignIns.
for (const who of ['support', 'finance', 'newOwner', 'malaysianOwner'] as const) {
  test(`Home shows no handle to: ${who}`, async ({ page, sandbox }) => {
    await signIn(page, demoSignIns[who]);
    await expect(page.getByTestId(/home-scroll-view$/)).toBeVisible();
    // toBeHidden passes at once on a page that is still loading, so the test waits for Home and
    // lets it catch up first.
    await catchUp(page);
    await expect(handle(page)).toBeHidden();
    const { requests } = await sandbox.received();
    // The screen alone wouldn't reveal a handle made on the server unseen, so the requests are
    // checked as well.
    expect(requests.map(({ field }) => field)).not.toContain('merchantPaymentHandleCreate');
  });
}
