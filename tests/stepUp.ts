import { expect, type Page } from '@playwright/test';
import type { Sandbox } from './screenTest';

/** Gives the second factor once more, for the change that was just asked for. */
export async function passStepUp(page: Page, sandbox: Sandbox, { phone }: { phone: string }) {
  await expect(page.getByText(`Enter the OTP sent to ${phone}`)).toBeVisible();
  await page.getByLabel('OTP').fill(await sandbox.lastCode(phone));
  await page.getByRole('button', { name: 'Continue' }).click();
}
