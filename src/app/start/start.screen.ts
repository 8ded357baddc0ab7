/*
 * Tests the app's start in a browser against a sandbox server: first launch, stored session,
 * failed and unanswered requests, requests sent ahead, choice of country and forced update. The
 * tests steer the server with `fail`, `hold` and `remoteConfig`, and read what reached it with
 * `received()`. An answer has to be held or failed before the page load or sign-in that should
 * meet it.
 */
import type { Locator, Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { catchUp } from '../../../tests/catchUp';
import { homeTab, logInByPassword } from '../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../tests/screenTest';

const loginField = (page: Page) => page.getByTestId(testId('login-input'));
const retry = (page: Page) => page.getByRole('button', { name: 'Retry' });

test.describe('on a new device', () => {
  test.use({ isFirstLaunch: true });

  test('a merchant signs in, is still signed in after a reload, and signs out', async ({
    page,
    sandbox,
  }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Login' }).click();
    await loginField(page).fill(demoSignIns.owner.email);
    await page.getByTestId(testId('next-button')).click();
    await page.getByTestId(testId('password-input')).fill(demoSignIns.owner.password);
    await page.getByTestId(testId('login-button')).click();
    await expect(homeTab(page)).toBeVisible();

    // The list also holds the requests of the sign-in; cutting it at this length leaves those sent
    // after the reload.
    const earlier = (await sandbox.received()).requests.length;
    // While this answer is held, a check that went step by step would get no further, so the two
    // requests expected below show that they don't wait for it.
    const organisation = await sandbox.hold('organisationInformation');
    await page.reload();
    // What the check of the session asks one after the other is sent at once.
    await expect
      .poll(async () =>
        (await sandbox.received()).requests.slice(earlier).map(({ field }) => field),
      )
      .toEqual(expect.arrayContaining(['userAuthentication', 'userById']));
    await organisation.release();
    await expect(homeTab(page)).toBeVisible();

    const readScreens = async () =>
      (await sandbox.received()).events
        .filter(({ objectName }) => objectName === 'Screen')
        .map(({ screen }) => screen);
    // The second Home comes from the reload, which goes past the walkthrough and the login.
    await expect
      .poll(readScreens)
      .toEqual(['Walkthrough', 'Login Landing', 'Login Email', 'Home', 'Home']);

    await page.getByRole('button', { name: 'GOT IT' }).click();
    await page.getByRole('button', { name: 'Settings' }).click();
    await page.getByRole('button', { name: 'Sign out' }).click();
    await page.getByTestId(testId('handle-logout-button')).click();
    await expect(loginField(page)).toBeVisible();
    // Another reload shows that signing out has ended the stored session too, and hasn't just
    // changed the screen.
    await page.reload();
    await expect(loginField(page)).toBeVisible();
  });
});

test('a session that the server has ended leads to the login, without a complaint', async ({
  page,
  sandbox,
}) => {
  await sandbox.fail('userAuthentication', { kind: 'unauthorised' });
  await signIn(page);
  await expect(loginField(page)).toBeVisible();
  // The server has answered here, so there is nothing to try again, unlike after the network
  // failures below.
  await expect(retry(page)).toBeHidden();
});

// One test for each request of the session check, so that the retry is shown to work whichever of
// them breaks.
for (const field of ['organisationInformation', 'userAuthentication', 'userById']) {
  test(`a start that fails at ${field} goes on from there`, async ({ page, sandbox }) => {
    await sandbox.fail(field, { kind: 'network' });
    await signIn(page);
    await retry(page).click();
    await expect(homeTab(page)).toBeVisible();
    await expect(retry(page)).toBeHidden();
  });
}

/**
 * `open` runs before the requests are counted, and `goHome` causes those that the test looks at. A
 * reload goes through `prefetchStart`; a sign-in begins without a session, for which that function
 * sends nothing.
 */
const waysHome = [
  {
    name: 'a start',
    open: async (page: Page) => {
      // Only then does the device know for which organisation to ask.
      await signIn(page);
      await expect(homeTab(page)).toBeVisible();
    },
    goHome: (page: Page) => page.reload(),
  },
  {
    name: 'a sign-in',
    open: (page: Page) => page.goto('/'),
    goHome: (page: Page) => logInByPassword(page, demoSignIns.owner),
  },
];

for (const { name, open, goHome } of waysHome) {
  test(`after ${name} all of Home’s figures are asked for at once`, async ({ page, sandbox }) => {
    await open(page);
    await catchUp(page);
    // Counted after `open` and `catchUp`, so that requests from opening the page aren't taken for
    // those of `goHome`.
    const earlier = (await sandbox.received()).requests.length;
    // Until this answer Home doesn't know which cards it has.
    await sandbox.hold('paymentsWidgets');
    await goHome(page);
    const readFields = async () =>
      (await sandbox.received()).requests.slice(earlier).map(({ field }) => field);
    // Home can't ask for its cards' figures while the widgets are held, so these three must have
    // been sent ahead. The order, and whatever else is sent, doesn't matter.
    await expect
      .poll(readFields)
      .toEqual(expect.arrayContaining(['paymentAnalytics', 'payments', 'settlementCycle']));
  });
}

test('a start that the server never answers can be tried again', async ({ page, sandbox }) => {
  // The clock has to be replaced before the page loads, or the app's timers would run on real
  // time.
  await page.clock.install();
  await sandbox.hold('userAuthentication');
  await signIn(page);
  await expect(page.getByTestId(testId('verifying-auth-image'))).toBeVisible();
  // `toPass` repeats the block until it succeeds: each round moves the page's clock by 8 seconds,
  // then looks for the button for half a second of real time.
  await expect(async () => {
    // The retry button comes some seconds after the check began. The clock moves in small steps,
    // since a whole minute would lock the app.
    await page.clock.fastForward(8_000);
    await expect(retry(page)).toBeVisible({ timeout: 500 });
  }).toPass();
  await retry(page).click();
  await expect(homeTab(page)).toBeVisible();
});

test('the user’s record can still be asked for once the message has gone', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await sandbox.fail('userById', { kind: 'network' });
  await signIn(page);
  await expect(page.getByText('Something went wrong, Try again')).toBeVisible();
  // `SessionLoading` holds its button back while a snackbar is visible, so the message has to go
  // before the button that stays can be tested.
  await page.clock.fastForward(4000);
  await expect(page.getByText('Something went wrong, Try again')).toBeHidden();
  await retry(page).click();
  await expect(homeTab(page)).toBeVisible();
});

