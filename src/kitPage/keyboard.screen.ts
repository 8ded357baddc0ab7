/*
 * Drives three sections of the kit's page with real key presses and checks what a screen reader or
 * keyboard user would meet. Each test opens its own section, so no state passes from one test to
 * the next, while the steps within a test build on each other.
 */
import { expect, test } from '../../tests/screenTest';

test('every control answers to the keyboard', async ({ page }) => {
  await page.goto('/kit/Choices');

  const receipt = page.getByRole('checkbox', { name: 'Send a receipt' });
  await receipt.focus();
  await page.keyboard.press('Space');
  await expect(receipt).not.toBeChecked();

  const notifications = page.getByRole('switch', { name: 'Notifications' });
  // The switch shares its state with the checkbox above: that starts true, the first Space makes
  // it false, and so this second Space turns the switch on. Without the checkbox step the same
  // press would turn it off.
  await notifications.focus();
  await page.keyboard.press('Space');
  await expect(notifications).toBeChecked();

  // The disabled last option is skipped, so that the first follows the second.
  await page.getByRole('radio', { name: 'Full refund' }).focus();
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('radio', { name: 'Part of it' })).toBeChecked();
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('radio', { name: 'Full refund' })).toBeChecked();
});

test('a sheet holds the focus and gives it back when Escape closes it', async ({ page }) => {
  await page.goto('/kit/Sheets');
  const opener = page.getByRole('button', { name: 'Choose a language' });
  await opener.focus();
  await page.keyboard.press('Enter');

  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  // Eight presses outnumber the three languages and the Done button in the sheet, so the focus has
  // to come round again. The locator looks at the sheet's descendants, so a focus that slipped out
  // to the page would count 0.
  for (let press = 0; press < 8; press++) {
    await page.keyboard.press('Tab');
    await expect(sheet.locator(':focus')).toHaveCount(1);
  }
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(opener).toBeFocused();

  // Enter reopens the sheet without a new focus call, because the opener has just got the focus
  // back.
  await page.keyboard.press('Enter');
  await sheet.getByRole('button', { name: 'Hindi' }).focus();
  await page.keyboard.press('Enter');
  await expect(page.getByText('Hindi')).toBeVisible();
  await expect(sheet).toBeHidden();
});

test('a busy button tells so, and takes no press', async ({ page }) => {
  await page.goto('/kit/Buttons');
  // The section draws a loading button for each variant in both generations, and Playwright
  // refuses a locator that matches several elements, hence first().
  const busy = page.getByRole('button', { name: 'Loading' }).first();
  await expect(busy).toHaveAttribute('aria-busy', 'true');
  await expect(busy).toBeDisabled();
});
