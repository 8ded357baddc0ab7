/*
 * Opens the kit's list rows and checks their currencies and presses.
 */
import { expect, test } from '../../../../tests/screenTest';

test('a row shows its own currency and answers to a press unless it is disabled', async ({
  page,
}) => {
  await page.goto('/kit/ListRows');
  await expect(page.getByRole('button', { name: /\$100\.00/ })).toBeVisible();
  await expect(page.getByText('₹99,99,999.99')).toBeVisible();

  await page.getByTestId('row').click();
  // `force` skips the wait for an enabled button; the count staying at 1 shows that the disabled
  // row ignored the click.
  await page.getByRole('button', { name: /₹12\.00/ }).click({ force: true });
  await expect(page.getByText('Pressed 1 times')).toBeVisible();
});
