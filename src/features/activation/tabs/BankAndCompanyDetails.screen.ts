/*
 * Takes a merchant through the bank tab in a browser: an unknown branch, a corrected one, a
 * missing GSTIN, and a return to the finished tab. The sandbox holds back an answer at first, and
 * its list of saves shows what each press of the button sent.
 */
import { readSaves } from '../../../../tests/activationSteps';
import { button, field, fillIn, tab } from '../../../../tests/formSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

test.beforeEach(async ({ page }) => {
  await signIn(page, demoSignIns.justActivated);
  await page.goto('/app/activation?tab=bankAndCompanyDetails');
  await expect(field(page, 'Account Number')).toBeVisible();
});

test('a merchant says where its money goes, and that it has no GSTIN', async ({
  page,
  sandbox,
}) => {
  const noGstin = page.getByRole('checkbox', { name: 'I don’t have a GSTIN' });
  // The hold has to be in place before the IFSC is typed, or the answer could come before the
  // button is seen disabled.
  const branch = await sandbox.hold('bankDetails');
  await fillIn(page, { 'Account Number': '50100012345678', 'IFSC Code': 'KESB0009999' });
  await expect(button(page, 'Save & Next')).toBeDisabled();
  await branch.release();
  await expect(page.getByText(/^The IFSC does not exist/)).toBeVisible();
  await fillIn(page, { 'IFSC Code': 'KESB0000123 ' });
  await expect(page.getByText('Indiranagar, Bengaluru')).toBeVisible();
  await button(page, 'Save & Next').click();
  await expect(page.getByText('GSTIN is a required field')).toBeVisible();

  await fillIn(page, { 'GST Identification Number (GSTIN)': '29AAA' });
  await noGstin.click();
  await button(page, 'Save & Next').click();
  await expect(tab(page, 'Document Upload')).toHaveAttribute('aria-selected', 'true');
  // The first press saved the bank fields although the GSTIN was missing, with the space after the
  // IFSC cut off. The second sent only the empty GSTIN, so the half-typed 29AAA is not kept.
  expect(await readSaves(sandbox)).toEqual([
    {
      bank: {
        accountName: { value: 'Bela Shah' },
        accountNumber: { value: '50100012345678' },
        ifsc: { value: 'KESB0000123' },
      },
    },
    { business: { gstin: { value: '' } } },
  ]);

  await page.goto('/app/activation?tab=bankAndCompanyDetails');
  await expect(noGstin).toBeChecked();
  await button(page, 'Save & Next').click();
  await expect(tab(page, 'Document Upload')).toHaveAttribute('aria-selected', 'true');
  // Nothing had changed since, so the third press adds no save.
  expect(await readSaves(sandbox)).toHaveLength(2);
});
