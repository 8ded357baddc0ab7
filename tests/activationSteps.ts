import type { Page } from '@playwright/test';
import { button } from './formSteps';
import { demoSignIns, expect, type Sandbox, signIn } from './screenTest';

/** What the app sent of the merchant's record, save by save. */
export async function readSaves(sandbox: Sandbox) {
  const { requests } = await sandbox.received();
  return requests
    .filter(({ field }) => field === 'merchantActivationDetailsUpdate')
    .map(({ variables }) => variables);
}

export const DOCUMENTS_TAB = '/app/activation?tab=documentUpload';

/** Opens the tab for papers as one who has only these left to give. */
export async function openDocuments(
  page: Page,
  who: 'proprietor' | 'company' | 'trust' | 'individual',
) {
  await signIn(page, demoSignIns[who]);
  await page.goto(DOCUMENTS_TAB);
  await expect(button(page, 'Submit KYC')).toBeVisible();
}
