/*
 * Drives Home's pop-ups in a browser against a sandbox server: their order, when an offer counts
 * as shown, who is offered the coupon, and the paths to the gateway and the API keys. Tests sign
 * in as demo users, and several hold or rewrite a server answer to control when it arrives and
 * what it says.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../tests/catchUp';
import { homeTab } from '../../../../tests/loginSteps';
import { awaitPopUps } from '../../../../tests/popUps';
import { leaveOnDevice } from '../../../../tests/sandboxSession';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

/**
 * Without `exact`, Playwright matches part of a name, and 'Okay' would also find 'Okay!'.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

const popUp = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name });

/**
 * Counts what has been received so far. Callers poll it, as an event can arrive after its dialog
 * is seen.
 */
const countViews = async (sandbox: Sandbox, object: string) =>
  (await sandbox.received()).events.filter(
    ({ objectName, actionName, screen }) =>
      objectName === object && actionName === 'Viewed' && screen === 'Home',
  ).length;

// Comes before the app loads, so that the app's timers run on Playwright's clock.
test.beforeEach(({ page }) => page.clock.install());

test('pop-ups come one after the other, and none comes back once it is answered', async ({
  page,
  sandbox,
}) => {
  // With a cap of 1 the coupon is offered at a stored count of 0, and no more once 1 is stored.
  await sandbox.remoteConfig({
    feature_enable_m2m_referral: true,
    coupon_code_popup_max_times_to_show: 1,
  });
  await leaveOnDevice(page.context(), { PUSH_NOTIFICATION_MODAL_SHOWN: null });
  // Held back so that the notifications dialog opens first and the offers have to queue behind it.
  const offers = await sandbox.hold('merchantConfig');
  await signIn(page, demoSignIns.offered);

  await expect(popUp(page, /live business updates/)).toBeVisible();
  await offers.release();
  await awaitPopUps(page);
  // The coupon and the referral have arrived by now, but wait while the first dialog is open.
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await press(page, 'Later');
  await expect(popUp(page, /No Charges on/)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await press(page, 'Not Now');
  await expect(popUp(page, /Paper Lanterns has started using Kestrane/)).toBeVisible();
  await expect(page.getByText(/next ₹1,00,000 in collections/)).toBeVisible();
  await press(page, 'Okay!');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // Leaves Home and returns with the offers fetched anew, so that anything the server still held
  // due would show. The hold is placed before the return, or the request could slip past it.
  const openHomeAgain = async () => {
    await page.getByRole('tab', { name: 'Transactions' }).click();
    const nextOffers = await sandbox.hold('merchantConfig');
    await homeTab(page).click();
    await nextOffers.release();
    await awaitPopUps(page);
  };
  // A customer's first payment turns the offer into credits.
  await page.request.post(`${sandbox.url}/tirrel.me/@copperkettle`, { form: { amount: '50' } });
  await openHomeAgain();
  await expect(popUp(page, /You have received free credits/)).toBeVisible();
  await press(page, 'Okay');
  await openHomeAgain();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The coupon and the credits make two. NotificationsModal logs no view, and the referral has an
  // event name of its own.
  await expect.poll(() => countViews(sandbox, 'Pop Up')).toBe(2);
  await expect.poll(() => countViews(sandbox, 'Referral Success Modal')).toBe(1);
});

test('an offer that arrives late waits for Home, and counts only once it is seen', async ({
  page,
  sandbox,
}) => {
  // Lists the configuration sent with each update, so an empty list means that no offer has been
  // counted.
  const readCounts = async () =>
    (await sandbox.received()).requests
      .filter(({ field }) => field === 'merchantConfigurationUpdate')
      .map(({ variables }) => variables?.onboardingConfiguration);

  const offer = await sandbox.hold('merchantConfig');
  await signIn(page, demoSignIns.offered);
  // Settings is opened before the offer is released, so the offer arrives while Home is out of
  // sight.
  await press(page, 'Settings');
  await expect(page.getByText('Sign out')).toBeVisible();
  await offer.release();
  await awaitPopUps(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // A count sent at this point would use up an offer that nobody has seen.
  expect(await readCounts()).toEqual([]);

  await press(page, 'Close');
  await expect(popUp(page, /No Charges on ₹200000/)).toBeVisible();
  // A stored count of 0, or none, gives 1 for the first offer.
  await expect.poll(readCounts).toEqual([{ namespace: 'ONBOARDING', couponPopupCount: 1 }]);
  await press(page, 'Accept Payments');
  await expect(page.getByRole('heading', { name: 'Payment Links', exact: true })).toBeVisible();
});

test('a coupon names the company’s present amount, though that arrives after it', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ coupon_code_popup_amount_rupees: 100_000 });
  // Lets the configuration through only after the earlier amount is on the screen, which shows
  // that an open dialog takes up the new one.
  await page.route('**/remote-config', async (route) => {
    await expect(popUp(page, /No Charges on ₹200000/)).toBeVisible();
    await route.fallback();
  });
  await signIn(page, demoSignIns.offered);
  await expect(popUp(page, /No Charges on ₹100000/)).toBeVisible();
});

