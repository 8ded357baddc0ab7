/*
 * Plays the tour of a first launch in the browser: turning its pages, leaving it for the login or
 * the sign-up, and going on without its pictures. The small locator helpers at the top are shared
 * by the tests, and each test starts as a first launch. Two tests also use the sandbox, either to
 * read the events that the app has sent or to switch sign-up off before the page loads.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { demoSignIns, expect, test } from '../../../../tests/screenTest';
import { swipe } from '../../../../tests/swipe';

test.use({ isFirstLaunch: true });

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const login = (page: Page) => page.getByTestId(testId('walkthrough-login-btn'));
const loginField = (page: Page) => page.getByTestId(testId('login-input'));
const picture = (page: Page, key: string) => page.getByTestId(key).locator('canvas');

/**
 * An untouched canvas consists of zeros only, so one higher value proves that something was drawn.
 * Without a context the result is undefined, and the poll goes on waiting.
 */
const hasDrawn = (canvas: HTMLCanvasElement) =>
  canvas
    .getContext('2d')
    ?.getImageData(0, 0, canvas.width, canvas.height)
    .data.some((value) => value > 0);

test('the tour is looked through by swipes, taps and keys, and counts each page once', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await expect.poll(() => picture(page, 'page-1').evaluate(hasDrawn)).toBe(true);

  await swipe(page, { x: 300, y: 400 }, -250);
  await expect(tab(page, 'Refund Payments On The Go')).toHaveAttribute('aria-selected', 'true');
  await expect(picture(page, 'page-2')).toBeVisible();
  // The picture of the page that was left has to be gone from the document, not just out of sight.
  await expect(picture(page, 'page-1')).toHaveCount(0);
  const pager = page.getByTestId(testId('walkthrough-view-pager'));
  // Until the page has come to rest, the browser goes on moving it whatever else is asked.
  await expect.poll(() => pager.evaluate(({ scrollLeft }) => scrollLeft)).toBe(390);

  await tab(page, 'Get paid from a single link').click();
  await expect(page.getByText('Share your Tirrel link')).toBeInViewport();
  await expect(tab(page, 'Get paid')).toHaveAttribute('aria-selected', 'true');

  await expect(pager).toHaveAttribute('tabindex', '0');
  await pager.focus();
  // The whole block is repeated, key press included, until the tab is selected within a second of
  // a press.
  await expect(async () => {
    await page.keyboard.press('ArrowLeft');
    const chosen = tab(page, 'Track and Analyse');
    await expect(chosen).toHaveAttribute('aria-selected', 'true', { timeout: 1000 });
  }).toPass();

  const readPages = async () =>
    (await sandbox.received()).events
      .filter(({ actionName }) => actionName === 'Displayed')
      .map(({ objectName }) => objectName);
  // Polled because events may arrive late. The list must match exactly, so a page counted twice or
  // in another order fails the test.
  await expect
    .poll(readPages)
    .toEqual([
      'Payment Link Page',
      'Payment Refunds Page',
      'Payment Handle Page',
      'Payment Analytics Page',
    ]);
});

test('the tour comes back until somebody leaves it, and not after signing out', async ({
  page,
}) => {
  await page.goto('/');
  await expect(login(page)).toBeVisible();
  // Merely having seen the tour must not end it: the login button has to be there again after this
  // reload.
  await page.reload();
  await login(page).click();
  await loginField(page).fill(demoSignIns.owner.email);
  await page.getByTestId(testId('next-button')).click();
  await page.getByTestId(testId('password-input')).fill(demoSignIns.owner.password);
  await page.getByTestId(testId('login-button')).click();
  await page.getByRole('button', { name: 'GOT IT' }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByTestId(testId('handle-logout-button')).click();
  await expect(loginField(page)).toBeVisible();
  // The second reload shows that the login, and not the tour, is now the start for a signed-out
  // user.
  await page.reload();
  await expect(loginField(page)).toBeVisible();
});

test('while nobody can sign up, the tour leads to the form for the interested', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ feature_enable_signup: false });
  await page.goto('/');
  // Waiting starts before the click, or a popup that opens at once could be missed.
  const form = page.waitForEvent('popup');
  await page.getByTestId(testId('signup-button')).click();
  expect((await form).url()).toContain('/onboarding-site/onboarding');
  await expect(login(page)).toBeVisible();
});

test('the tour goes on without pictures that can’t be loaded', async ({ page }) => {
  const isPicture = /walkthroughAnimations|VectorPlayer|\.wasm/;
  // Set up before the page loads, so the first refusal is caught. Awaiting it below makes sure
  // that a picture has really failed before the tour is used.
  const refused = page.waitForEvent('requestfailed', (request) => isPicture.test(request.url()));
  await page.route(isPicture, (route) => route.abort());
  await page.goto('/');
  await refused;
  await tab(page, 'Refund Payments On The Go').click();
  await expect(tab(page, 'Refund Payments On The Go')).toHaveAttribute('aria-selected', 'true');
  await login(page).click();
  await expect(loginField(page)).toBeVisible();
});
