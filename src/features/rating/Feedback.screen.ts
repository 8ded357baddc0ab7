/*
 * Tests the feedback form in a browser, once reached through the app's own question about a rating
 * and once through a link. Both tests read the recorded analytics events to see what was sent and
 * that the form closed afterwards.
 */
import { homeTab } from '../../../tests/loginSteps';
import { awaitPopUps } from '../../../tests/popUps';
import { leaveOnDevice } from '../../../tests/sandboxSession';
import { expect, type Sandbox, signIn, test } from '../../../tests/screenTest';

/**
 * Views are left out, so that the tests compare only what the user did. Events without a rating or
 * feedback give undefined in those places.
 */
const readFeedbackEvents = async (sandbox: Sandbox) =>
  (await sandbox.received()).events
    .filter(({ screen, actionName }) => screen === 'Feedback Screen' && actionName !== 'Viewed')
    .map(({ objectName, properties }) => [
      objectName,
      properties?.ratingValue,
      properties?.feedback,
    ]);

test('who rates the app low may say why, once, and isn’t asked again', async ({
  page,
  sandbox,
}) => {
  // The clock has to be installed before the page sets its timers, and the points must be on the
  // device before the app starts and reads them.
  await page.clock.install();
  await leaveOnDevice(page.context(), { SUCCESS_POINTS: '51' });
  await signIn(page);
  await page.getByRole('button', { name: '2 / 5' }).click();
  await page.getByRole('button', { name: 'Submit Feedback' }).click();

  await page.getByLabel('Feedback').fill('Settlements are hard to find');
  // The double click checks that sending happens once: the events below hold a single `Feedback`.
  await page.getByRole('button', { name: 'Submit Feedback' }).dblclick();
  await expect(page.getByText('Thank you for sharing your feedback.')).toBeVisible();
  await expect
    .poll(() => readFeedbackEvents(sandbox))
    .toEqual([
      ['Feedback', 2, 'Settlements are hard to find'],
      ['Back', undefined, undefined],
    ]);

  // The app takes the values over once more, as many points as had it ask among them.
  await page.evaluate(() => localStorage.removeItem('mmkv.default/migrationDone'));
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
  // `toBeHidden` also passes while nothing has appeared yet, so the pop-ups must have had their
  // chance first.
  await awaitPopUps(page);
  await expect(page.getByText('Enjoying the app?')).toBeHidden();
});

test('a link opens the form without a rating, and an empty one can be sent', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await expect(homeTab(page)).toBeVisible();
  await page.goto('/rating');
  await page.getByRole('button', { name: 'Submit Feedback' }).click();
  // Without a rating the value is undefined, but feedback left blank still arrives as an empty
  // text.
  await expect
    .poll(() => readFeedbackEvents(sandbox))
    .toEqual([
      ['Feedback', undefined, ''],
      ['Back', undefined, undefined],
    ]);
});
