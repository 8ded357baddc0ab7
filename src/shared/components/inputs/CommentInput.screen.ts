/*
 * Opens the comment box on a kit page, overfills it, removes it and opens it again.
 */
import { expect, test } from '../../../../tests/screenTest';

test('a comment holds 255 characters, and goes with its box', async ({ page }) => {
  await page.goto('/kit/Banners');
  const add = page.getByRole('button', { name: 'Add comment' });
  const box = page.getByLabel('Write your issue');
  await add.click();
  await expect(page.getByText('Last press: Add comment')).toBeVisible();
  // Two characters more than the box holds are typed key by key, and the last two must be dropped.
  await box.pressSequentially('x'.repeat(257));
  await expect(box).toHaveValue('x'.repeat(255));

  await page.getByRole('button', { name: 'Remove comment' }).click();
  await expect(box).toBeHidden();
  await add.click();
  await expect(box).toHaveValue('');
});
