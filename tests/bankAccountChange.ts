import type { Page } from '@playwright/test';
import { shops } from '../sandbox/scenarios/shops';
import { fillIn } from './formSteps';
import { demoSignIns, expect, type Sandbox, signIn } from './screenTest';
import { passStepUp } from './stepUp';

export const OLD_ACCOUNT = shops.emberAndOak.accountNumber;
export const NEW_ACCOUNT = '123456789999';

/** Opens the form from where the account is shown. The user proves the second factor anew. */
export async function startAccountChange(page: Page, sandbox: Sandbox) {
  await page.getByTestId(/bank-account-details-change-button$/).click();
  await passStepUp(page, sandbox, demoSignIns.secureOwner);
  await expect(page.getByRole('heading', { name: 'Add Bank Account' })).toBeVisible();
  await fillIn(page, { 'IFSC Code': ' KESB0000123 ', 'Beneficiary Name': 'Ember & Oak' });
  await expect(page.getByText('Indiranagar, Bengaluru')).toBeVisible();
}

export async function openBankAccountForm(page: Page, sandbox: Sandbox) {
  await signIn(page, demoSignIns.secureOwner, '/app/profile');
  await startAccountChange(page, sandbox);
}

/** What the app asked the server to change, try by try. The sandbox keeps no account numbers. */
export async function readAccountChanges(sandbox: Sandbox) {
  const { requests } = await sandbox.received();
  return requests
    .filter(({ field }) => field === 'merchantBankAccountUpdate')
    .map(({ variables }) => variables);
}
