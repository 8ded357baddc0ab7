/*
 * Drives the desk in a real browser, with the app running in a frame that stands for the phone.
 * What is looked up on `page` belongs to the desk, and what is looked up through `getApp` belongs
 * to the app inside the frame. Each test goes through `openDesk`, which returns only when a shop
 * shows in the frame, so that later presses don't race the first load. After that the tests act on
 * one side and wait for the effect on the other.
 */
import type { Page } from '@playwright/test';
import { logInByPassword } from '../tests/loginSteps';
import { demoSignIns, expect, test } from '../tests/screenTest';

// The desk itself says what the phone has seen.
test.use({ viewport: { width: 1440, height: 900 }, isMobile: false, isFirstLaunch: true });

const getApp = (page: Page) => page.frameLocator('#phone');
/**
 * A string matches any part of a button's name, whatever its case, so `^` marks the patterns that
 * must fit the start. The click fails when several buttons match.
 */
const choose = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const unfold = (page: Page, title: string) => page.getByText(title).click();

/** At first a shop is on the phone. */
async function openDesk(page: Page) {
  await page.goto('/sandbox');
  await expect(getApp(page).getByText('Lotus & Loom', { exact: true })).toBeVisible();
}

test('a person’s own phone knows them until they say otherwise', async ({
  page,
  context,
  sandbox,
}) => {
  await context.clearCookies(); // Without one a browser belongs to a person.
  await sandbox.use('everyday');
  await openDesk(page);
  await expect(page.getByText('all as at the company')).toBeVisible();
  await unfold(page, 'What the phone answers');
  const screenLock = page.getByLabel('Fingerprint, face or screen lock');
  await expect(screenLock).toHaveValue('Recognises you');
  await screenLock.selectOption('Does not recognise you');
  // The choice has to outlast the page, so state held only in the page's own script would fail
  // here.
  await page.reload();
  await expect(page.getByText('screen lock: Does not recognise you')).toBeVisible();

  await unfold(page, 'Other data');
  await choose(page, 'No payments yet');
  await expect(getApp(page).getByText('Your recent customer payments')).toBeVisible();
  // Choosing other data also puts the screen lock back to its first answer.
  await expect(screenLock).toHaveValue('Recognises you');
});

test('whoever signs in by hand finds the code beside the phone, ready to copy', async ({
  page,
  context,
  sandbox,
}) => {
  // Without these grants the browser may refuse to let the page read the clipboard below.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openDesk(page);
  await choose(page, /^Sign-in/);
  await expect(page.getByText('sandbox123')).toBeVisible();
  await choose(page, /Vikram/);
  const app = getApp(page);
  await app.getByLabel('Mobile number or email ID').fill(demoSignIns.noPassword.phone);
  await app.getByRole('button', { name: 'Next', exact: true }).click();

  // Read only after Next was pressed, since that asks for the code, and before the copy button is
  // sought, since its name contains the code.
  const code = await sandbox.lastCode();
  await choose(page, `Copy ${code}`);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(code);
});

test('one press signs somebody in, another somebody else, and switches reach the app', async ({
  page,
}) => {
  await openDesk(page);
  const app = getApp(page);
  const tabs = app.getByRole('tablist').getByRole('tab');
  // The checks on this locator fail if more than one element is marked, so they also prove that
  // only one person counts as being on the phone.
  const onThePhone = page.locator('[aria-current]');
  await expect(onThePhone).toContainText('Asha');

  // Finds him by his role, as the word is not part of his name.
  await page.getByRole('searchbox', { name: 'Find a person' }).fill('support');
  await choose(page, /Omar/);
  // A list must match in number and order, so this also proves that Products is missing for this
  // role.
  await expect(tabs).toHaveText(['Home', 'Transactions']);
  await expect(onThePhone).toContainText('Omar');
  await choose(page, /^New/);
  await choose(page, /Maya/);
  await expect(app.getByRole('progressbar').first()).toHaveAttribute('aria-valuenow', '50');
  await choose(page, /^Taking payments/);
  await choose(page, /Asha/);
  await expect(tabs).toHaveText(['Home', 'Transactions', 'Products']);

  await unfold(page, 'Remote switches');
  await page.getByLabel('Find a switch').fill('help');
  await page.getByLabel('feature_enable_help_widget').check();
  // Nothing is reloaded by the test: the switch alone must bring the button into the running app.
  await expect(app.getByRole('button', { name: 'Help' })).toBeVisible();
});

test('whoever is opened here has seen the introductions, and who signs in by hand has not', async ({
  page,
}) => {
  await openDesk(page);
  const app = getApp(page);
  const introduction = app.getByText(/^Introducing/);
  await choose(page, /Bela/);
  // Waiting for the shop comes first, because `toBeHidden` also passes while the app is still
  // empty.
  await expect(app.getByText('paperlanterns')).toBeVisible();
  await expect(introduction).toBeHidden();

  await choose(page, /^Sign-in/);
  await choose(page, /Vikram/);
  // The same person as above, signed in by hand this time, so only the way in can explain the
  // introduction.
  await logInByPassword(app, demoSignIns.justActivated);
  await expect(introduction).toBeVisible();
});

for (const [width, height] of [
  [1440, 900],
  [1280, 720],
] as const) {
  test(`what is unfolded leaves people and search in sight: ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height });
    await openDesk(page);
    await unfold(page, 'Remote switches');
    const switches = page.getByRole('region', { name: 'Behind the app' }).getByRole('checkbox');
    // The last switch is the hardest case: reaching it must not scroll the search or the people
    // away.
    await switches.last().scrollIntoViewIfNeeded();
    await expect(switches.last()).toBeInViewport();
    await expect(page.getByRole('searchbox', { name: 'Find a person' })).toBeInViewport();
    await expect(page.getByRole('button', { name: /Asha/ })).toBeInViewport();
  });
}

test('the company’s answer reaches the merchant on the phone', async ({ page }) => {
  await openDesk(page);
  await choose(page, /^Papers/);
  await choose(page, /Deepa/);
  await expect(page.getByText('Papers of Clay & Fire')).toBeVisible();
  await choose(page, 'Accept');
  await expect(page.getByText('Papers of Clay & Fire')).toBeHidden();
  await expect(getApp(page).getByText('Last 7 days')).toBeVisible();
});

test('a sandbox that was away is back with a shop on the phone', async ({ page, context }) => {
  await openDesk(page);
  // Cuts off the browser only. The sandbox keeps running, but to the desk it looks stopped.
  await context.setOffline(true);
  await expect(page.getByRole('alert')).toHaveText('The sandbox has stopped. Start it again.');
  await context.setOffline(false);
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(getApp(page).getByText('Last 7 days')).toBeVisible();
});

test('a narrow window is the phone, with the people below it', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 800 });
  await openDesk(page);
  const tabs = getApp(page).getByRole('tablist');
  await expect(tabs).toBeInViewport();
  await choose(page, /Nadia/);
  // The person was chosen below the phone, so the phone must be back in sight afterwards.
  await expect(getApp(page).getByText('Batik Bay', { exact: true })).toBeInViewport();
});

test('whoever comes with another browser finds a shop on the phone, too', async ({
  page,
  context,
  browser,
}) => {
  await openDesk(page);
  // Only this cookie goes along, so the second browser shares the world but brings no other
  // cookies and no local storage.
  const world = (await context.cookies()).filter(({ name }) => name === 'sandbox_world');
  const other = await browser.newContext({ storageState: { cookies: world, origins: [] } });
  await openDesk(await other.newPage());
  await other.close();
});
