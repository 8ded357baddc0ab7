import { testId } from '#/shared/theme/testIds';
import { expect, test } from '../../../../tests/screenTest';

test('the help button opens the support page, and shrinks while the reader moves down', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ feature_enable_help_widget: true });
  await page.goto('/kit/HelpButton');
  const button = page.getByTestId(testId('help-button'));
  const scrollTo = (offset: number) =>
    page.getByTestId('list').evaluate((list, top) => {
      list.scrollTop = top;
    }, offset);

  await expect(button).toHaveText('Help');
  await scrollTo(200);
  await expect(button).toHaveText('');
  await scrollTo(0);
  await expect(button).toHaveText('Help');

  await button.click();
  await expect(page.getByText(/^Support: http.*\/app\/app-support/)).toBeVisible();
  await expect
    .poll(async () => JSON.stringify((await sandbox.received()).events))
    .toMatch(/Help Widget Icon.*Viewed.*Help Widget Icon.*Clicked/);
});

test('without its remote setting there is no help button', async ({ page, sandbox }) => {
  await sandbox.remoteConfig({ feature_enable_help_widget: false });
  await page.goto('/kit/HelpButton');
  await expect(page.getByText('Row 1', { exact: true })).toBeVisible();
  await expect(page.getByTestId(testId('help-button'))).toBeHidden();
});
