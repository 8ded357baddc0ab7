/*
 * Checks in the browser that a press and an arrow key each move the selection and the view with
 * it, and that a disabled option can't take it.
 */
import { expect, test } from '../../../../tests/screenTest';

test('an option is chosen by press or arrow key, unless it is disabled', async ({ page }) => {
  await page.goto('/kit/SegmentControls');
  const option = (name: string) => page.getByRole('radio', { name, exact: true }).first();

  await option('Custom').click();
  await expect(page.getByText('Shows the custom view')).toBeVisible();
  await page.keyboard.press('ArrowLeft');
  await expect(option('Week')).toBeChecked();
  await expect(page.getByText('Shows the week view')).toBeVisible();

  // Playwright waits for an element to be enabled before it clicks, so without `force` this would
  // time out.
  await option('Not chosen').click({ force: true });
  await expect(option('Chosen')).toBeChecked();
});
