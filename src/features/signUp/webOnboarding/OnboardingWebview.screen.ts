/*
 * Drives the sign-up and activation pages in a browser, where the site runs in an iframe and the
 * app around it. The helpers open the sign-up, fill it in and press the site's buttons; the tests
 * vary what happens around these steps, such as a server that doesn't answer or a site that fails
 * to load. Routes, held answers and failures have to be in place before the step that sets off the
 * request. What the app has reported is read back from `sandbox.received()`.
 */
import type { Page, Route } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { catchUp } from '../../../../tests/catchUp';
import { homeTab } from '../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const PHONE = '9000000077';

/**
 * The locator is resolved anew at each use, so a test may create it before the iframe exists and
 * keep it when the page is mounted again.
 */
const getSite = (page: Page) => page.frameLocator('iframe');

/**
 * Without `exact`, Playwright would also accept longer names that contain this one, and other
 * capitals.
 */
const press = (page: Page, name: string) =>
  getSite(page).getByRole('button', { name, exact: true }).click();

async function openSignup(page: Page) {
  await page.goto('/');
  await page.getByRole('link', { name: 'Sign Up' }).click();
  await expect(getSite(page).getByRole('heading')).toHaveText('Sign up');
}

/**
 * The code is asked for only after the button that sends it has been pressed. The helper ends on
 * the welcome page, and each test chooses for itself how to leave it.
 */
async function signUp(page: Page, readCode: (phone: string) => Promise<string>) {
  const site = getSite(page);
  await site.getByLabel('Mobile number').fill(PHONE);
  await press(page, 'Send a code');
  await site.getByLabel('Your name').fill('Nila');
  await site.getByLabel('Code').fill(await readCode(PHONE));
  await press(page, 'Sign up');
  await expect(site.getByRole('heading')).toHaveText('Welcome');
}

/** Keys that are pressed inside the page stay there. */
async function pressBack(page: Page) {
  await page.locator('iframe').blur();
  await page.keyboard.press('Escape');
}

/** As the card on Home opens it for somebody who activates an account there. */
async function openActivation(page: Page) {
  await page.getByTestId(testId('activation-card')).click();
  await expect(getSite(page).getByRole('heading')).toHaveText('Your business');
}

test('who signs up on the web page comes to Home, and Back leads nowhere else', async ({
  page,
  sandbox,
}) => {
  await openSignup(page);
  await signUp(page, sandbox.lastCode);
  await press(page, 'Later');
  await expect(homeTab(page)).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);

  await openActivation(page);
  // This is the browser's own Back, unlike the Escape that follows on Home. Both have to end at
  // Home, and so does the reload between them.
  await page.goBack();
  await expect(homeTab(page)).toBeVisible();
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(homeTab(page)).toBeVisible();
  await catchUp(page);
  expect((await sandbox.received()).errors).toEqual([]);
});

for (const [end, isAnswered] of [
  ['comes to Home once the server has answered', true],
  ['comes to the login if it doesn’t answer', false],
] as const) {
  test(`who closes the page right after signing up ${end}`, async ({ page, sandbox }) => {
    // Installed before the app loads, so that its timers use this clock and ten seconds can pass
    // at once.
    await page.clock.install();
    await openSignup(page);
    // Held before the sign-up, so the spinner after "Later" shows that closing waits for this
    // answer.
    const answer = await sandbox.hold('userById');
    await signUp(page, sandbox.lastCode);
    await press(page, 'Later');
    await expect(page.getByLabel('Loading')).toBeVisible();
    // The second case never releases the answer and only lets the time run out, which has to lead
    // to the login.
    if (isAnswered) await answer.release();
    else await page.clock.runFor(10_000);
    await expect(
      isAnswered ? homeTab(page) : page.getByLabel('Mobile number or email ID'),
    ).toBeVisible();
  });
}

