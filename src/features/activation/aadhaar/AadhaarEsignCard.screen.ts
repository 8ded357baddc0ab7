/*
 * Walks through the Aadhaar step in a browser against a sandbox that can reveal the last code,
 * fail or hold a named request, and list the saves it received. Each test starts signed in as a
 * company and opens the document tab itself. The helpers fill in the two steps in their order,
 * captcha first and code second, because the code field is shown only after the captcha has been
 * accepted.
 */
import type { Page } from '@playwright/test';
import { readSaves } from '../../../../tests/activationSteps';
import { button, field, fillIn } from '../../../../tests/formSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const NUMBER = '12 digit Aadhaar Number';
const CAPTCHA = 'Enter the captcha shown above';

const notLinked = (page: Page) =>
  page.getByRole('checkbox', { name: 'My Aadhaar is not linked with my mobile number' });
const addressProof = (page: Page) =>
  page.getByRole('heading', { name: 'Authorized Signatory’s Address Proof' });

const openDocuments = (page: Page) => page.goto('/app/activation?tab=documentUpload');

test.beforeEach(({ page }) => signIn(page, demoSignIns.company));

/**
 * The default number is typed with spaces on purpose. The field drops them, so '1234 5678 9012' is
 * later read back as '123456789012'.
 */
async function askForCode(page: Page, captcha = 'sandbox', number = '1234 5678 9012') {
  await fillIn(page, { [NUMBER]: number, [CAPTCHA]: captcha });
  await button(page, 'Submit & Get OTP').click();
}

async function enterCode(page: Page, code: string) {
  await field(page, 'Enter OTP').fill(code);
  await button(page, 'Submit & Verify').click();
}

test('a person is verified by the right captcha and the right code', async ({ page, sandbox }) => {
  await openDocuments(page);
  // A wrong captcha comes first, to show that a refusal leaves the person on the captcha step,
  // where a new picture can be requested.
  await askForCode(page, 'sandcastle');
  await expect(page.getByText('Code did not match. Please enter new code')).toBeVisible();
  await button(page, 'Show another captcha').click();
  await expect(field(page, CAPTCHA)).toHaveValue('');
  await askForCode(page);

  const code = await sandbox.lastCode();
  // The wrong code must differ from the real one, whatever that is: if the real code is '111111',
  // '222222' is sent, and otherwise '111111'.
  await enterCode(page, code === '111111' ? '222222' : '111111');
  await expect(page.getByText('OTP entered is invalid')).toBeVisible();
  await enterCode(page, code);
  await expect(page.getByText('We have received your Aadhaar details')).toBeVisible();
  await expect(field(page, 'Aadhaar Number')).toHaveValue('XXXXXXXXXXXX');
  // Exactly one save is expected, so neither the refused captcha nor the refused code may have
  // written to the record.
  expect(await readSaves(sandbox)).toEqual([{ stakeholder: { isAadharLinked: true } }]);
});

test('after too many wrong codes the person begins again with the same number', async ({
  page,
}) => {
  await openDocuments(page);
  await askForCode(page);
  // Five wrong codes, counted from 0 to 4, use up the attempts and bring the person back to the
  // captcha step.
  for (let tries = 0; tries < 5; tries += 1) await enterCode(page, '000000');
  await expect(page.getByText('You have exceeded maximum attempts to submit OTP')).toBeVisible();
  // Starting again clears only the captcha. The number stays in the form and needn't be
  // remembered.
  await expect(field(page, NUMBER)).toHaveValue('123456789012');
  await expect(field(page, CAPTCHA)).toHaveValue('');
  await askForCode(page);
  // The code step is mounted anew, so the last wrong code must not reappear in it.
  await expect(field(page, 'Enter OTP')).toHaveValue('');
});

test('whom no code can reach proves the address by a document', async ({ page, sandbox }) => {
  await openDocuments(page);
  await askForCode(page, 'sandbox', '123456780002');
  await expect(page.getByText('This Aadhaar is not linked to a mobile number.')).toBeVisible();
  await expect(addressProof(page)).toBeHidden();
  await notLinked(page).click();
  await expect(addressProof(page)).toBeVisible();
  await expect(field(page, NUMBER)).toBeDisabled();
  expect(await readSaves(sandbox)).toEqual([{ stakeholder: { isAadharLinked: false } }]);

  // The box changes before the save is answered, so a refused save leaves the screen and the
  // stored record apart for a while.
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'refusal', message: 'Not today' });
  await notLinked(page).click();
  await expect(page.getByText('Not today')).toBeVisible();
  // Opening the form again drops the local choice. The record still says `isAadharLinked: false`,
  // so the box is ticked once more.
  await openDocuments(page);
  await expect(notLinked(page)).toBeChecked();
  await notLinked(page).click();
  await expect(addressProof(page)).toBeHidden();
});

test('while the service is down, documents do', async ({ page, sandbox }) => {
  const notice = page.getByText('The Aadhaar database is not working at the moment');
  // This has to be set before the page opens, since the first captcha is requested as soon as the
  // card appears.
  await sandbox.fail('aadhaarCaptchaV2', { kind: 'network' });
  await openDocuments(page);
  await expect(notice).toBeVisible();
  await expect(addressProof(page)).toBeVisible();
  // Falling back to documents is kept on the page only and must not be saved as the merchant's own
  // answer.
  expect(await readSaves(sandbox)).toEqual([]);

  await openDocuments(page);
  const anotherCaptcha = button(page, 'Show another captcha');
  await expect(anotherCaptcha).toBeVisible();
  await sandbox.fail('aadhaarCaptchaV2', { kind: 'network' });
  // The answer is held back so that the box can be ticked and unticked while the request is still
  // running. The late failure must then bring up the documents even though the box is no longer
  // ticked.
  const failure = await sandbox.hold('aadhaarCaptchaV2');
  await anotherCaptcha.click();
  await notLinked(page).click();
  await expect(addressProof(page)).toBeVisible();
  await notLinked(page).click();
  await failure.release();
  await expect(notice).toBeVisible();
  await expect(addressProof(page)).toBeVisible();
});

test('a verified person stays verified when the news of it was lost', async ({ page, sandbox }) => {
  await openDocuments(page);
  await askForCode(page);
  // Only the save that follows the check fails here. The check itself has succeeded, and the card
  // has to show that.
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'network' });
  await enterCode(page, await sandbox.lastCode());
  await expect(page.getByText('We have received your Aadhaar details')).toBeVisible();
});
