import type { Page } from '@playwright/test';
import type { Sandbox } from './screenTest';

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

/** What the app sent of the merchant's record, save by save. */
export async function readSaves(sandbox: Sandbox) {
  const { requests } = await sandbox.received();
  return requests
    .filter(({ field }) => field === 'merchantActivationDetailsUpdate')
    .map(({ variables }) => variables);
}