test('who signs up and sends their papers at once is shown their payment handle', async ({
  page,
  sandbox,
}) => {
  const site = getSite(page);
  await openSignup(page);
  await signUp(page, sandbox.lastCode);
  await press(page, 'Activate my account');
  await site.getByLabel('Name on your customers’ bills').fill('Nila’s Notes');
  await site.getByLabel('Type').selectOption('Proprietorship');
  await site.getByLabel('Line of business').selectOption('Books');
  await site.getByLabel('Your PAN').fill('ABCPN1234N');
  await press(page, 'Get payments');
  await press(page, 'Send my papers');
  await press(page, 'Back to the app');
  // `chooseExit` puts a handle before a new user, so this sign-up ends here and not at Home.
  await expect(page.getByText('@nilasnotes')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('who chose another country for the login signs up in India all the same', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: /India/ }).click();
  await page.getByText('Malaysia').click();
  await page.getByRole('link', { name: 'Sign Up' }).click();
  await signUp(page, sandbox.lastCode);
  await press(page, 'Later');
  // The amount in rupees shows that the choice of Malaysia hasn't carried over to the new account.
  await expect(page.getByText('₹0.00')).toBeVisible();
});

// Each row says how the request for the page is answered and how long the clock has to move. The
// empty handler leaves the request hanging, so only the app's own limit of 30 seconds can end the
// loading.
for (const [failure, answer, waitMs] of [
  ['can’t be reached', (route: Route) => route.abort(), 0],
  ['has broken down', (route: Route) => route.fulfill({ status: 503, body: 'Out of order' }), 0],
  ['never answers', () => {}, 30_000],
] as const) {
  test(`a site that ${failure} is tried again, or left`, async ({ page }) => {
    // A clock of the test's own would hide from the app how the page was answered.
    if (waitMs) await page.clock.install();
    await page.goto('/');
    await page.route('**/l1/signup?*', answer);
    const fail = async () => {
      await page.getByRole('link', { name: 'Sign Up' }).click();
      if (waitMs) {
        // An attached iframe proves that the screen is mounted and its timer is running. If the
        // clock jumped earlier, the limit might not have started yet.
        await expect(page.locator('iframe')).toBeAttached();
        await page.clock.fastForward(waitMs);
      }
      await expect(page.getByText('Something Went Wrong')).toBeVisible();
    };
    // The first failure is left by Back and the second by Retry, once the route is gone and the
    // site can answer.
    await fail();
    await page.getByRole('button', { name: 'Back' }).click();
    await fail();
    await page.unroute('**/l1/signup?*');
    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(getSite(page).getByRole('heading')).toHaveText('Sign up');
  });
}

test('who tries a broken site again in vain can leave by Back', async ({ page }) => {
  await page.goto('/');
  await page.route('**/l1/signup?*', (route) => route.fulfill({ status: 503 }));
  await page.getByRole('link', { name: 'Sign Up' }).click();
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  // Playwright asks the newest matching route first, so from here on the request hangs instead of
  // failing. The retry stays in its loading state, in which the site can't handle Back and the app
  // has to leave by itself.
  await page.route('**/l1/signup?*', () => {});
  await retry.click();
  await expect(page.locator('iframe')).toBeAttached();
  await pressBack(page);
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
});

test.describe('on a new phone', () => {
  // The app then starts with the tour, whose "Sign Up" is a button. `openSignup` looks for a link
  // and wouldn't find it.
  test.use({ isFirstLaunch: true });

  test('nothing stands between a new merchant and their activation', async ({ page, sandbox }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Sign Up' }).click();
    await signUp(page, sandbox.lastCode);
    await press(page, 'Later');
    await expect(page.getByText('₹0.00')).toBeVisible();
    await openActivation(page);
  });
});

