/*
 * Drives the app in a browser through a crash while drawing: a spoiled answer breaks a screen, a
 * message takes its place, and the user's report is refused once and then accepted. The
 * interceptions have to be set and lifted in this order, since each step depends on what the
 * server appears to answer at that moment.
 */
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../tests/screenTest';

test('a screen that can’t be drawn gives way to a message; the user reports it and goes on', async ({
  page,
  sandbox,
}) => {
  // The server never answers this, and no screen is made for it.
  await page.route('**/graphql', async (route) => {
    const response = await route.fetch();
    // Turns `"email":"x"` into `"email":{}`, which is still valid JSON, but React throws when it
    // is given a plain object to draw as text.
    const body = (await response.text()).replaceAll(/"email":"[^"]*"/g, '"email":{}');
    await route.fulfill({ response, body });
  });
  await signIn(page);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByText('Captured', { exact: true }).first().click();
  await expect(page.getByRole('heading', { name: 'Something Went Wrong' })).toBeVisible();

  await page.getByRole('button', { name: 'Report' }).click();
  const description = page.getByTestId(testId('feedback-description'));
  const submit = page.getByRole('button', { name: 'Submit crash report' });
  await description.fill('  short ');
  await submit.click();
  await expect(page.getByText('Please enter a valid description')).toBeVisible();

  // A 400 makes `sendFeedback` return false, since `response.ok` covers 200 to 299.
  await page.route('**/collect/feedback', (route) => route.fulfill({ status: 400 }));
  await description.fill('The tabs never came');
  await submit.click();
  await expect(page.getByText('Oops there was a glitch. Please try again.').last()).toBeVisible();
  // Closing and reopening the form shows that a failed attempt doesn't lose the text.
  await page.getByTestId(testId('header-close-button')).click();
  await page.getByRole('button', { name: 'Report' }).click();
  await expect(description).toHaveValue('The tabs never came');

  // Both interceptions must go before the last attempt, so that the report arrives and Home gets
  // unspoiled answers.
  await page.unroute('**/collect/feedback');
  await page.unroute('**/graphql');
  await submit.click();
  await page.getByRole('button', { name: 'Okay' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  const readCrashes = async () =>
    (await sandbox.received()).errors.filter(({ level }) => level === 'fatal');
  // One crash must yield exactly one fatal error, which may arrive later than Home is drawn, hence
  // the polling.
  await expect.poll(readCrashes).toHaveLength(1);
});
