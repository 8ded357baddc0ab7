import { expect, type Page } from '@playwright/test';
import { button, field, giveFile } from './formSteps';

/** Gives a new GSTIN and its certificate, which are not sent yet. */
export async function fillInGstin(page: Page, gstin: string) {
  await field(page, 'Enter GSTIN').fill(gstin);
  const certificate = button(page, 'Upload GSTIN certificate');
  await giveFile(page, certificate);
  await expect(certificate).toBeHidden();
}
