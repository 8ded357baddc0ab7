/*
 * Checks in a browser, on the page /kit/Fields, that fields expose their messages to assistive
 * tools and that a field for several lines follows its content in height.
 */
import { expect, test } from '../../../tests/screenTest';

test('a field is read out together with what stands below it', async ({ page }) => {
  await page.goto('/kit/Fields');
  const wrong = page.getByLabel('With an error').first();
  await expect(wrong).toHaveAttribute('aria-invalid', 'true');
  await expect(wrong).toHaveAccessibleDescription('Invalid email ID');
  await expect(page.getByLabel('With help')).toHaveAccessibleDescription(
    'As on your bank statement',
  );
});

test('a field for several lines grows with its text, and shrinks again', async ({ page }) => {
  await page.goto('/kit/Fields');
  // Without `exact`, a label that merely contains the word would match too.
  const notes = page.getByLabel('Notes', { exact: true });
  const readHeight = async () => (await notes.boundingBox())?.height ?? 0;
  const empty = await readHeight();
  await notes.fill('one\ntwo\nthree\nfour\nfive');
  await expect.poll(readHeight).toBeGreaterThan(empty + 48);
  await notes.fill('');
  // Asks for the very same height, so nothing may remain of the longer text.
  await expect.poll(readHeight).toBe(empty);
});
