import { expect, type Page } from '@playwright/test';
import { button, field } from './activationSteps';

/** Gives a new GSTIN and its certificate, which are not sent yet. */
export async function fillInGstin(page: Page, gstin: string) {
  await field(page, 'Enter GSTIN').fill(gstin);
  const certificate = button(page, 'Upload GSTIN certificate');
  await certificate.click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload File').click();
  const pdf = { name: 'gst.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7') };
  await (await chooser).setFiles(pdf);
  await expect(certificate).toBeHidden();
}
