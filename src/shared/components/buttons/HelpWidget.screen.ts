/*
 * Drives the floating help button in a browser: its label while scrolling, its press, its events,
 * its remote setting and its place on a small screen. Each test sets the remote value before it
 * opens the page.
 */
import type { Locator } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

test('the help button opens the support page, and shrinks while the reader moves down', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ feature_enable_help_widget: true });
  await page.goto('/kit/HelpButton');
  const button = page.getByTestId(testId('help-button'));
  const scrollTo = (offset: number) =>
    page.getByTestId('list').evaluate((list, top) => {
      // Set directly, the offset still raises a scroll event: going to 200 counts as down and back
      // to 0 as up.
      list.scrollTop = top;
    }, offset);

  await expect(button).toHaveText('Help');
  await scrollTo(200);
  await expect(button).toHaveText('');
  await scrollTo(0);
  await expect(button).toHaveText('Help');

  await button.click();
  await expect(page.getByText(/^Support: http.*\/app\/app-support/)).toBeVisible();
  // The pattern also checks the order, with the view before the click.
  await expect
    .poll(async () => JSON.stringify((await sandbox.received()).events))
    .toMatch(/Help Widget Icon.*Viewed.*Help Widget Icon.*Clicked/);
});

test('without its remote setting there is no help button', async ({ page, sandbox }) => {
  await sandbox.remoteConfig({ feature_enable_help_widget: false });
  await page.goto('/kit/HelpButton');
  // Waiting for a row first proves that the page is drawn; otherwise the check for a hidden button
  // could pass on an empty page.
  await expect(page.getByText('Row 1', { exact: true })).toBeVisible();
  await expect(page.getByTestId(testId('help-button'))).toBeHidden();
});

test('on a small phone the last of a link’s settings stands clear of the help button', async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await sandbox.remoteConfig({ feature_enable_help_widget: true });
  await signIn(page, demoSignIns.owner, '/app/paymentlinks/new');
  await page.getByTestId(testId('pl-create-additional-details-accordion')).click();

  // Home beneath has a button of its own.
  const help = page.getByTestId(testId('help-button')).last();
  await expect(help).toHaveText('');
  const getEdge = async (target: Locator, edge: 0 | 1) => {
    // Edge 0 gives the top and 1 the bottom: y 500 and height 40 give 500 or 540. A missing box
    // gives NaN, which fails the comparison, so polling goes on.
    const { y = Number.NaN, height = 0 } = (await target.boundingBox()) ?? {};
    return y + edge * height;
  };
  const lastSetting = page.getByTestId(testId('pl-create-add-note'));
  await expect
    .poll(async () => (await getEdge(help, 0)) - (await getEdge(lastSetting, 1)))
    .toBeGreaterThanOrEqual(0);
});
