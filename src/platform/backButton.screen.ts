/*
 * Drives the sign-in screens in a browser to check that quick Back presses are answered one by
 * one.
 */
import { enterIdentifier } from '../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../tests/screenTest';

test('each press of the browser’s Back counts, however quick, and the last one leaves', async ({
  page,
}) => {
  await page.goto('/');
  await enterIdentifier(page, demoSignIns.owner.email);
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  await expect(page.getByRole('heading', { name: 'Forgot Password' })).toBeVisible();

  // Both calls run in one page task, so the second comes before the first has moved the history.
  await page.evaluate(() => {
    history.back();
    history.back();
  });
  await expect(page.getByRole('heading')).toHaveText('Login to Kestrane');
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
});
