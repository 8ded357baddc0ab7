/*
 * Drives the app in a browser to check that its spare history entries turn each Back into one
 * step. The first test presses faster than events may arrive. The second holds idle work back, so
 * that the refill runs between choosing a history entry and going there.
 */
import { enterIdentifier } from '../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../tests/screenTest';

test('each press of the browser’s Back counts, however quick, and the last one leaves', async ({
  page,
}) => {
  await page.goto('/');
  await enterIdentifier(page, demoSignIns.owner.email);
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  await expect(page.getByRole('heading', { name: 'Forgot Password' })).toBeVisible();

  // Both moves start in one script, so they may reach the page as a single popstate.
  await page.evaluate(() => {
    history.back();
    history.back();
  });
  await expect(page.getByRole('heading')).toHaveText('Login to Kestrane');
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
});

test('a press of Back counts once, also when it comes while the history is refilled', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const tasks: IdleRequestCallback[] = [];
    window.requestIdleCallback = (task) => tasks.push(task);
    addEventListener('idle', () => {
      for (const task of tasks.splice(0)) task({ didTimeout: true, timeRemaining: () => 0 });
    });
  });
  const becomeIdle = () => page.evaluate(() => dispatchEvent(new Event('idle')));
  const openPassword = async () => {
    await enterIdentifier(page, demoSignIns.owner.email);
    await expect(page.getByText('Enter your password')).toBeVisible();
  };
  const landing = page.getByRole('heading', { name: 'Login to Kestrane' });

  await page.goto('/');
  await expect(landing).toBeVisible();
  await becomeIdle();
  // Five presses bring the 10 spare entries down to 5, the most at which a refill still runs.
  for (let press = 0; press < 5; press += 1) {
    await openPassword();
    await page.goBack();
    await expect(landing).toBeVisible();
  }

  await openPassword();
  const browser = await page.context().newCDPSession(page);
  const { currentIndex, entries } = await browser.send('Page.getNavigationHistory');
  // The refill goes from 5 to 10, while the entry chosen before it holds 4: that has to count as 5
  // - 4 = 1 press, not 10 - 4 = 6.
  await becomeIdle();
  await browser.send('Page.navigateToHistoryEntry', {
    entryId: entries[currentIndex - 1]?.id ?? 0,
  });
  await expect(landing).toBeVisible();
});
