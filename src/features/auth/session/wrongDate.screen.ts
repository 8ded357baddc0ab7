import { homeTab, logInByPassword } from '../../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../../tests/screenTest';

/** By then the session's cookies have expired for whoever goes by the phone's date. */
const AHEAD = new Date(Date.now() + 400 * 24 * 60 * 60 * 1000);

test.beforeEach(({ page }) => page.clock.install({ time: AHEAD }));

test('with the phone’s date ahead a session lasts', async ({ page }) => {
  await page.goto('/');
  await logInByPassword(page, demoSignIns.owner);
  await expect(homeTab(page)).toBeVisible();
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('where the phone drops its cookies, the login says why nobody gets in', async ({
  page,
  context,
}) => {
  await page.goto('/');
  await page.route('**/graphql', async (route) => {
    const response = await route.fetch();
    const { 'set-cookie': _, ...headers } = response.headers();
    // The browser has also got what the test has fetched.
    await context.clearCookies({ name: 'kst_session' });
    await route.fulfill({ response, headers });
  });
  await logInByPassword(page, demoSignIns.owner);
  await expect(page.getByText("Please check your phone's date")).toBeVisible();
  await expect(page.getByLabel('Password', { exact: true })).toBeVisible();
});
