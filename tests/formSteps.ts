import type { Locator, Page } from '@playwright/test';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** A picker that holds a choice already has it in its name. */
export async function choose(page: Page, picker: string, option: string) {
  await button(page, picker).click();
  await button(page, option).click();
}

export async function fillIn(page: Page, texts: Record<string, string>) {
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text);
}

const SCAN = { name: 'scan.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7') };

/** Presses an upload button, and chooses a file for it. */
export async function giveFile(page: Page, place: Locator) {
  await place.click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload File').click();
  await (await chooser).setFiles(SCAN);
}
