/*
 * Types into the amount fields of a kit page and checks both the shown value and the values
 * reported.
 */
import { expect, test } from '../../../../tests/screenTest';

test('an amount is typed key by key and completed on leaving the field', async ({ page }) => {
  await page.goto('/kit/AmountFields');
  const field = page.getByRole('textbox', { name: 'Empty amount' });

  // The 1 replaces the leading zeros, the second point is dropped, and so is the 7 as a third
  // decimal. Keys that change nothing report nothing.
  await field.pressSequentially('0012.5.67');
  await expect(field).toHaveValue('12.56');
  await expect(page.getByText('Reported: nothing, 0, 1, 12, 12., 12.5, 12.56')).toBeVisible();
  await field.press('Backspace');
  await field.blur();
  await expect(field).toHaveValue('12.50');

  // An empty field stays empty on blur rather than becoming a zero amount.
  await field.fill('');
  await field.blur();
  await expect(field).toHaveValue('');
});

test('a given amount is shown and reported once', async ({ page }) => {
  await page.goto('/kit/AmountFields');
  await expect(page.getByRole('textbox', { name: 'Given amount' })).toHaveValue('1500.00');
  await expect(page.getByText('Reported: 1500.00', { exact: true })).toBeVisible();
});
