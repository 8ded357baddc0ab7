/*
 * Runs the sandbox page and the app in a real browser to check that settings made on the page take
 * effect and that Start puts them back. The first test reloads to show that a choice is kept. The
 * second switches between two tabs of one browser context, the app in front and the sandbox page
 * behind.
 */
import { demoSignIns, expect, test } from '../tests/screenTest';

test('a person’s own device knows them until they say otherwise', async ({ page, context }) => {
  await context.clearCookies(); // Without one a browser belongs to a person.
  await page.goto('/sandbox');
  const screenLock = page.getByLabel('Fingerprint, face or screen lock');
  await expect(screenLock).toHaveValue('yes');
  await screenLock.selectOption('no');
  await page.reload();
  await expect(screenLock).toHaveValue('no');
  await page.getByRole('button', { name: 'Start', exact: true }).click();
  await expect(screenLock).toHaveValue('yes');
});

test('a person finds the code there that the app had sent, and starts afresh', async ({
  page,
  context,
  sandbox,
}) => {
  await page.goto('/');
  await page.getByLabel('Mobile number or email ID').fill(demoSignIns.owner.phone);
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await expect(page.getByText(`Enter the OTP sent to ${demoSignIns.owner.phone}`)).toBeVisible();

  // Both tabs belong to one context and so share cookies, which lets the page behind show this
  // browser's messages.
  const behind = await context.newPage();
  await behind.goto('/sandbox');
  const row = behind.getByRole('row').filter({ hasText: 'is your Kestrane code' });
  await expect(row).toContainText(await sandbox.lastCode());

  await behind.getByLabel('Google account that you choose').fill('asha@lotusandloom.example');
  // Filling raises an input event only; leaving the field brings the change event.
  await behind.getByLabel('Google account that you choose').blur();
  await page.goto('/');
  await page.getByRole('button', { name: 'Login With Google' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await behind.getByRole('button', { name: 'Start', exact: true }).click();
  // Waiting for the empty list makes sure that the fresh start is done before the app reloads.
  await expect(behind.getByText('Nothing was sent yet')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Next', exact: true })).toBeVisible();
});