test('a sign-up that the app can’t take over leaves nobody behind', async ({ page, sandbox }) => {
  await openSignup(page);
  // Set once the page is open, so that it is the app's own request after the sign-up that fails.
  await sandbox.fail('userAuthentication', { kind: 'network' });
  await signUp(page, sandbox.lastCode);
  await expect
    .poll(async () => (await sandbox.received()).errors.map(({ tags }) => tags.origin))
    .toContain('handleUserSignup');
  await press(page, 'Later');
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
  // These two keys make up the stored identity, and neither may outlast the failed sign-up. Other
  // keys may remain.
  const keys = await page.evaluate(() => Object.keys(localStorage).join());
  expect(keys).not.toMatch(/app-storage\/(USER_|MERCHANT_)ID/);
});

test('a sign-out that hasn’t reached the server doesn’t end the session of who signs up next', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.owner);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  // Only the sign-out is cut off. `fallback` passes the other requests on, so the sign-up that
  // follows still works.
  await page.route('**/graphql', (route) =>
    route.request().postData()?.includes('userLogout') ? route.abort() : route.fallback(),
  );
  await page.getByRole('button', { name: 'Yes, Continue' }).click();
  await page.getByRole('button', { name: 'Sign Up' }).click();
  await signUp(page, sandbox.lastCode);
  await press(page, 'Later');
  await expect(homeTab(page)).toBeVisible();

  // The server can be reached again from here on. The last reload comes after the app has caught
  // up, and shows that the late sign-out hasn't touched the new session.
  await page.unroute('**/graphql');
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
  await catchUp(page);
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('a foreign page is heard by nobody, and Back leads from it to the site', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.webOwner);
  await openActivation(page);
  const site = getSite(page);
  await site.getByText('Try it out').click();
  await site.getByRole('link', { name: 'A foreign page' }).click();
  await press(page, 'Sign somebody in');
  await press(page, 'Close page');
  await press(page, 'Send nonsense');
  // Away from the site, Back goes through the web view's history instead of sending the page a
  // message.
  await pressBack(page);
  await expect(site.getByRole('heading')).toHaveText('Your business');
  await catchUp(page);
  const { errors, requests } = await sandbox.received();
  // Messages from the foreign page are dropped without a report. Nonsense from the site itself
  // does count as an error, as the end of this test shows.
  expect(errors).toEqual([]);
  expect(JSON.stringify(requests)).not.toContain('stranger');

  await site.getByText('Try it out').click();
  await site.getByRole('link', { name: 'The website' }).click();
  // The website opens in a web view above this screen, so the activation page is still there after
  // closing it.
  await expect(page.getByTestId(testId('webview-header'))).toBeVisible();
  await page.getByTestId(testId('close-button')).click();
  await expect(site.getByRole('heading')).toHaveText('Your business');
  await press(page, 'Nonsense');
  await press(page, 'EXIT');
  await expect(homeTab(page)).toBeVisible();
  await expect
    .poll(async () => (await sandbox.received()).errors.map(({ tags }) => tags.origin))
    .toEqual(['onMessage']);
});

test('the page gets the phone’s number once, and Back goes through its steps', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ android_phone_number_hint_picker: true });
  // The phone gives the number with its country code, while the page is expected to get it
  // without.
  await sandbox.device('phoneNumberHint', { phoneNumber: `+91${PHONE}` });
  const site = getSite(page);
  await openSignup(page);
  await site.getByLabel('Mobile number').focus();
  await expect(site.getByLabel('Mobile number')).toHaveValue(PHONE);
  await site.getByText('Try it out').click();
  await press(page, 'MOBILE_INPUT_FOCUS');
  // The focus brought the number and the second request an empty one, so the page can't overwrite
  // what the user has typed since.
  await expect(site.getByRole('listitem')).toHaveText([/"9000000077"/, /"phoneNumber":""/]);

  await press(page, 'Send a code');
  await expect(site.getByLabel('Code')).toBeVisible();
  // The first Back is a step within the site, from the code to the number. The second finds no
  // earlier step and leads to the login.
  await pressBack(page);
  await expect(site.getByRole('heading')).toHaveText('Sign up');
  await pressBack(page);
  await expect(page.getByLabel('Mobile number or email ID')).toBeVisible();
});
