/*
 * Checks in a browser that a text field loses focus to a touch outside it, and that both buttons
 * of an error view answer a press.
 */
import { expect, test } from '../../../tests/screenTest';

test('a tap beside a field leaves it, a tap on it does not', async ({ page }) => {
  await page.goto('/kit/SmallViews');
  const field = page.getByLabel('Field');
  await field.tap();
  await expect(field).toBeFocused();

  const box = await field.boundingBox();
  // The touch lands 24 px left of the field's left edge, level with its top.
  await page.touchscreen.tap((box?.x ?? 0) - 24, box?.y ?? 0);
  await expect(field).not.toBeFocused();
});

test('an error can be retried, and reported with an event', async ({ page, sandbox }) => {
  await page.goto('/kit/SmallViews');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Last press: Retry')).toBeVisible();

  await page.getByRole('button', { name: 'Report' }).click();
  await expect(page.getByText('Last press: Report')).toBeVisible();
  // Events arrive some time after the press, so the sandbox is polled.
  await expect
    .poll(async () => JSON.stringify((await sandbox.received()).events))
    .toContain('Report Button');
});
