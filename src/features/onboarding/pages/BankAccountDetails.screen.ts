/*
 * Tests the bank account page of the guided onboarding: which accounts are refused, which lead to
 * the payment link, and which lead to the longer forms instead. The sandbox answers according to
 * the last digits of the account number, so a test picks an outcome by the number it types.
 * Merchants without a checked PAN have to pass `provePan` first, which leaves them at the
 * account's fields.
 */
import type { Page } from '@playwright/test';
import { readSaves } from '../../../../tests/activationSteps';
import { button, fillIn, tab } from '../../../../tests/formSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const ACCOUNT = 'Account Number';

async function provePan(page: Page) {
  await signIn(page, demoSignIns.guided, '/?guided-onboarding');
  await fillIn(page, { 'Authorized Signatory PAN': 'ABCPK4321K' });
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
}

test('an account that the bank refuses leads nowhere', async ({ page, sandbox }) => {
  await provePan(page);
  // Proving the PAN may have saved something already, so saves are counted from here.
  const savesBefore = await readSaves(sandbox);
  // Both entries are wrong in their own way: the slash breaks the rule for digits, and the IFSC
  // has the right form but isn't found.
  await fillIn(page, { [ACCOUNT]: '12345/6789', 'IFSC Code': 'KESB0000999' });
  await button(page, 'Continue').click();
  await expect(page.getByText('Enter a 9-18 digit bank account number only.')).toBeVisible();
  await expect(page.getByText('The IFSC does not exists.')).toBeVisible();
  await fillIn(page, { 'IFSC Code': 'KESB0000123' });

  for (const [ending, reason] of [
    ['0003', 'Bank account error'],
    ['0005', 'Account blocked or frozen'],
    ['0006', 'NRE account not supported'],
    ['0007', 'Bank account not found'],
    ['0009', 'Bank account error'],
    ['0040', 'Invalid BIN'],
  ] as const) {
    // Makes a number of 14 digits, such as 50100012340003, which passes the check of its length,
    // so that the refusal comes from the bank.
    await fillIn(page, { [ACCOUNT]: `5010001234${ending}` });
    await button(page, 'Continue').click();
    await expect(page.getByRole('heading', { name: reason })).toBeVisible();
    await button(page, 'Change Bank Account').click();
  }
  // The same refused account can't be submitted again.
  await button(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Invalid BIN' })).toBeVisible();
  // Six saves for the six accounts of the loop. Neither the invalid entries before it nor the
  // repeated account after it sent one.
  expect(await readSaves(sandbox)).toHaveLength(savesBefore.length + 6);
  await button(page, 'Change Bank Account').click();

  // The spaces are dropped before saving, as the number expected below shows.
  await fillIn(page, { [ACCOUNT]: '5010 0012 3456 78' });
  // Here the save itself fails, not the account. The same number may therefore be sent again, and
  // the second press leads on.
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'refusal', message: 'Too late' });
  await button(page, 'Continue').click();
  await expect(page.getByText('Too late')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Confirm your Tirrel link' })).toBeVisible();
  // The account's name is not typed on this page but sent along with the number.
  expect((await readSaves(sandbox)).at(-1)).toEqual({
    bank: {
      accountName: { value: 'Anita Bose' },
      accountNumber: { value: '50100012345678' },
      ifsc: { value: 'KESB0000123' },
    },
    activationFormMilestone: 'P2PM',
  });
});

test('who may take payments already goes on with an account that the bank refuses', async ({
  page,
}) => {
  // This merchant starts at the bank account, without `provePan`. The ending 0005 is the one
  // refused as blocked or frozen in the test above.
  await signIn(page, demoSignIns.justActivated, '/?guided-onboarding');
  await fillIn(page, { [ACCOUNT]: '123456780005', 'IFSC Code': 'KESB0000123' });
  await button(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Confirm your Tirrel link' })).toBeVisible();
});

test('while somebody looks at the account, the merchant goes on to the forms', async ({ page }) => {
  await provePan(page);
  // The ending 0070 stands for an account that is neither accepted nor refused yet.
  await fillIn(page, { [ACCOUNT]: '50100012340070', 'IFSC Code': 'KESB0000123' });
  await button(page, 'Continue').click();
  const news = page.getByRole('heading', { name: 'Your account is created!' });
  await expect(news).toBeVisible();

  // After a reload, the same account is still accepted.
  await page.reload();
  // An account that isn't verified leaves its page unfilled, so the reload leads back here, with
  // the saved number in place.
  await expect(page.getByRole('textbox', { name: ACCOUNT })).toHaveValue('50100012340070');
  await button(page, 'Continue').click();
  await expect(news).toBeVisible();
  await expect(button(page, 'Start Accepting Payments')).toBeHidden();
  await button(page, 'Complete KYC').click();
  await expect(tab(page, 'Business Overview')).toHaveAttribute('aria-selected', 'true');

  // The short form is no substitute for the first half of the long one.
  await expect(button(page, 'Business Category, Ecommerce')).toBeDisabled();
  // The contact is still missing, so the first half can be submitted only once it is filled in.
  // The documents come after that.
  await tab(page, 'Contact Details').click();
  await fillIn(page, {
    'Contact Name': 'Maya Dutta',
    'Contact Email': 'maya@petalpress.example',
    'Contact Number': '9876500035',
  });
  await button(page, 'Submit').click();
  await expect(tab(page, 'Document Upload')).toBeVisible();
});