// Both users get a record in which the coupon is due. What differs is the 'paymentLink.create'
// gate, which HomeScreenModals asks before it offers the coupon.
for (const [who, offers] of [
  ['finance', 0],
  ['manager', 1],
] as const) {
  test(`a coupon for asking for a payment is offered ${offers} times to: ${who}`, async ({
    page,
  }) => {
    let isAnswered = false;
    await page.route('**/graphql', async (route) => {
      // The queries share one address, so the text of the request picks out the one to alter.
      if (!route.request().postData()?.includes('merchantConfig(')) return route.fallback();
      const response = await route.fetch();
      const json = await response.json();
      json.data.merchantConfig.configData.isMtuCouponAvailable = true;
      await route.fulfill({ response, json });
      // Set once the altered answer is sent. Otherwise the check for no dialog could pass just
      // because the offer was still on its way.
      isAnswered = true;
    });
    await signIn(page, demoSignIns[who]);
    await expect.poll(() => isAnswered).toBe(true);
    await awaitPopUps(page);
    await expect(popUp(page, /No Charges on/)).toHaveCount(offers);
  });
}

test('a merchant with a website and no key is led to the gateway, once', async ({
  page,
  sandbox,
}) => {
  // IntegrationModal stores 'true' under this key when it opens, and wouldn't open again with that
  // in place.
  await leaveOnDevice(page.context(), { PAYMENT_GATEWAY_INTEGRATION_MODAL_SHOWN: null });
  await signIn(page, demoSignIns.justActivated);
  await press(page, 'Settings');
  await press(page, 'Kestrane assist');
  await press(page, 'Generate API key');
  await page.getByLabel('Enter website link').fill('lanterns.example');
  await press(page, 'Add Online Store');
  await press(page, 'Got It');
  await page.goto('/');

  await expect(popUp(page, /Integrate Payment Gateway/)).toBeVisible();
  await press(page, 'Know More');
  await expect(page.getByText('Get familiar')).toBeVisible();
  await press(page, 'Back');
  await expect(homeTab(page)).toBeVisible();
  // There is still no key at this point; the stored mark is what keeps the dialog from coming
  // back.
  await awaitPopUps(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect.poll(() => countViews(sandbox, 'Pop Up')).toBe(1);
});

test('a link to the API keys is followed once', async ({ page }) => {
  await signIn(page);
  await expect(homeTab(page)).toBeVisible();
  await page.goto('/app/keys');
  await expect(page.getByText('New API')).toBeVisible();
  await press(page, 'Back');
  await page.getByRole('tab', { name: 'Transactions' }).click();
  // Listens before the click, since an answer that came sooner would be missed.
  const answer = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('apiKeys')),
  );
  await homeTab(page).click();
  await answer;
  // The app must have acted on the answer before the last check, or a second jump to the keys
  // would go unnoticed.
  await catchUp(page);
  await expect(homeTab(page)).toBeVisible();
});
