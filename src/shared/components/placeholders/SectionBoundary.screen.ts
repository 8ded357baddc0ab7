/*
 * Checks on a kit page that one failing card leaves its neighbour standing, is reported under its
 * section's name and comes back on retry.
 */
import { catchUp } from '../../../../tests/catchUp';
import { expect, test } from '../../../../tests/screenTest';

test('a card that fails leaves the others, is reported once and can be tried again', async ({
  page,
  sandbox,
}) => {
  await page.goto('/kit/Boundaries');
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(page.getByText('Recent transactions')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText('Oops there was a glitch. Please try again.');
  const readSections = async () =>
    (await sandbox.received()).errors.map(({ tags }) => tags.section);
  // The report may arrive after the page is drawn, hence the polling.
  await expect.poll(readSections).toEqual(['Balance']);

  await page.getByRole('button', { name: 'The balance arrives' }).click();
  // New data alone doesn't bring the card back; the boundary waits for the press.
  await expect(retry).toBeVisible();
  await retry.click();
  await expect(page.getByText('Balance ₹48,215.60')).toBeVisible();
  await expect(retry).toBeHidden();
  // Read straight after the retry, the list could miss a second report still on its way.
  await catchUp(page);
  expect(await readSections()).toEqual(['Balance']);
});
