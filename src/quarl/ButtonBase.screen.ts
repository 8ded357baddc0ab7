/*
 * Presses a button on the kit's page and measures it before and while it is busy. "Finish" then
 * ends the busy state, and the button must be enabled again.
 */
import { expect, test } from '../../tests/screenTest';

test('a button says that it is busy without changing its width', async ({ page }) => {
  await page.goto('/kit/Buttons');
  const save = page.getByRole('button', { name: 'Save & Next' });
  const before = await save.boundingBox();
  await save.click();
  const saving = page.getByRole('button', { name: 'Saving...', exact: true });
  await expect(saving).toBeDisabled();
  const during = await saving.boundingBox();
  expect(during?.width).toBe(before?.width);
  await page.getByRole('button', { name: 'Finish' }).click();
  await expect(save).toBeEnabled();
});
