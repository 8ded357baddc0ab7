/*
 * Drives the rating question in a browser, from stored points to the events that analytics
 * receives. Each test prepares the device and, where needed, the remote config before signing in,
 * because the prompt reads both as soon as the home screen is in view. The cases cover the app's
 * own sheet, the system's sheet, a score just below the limit, and a question that was interrupted
 * before it was shown.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { catchUp } from '../../../tests/catchUp';
import { homeTab } from '../../../tests/loginSteps';
import { awaitPopUps } from '../../../tests/popUps';
import { leaveOnDevice } from '../../../tests/sandboxSession';
import { expect, type Sandbox, signIn, test } from '../../../tests/screenTest';

/**
 * The points have to be stored before the sign-in, since RatingPrompt reads them when home gains
 * focus. They are a string, as AuthStorage keeps them.
 */
async function openHomeWithPoints(page: Page, SUCCESS_POINTS: string) {
  await leaveOnDevice(page.context(), { SUCCESS_POINTS });
  await signIn(page);
  await expect(homeTab(page)).toBeVisible();
}

/**
 * Reduces each event to its name and one value. Clicks carry ratingValue and give a number such as
 * 5, while displays have none and fall back to timesShown, which is the string "1" at the first
 * showing.
 */
const readRatingEvents = async (sandbox: Sandbox) =>
  (await sandbox.received()).events
    .filter(({ screen, objectName }) => screen === 'Rating Screen' || /Popup/.test(`${objectName}`))
    .map(({ objectName, actionName, properties }) => [
      `${objectName} ${actionName}`,
      properties?.ratingValue ?? properties?.timesShown,
    ]);

const star = (page: Page, count: number) => page.getByRole('button', { name: `${count} / 5` });

test('who likes the app is led to the store', async ({ page, sandbox }) => {
  // The threshold is 50 and has to be exceeded, so 51 is the lowest whole number that opens the
  // sheet.
  await openHomeWithPoints(page, '51');
  await expect(page.getByText('Enjoying the app?')).toBeVisible();
  // Two stars offer the feedback form and five the store, so changing the choice must swap the
  // button in place. Both taps are expected among the events below.
  await star(page, 2).click();
  await expect(page.getByRole('button', { name: 'Submit Feedback' })).toBeVisible();
  await star(page, 5).click();
  // Listening starts before the click, because a window that opens before anyone waits for it
  // would be missed.
  const store = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Sure! Rate on Play Store' }).click();
  await expect(await store).toHaveURL(/play-store/);
  await expect(page.getByText('Enjoying the app?')).toBeHidden();
  await expect
    .poll(() => readRatingEvents(sandbox))
    .toEqual([
      ['Rating Screen Displayed', '1'],
      ['Rating Clicked', 2],
      ['Rating Clicked', 5],
      ['Rate On Store Clicked', 5],
    ]);
});

test('the phone’s own review sheet comes first where it may', async ({ page, sandbox }) => {
  // The flag and the device's sheet are both needed: askForRating falls back to the app's own
  // sheet if either is absent.
  await sandbox.remoteConfig({ feature_enable_native_app_rating: true });
  await sandbox.device('reviewSheet', true);
  await openHomeWithPoints(page, '51');
  await expect
    .poll(() => readRatingEvents(sandbox))
    .toEqual([['Native Rating Popup Displayed', '1']]);
  await expect(page.getByText('Enjoying the app?')).toBeHidden();
});

test('half a hundred points aren’t enough to be asked', async ({ page }) => {
  await page.clock.install();
  await openHomeWithPoints(page, '50');
  // Leaving home and returning makes the prompt consider the points a second time, so 50 is turned
  // down on both occasions.
  await page.getByRole('tab', { name: 'Products' }).click();
  await homeTab(page).click();
  await expect(page.getByTestId(testId('home-scroll-view'))).toBeVisible();
  await awaitPopUps(page);
  await expect(page.getByText('Enjoying the app?')).toBeHidden();
});

test('who closes the app before the question has its turn is asked another time', async ({
  page,
}) => {
  // Brings up the introduction with its "GOT IT" button, which keeps the rating question waiting
  // for its turn.
  await leaveOnDevice(page.context(), { ADVANCED_SEARCH_TOOLTIP_SHOWN: null });
  await openHomeWithPoints(page, '51');
  const introduction = page.getByRole('button', { name: 'GOT IT' });
  await expect(introduction).toBeVisible();
  await catchUp(page);
  // The points go back to zero in countSheet, which runs when the sheet gets its turn. The reload
  // comes before that, so the 51 points are still stored and the question returns.
  await page.reload();
  await introduction.click();
  await expect(page.getByText('Enjoying the app?')).toBeVisible();
});
