/*
 * Drives the web view in a browser, where the page sits in an iframe, against a sandbox server.
 * Each test signs in, opens an address through `openPage` and then works on two sides: the app's
 * header around the frame and the buttons inside it. Together they show what a company page may
 * ask of the app, that the same requests from a foreign page change nothing, and how Retry gets
 * the dashboard going when its cookies are missing.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const header = (page: Page) => page.getByTestId(testId('webview-header'));
const homeTab = (page: Page) => page.getByRole('tab', { name: 'Home' });

/**
 * Waits for the home tab, so that the sign-in is complete before `goto` loads the app anew. The
 * address is encoded, or its own `?` and `&` could be read as part of the app's route. The frame
 * locator looks for its iframe only when used, so it can be returned while there is none yet.
 */
async function openPage(page: Page, url: string) {
  await signIn(page);
  await expect(homeTab(page)).toBeVisible();
  await page.goto(`/webview?title=Guide&url=${encodeURIComponent(url)}`);
  await expect(header(page)).toBeVisible();
  return page.frameLocator('iframe');
}

const dashboard = ({ url }: Sandbox) => `${url}/dashboard/app/reports`;

test('a company page names itself, hides the bar and closes', async ({ page, sandbox }) => {
  const webPage = await openPage(page, dashboard(sandbox));
  await expect(webPage.getByText('Signed in as')).toBeVisible();
  // The route said "Guide", so this heading must come from the page itself.
  await expect(header(page).getByRole('heading')).toHaveText(/Reports/);

  await webPage.getByText('Try out').click();
  await webPage.getByRole('button', { name: 'Hide header' }).click();
  await expect(header(page)).toBeHidden();
  await webPage.getByRole('button', { name: 'Show header' }).click();
  await expect(header(page)).toBeVisible();
  // Nonsense must not stop the bridge: the next button still closes the page, and one error has
  // been reported by the end.
  await webPage.getByRole('button', { name: 'Send nonsense' }).click();
  await webPage.getByRole('button', { name: 'Close page' }).click();
  await expect(homeTab(page)).toBeVisible();
  await expect.poll(async () => (await sandbox.received()).errors).toHaveLength(1);
});

test('a foreign page can’t speak to the app', async ({ page, sandbox }) => {
  const webPage = await openPage(page, sandbox.foreignUrl);
  await webPage.getByRole('button', { name: 'Hide header' }).click();
  await webPage.getByRole('button', { name: 'Close page' }).click();
  await webPage.getByRole('button', { name: 'Copy a text' }).click();
  await expect(header(page)).toBeVisible();

  // Nor can it put itself where the app was.
  const moveAway = webPage.locator('body').evaluate(() => {
    // The browser refuses this move and throws inside the frame, which makes `evaluate` reject.
    if (window.top) window.top.location.href = '/elsewhere';
  });
  await expect(moveAway).rejects.toThrow(/permission/);

  await page.getByTestId(testId('close-button')).click();
  await expect(homeTab(page)).toBeVisible();
});

test('without the session’s cookies the dashboard is asked for only once there are new ones', async ({
  page,
  sandbox,
}) => {
  // Init scripts run on each page load before the app's own code, so the app finds the damaged
  // value again after `goto`.
  await page.addInitScript(() => localStorage.setItem('app-storage/KST_COOKIE', 'damaged'));
  // The server's real answer goes through, only without new cookies, so the session is valid and
  // the page still can't be opened.
  await page.route('**/graphql', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, headers: { ...response.headers(), 'x-set-cookie': '' } });
  });
  const webPage = await openPage(page, dashboard(sandbox));
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  // Set up before the click, or a quick response could be missed.
  const check = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('userAuthentication')),
  );
  await page.getByRole('button', { name: 'Retry' }).click();
  await (await check).finished();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();

  await page.unrouteAll({ behavior: 'wait' });
  // The first press meets a network failure, which says nothing about the session, so Retry is
  // offered again instead of a sign-out; the second press gets the cookies.
  await sandbox.fail('userAuthentication', { kind: 'network' });
  await page.getByRole('button', { name: 'Retry' }).click();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(webPage.getByText('Signed in as')).toBeVisible();
  await page.getByTestId(testId('close-button')).click();
  await expect(homeTab(page)).toBeVisible();
});
