import { expect, test } from '../../../tests/screenTest';

test('a screen opened for one of its cards shows it', async ({ page }) => {
  // High enough for the whole page, so that only the screen's own area scrolls.
  await page.setViewportSize({ width: 390, height: 1600 });
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.goto('/kit/SettingsCards');
  const card = page.getByText('WEBHOOKS');
  // No further than that: a moment later the page begins to scroll.
  await expect(async () => {
    await page.clock.runFor(100);
    await expect(card).toBeAttached({ timeout: 500 });
  }).toPass();
  await expect(card).not.toBeInViewport();
  await page.clock.resume();
  await expect(card).toBeInViewport();
});

test('a row is explained, and a switch says how it stands', async ({ page }) => {
  await page.goto('/kit/SettingsCards');
  await page.getByRole('button', { name: 'For cards and accounts in India' }).click();
  const explanation = page.getByText('For cards and accounts in India');
  await expect(explanation).toBeVisible();
  await page.mouse.click(5, 5);
  await expect(explanation).toBeHidden();

  const notifications = page.getByRole('switch', { name: 'SMS' });
  await expect(page.getByText('Enabled')).toBeVisible();
  await notifications.click();
  await expect(notifications).not.toBeChecked();
  await expect(page.getByText('Disabled')).toBeVisible();
});