test('a large window shows the app, and what lies over it, as wide as a phone', async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  // The failure brings up a retry button, which serves as the thing that lies over the app.
  await sandbox.fail('organisationInformation', { kind: 'network' });
  await page.goto('/');
  const readEdge = async (element: Locator) => {
    const box = await element.boundingBox();
    return box ? box.x + box.width : 0;
  };
  const edge = await readEdge(page.locator('#root'));
  // In a window 1280 wide, an app that filled it would end at 1280, while a centred column of 480
  // would end at 880. The button must end to the left of that edge.
  expect(edge).toBeLessThan(900);
  expect(await readEdge(retry(page))).toBeLessThan(edge);
});

test('with Malaysia chosen, requests name the second brand’s organisation', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: /country/i }).click();
  await page.getByRole('radio', { name: 'Malaysia' }).click();
  await expect(page.getByRole('button', { name: 'Select your country: Malaysia' })).toBeVisible();
  await page.reload();
  await expect(loginField(page)).toBeVisible();

  const { requests } = await sandbox.received();
  // The first page load has sent requests too, so the reload's are read from the end of the list.
  const [first, second, third] = requests.slice(-3);
  expect([first?.field, second?.field, third?.field]).toEqual([
    'organisationInformation',
    'organisationInformationByDomain',
    'userAuthentication',
  ]);
  // The second request looks the organisation up by domain, and the one after it must carry
  // another id than that lookup did.
  expect(third?.headers['x-org-id']).not.toBe(second?.headers['x-org-id']);
});

test('a build older than the company still supports can only be updated', async ({
  page,
  sandbox,
}) => {
  // Set before the page loads, since the configuration is fetched once on mounting. The Android
  // key applies because `useForcedUpdate` takes it for every platform but iOS, the browser
  // included.
  await sandbox.remoteConfig({ minimum_supported_version_android: 81 });
  await signIn(page);
  await expect(page.getByRole('heading', { name: 'App update required' })).toBeVisible();
  await expect(homeTab(page)).toBeHidden();
});
