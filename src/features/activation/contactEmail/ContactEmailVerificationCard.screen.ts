/*
 * Drives the contact e-mail card in a browser: sending a code, refused codes, a lost save, and
 * opting out of e-mails. Every test starts from the same signed-in demo merchant, whose unproved
 * address is already in the field. The sandbox steers the server's side by failing or holding a
 * named operation and by handing out the last code, and two tests compare the saves it has seen
 * with the exact changes expected.
 */
import type { Page } from '@playwright/test';
import { readSaves } from '../../../../tests/activationSteps';
import { catchUp } from '../../../../tests/catchUp';
import { button, field } from '../../../../tests/formSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const NEW_EMAIL = 'books@kiranreads.example';

const email = (page: Page) => field(page, 'Contact Email');
const wantsUpdates = (page: Page) =>
  page.getByRole('checkbox', { name: 'Send all important communication' });

// Waiting for the address makes sure that the record has loaded before a test types or clicks.
test.beforeEach(async ({ page }) => {
  await signIn(page, demoSignIns.individual);
  await page.goto('/app/activation?tab=documentUpload');
  await expect(email(page)).toHaveValue(demoSignIns.individual.email);
});

test('an address becomes the merchant’s once its code has come back', async ({ page, sandbox }) => {
  // Submitting with an unproved address must lead the merchant to the field, which takes the
  // focus.
  await button(page, 'Submit KYC').click();
  await expect(page.getByText('Please verify your Email ID to continue')).toHaveCount(2);
  await expect(email(page)).toBeFocused();

  // This address belongs to another demo user, so the refusal shows and the entry step stays open
  // for a new address.
  await email(page).fill(demoSignIns.owner.email);
  await button(page, 'Verify With OTP').click();
  await expect(page.getByText('The email has already been taken.')).toBeVisible();
  // The space at the end is deliberate: the code is later looked up under the trimmed address, and
  // the field must show it without the space.
  await email(page).fill(`${NEW_EMAIL} `);
  await button(page, 'Verify With OTP').click();

  await expect(email(page)).toBeDisabled();
  await field(page, 'Enter OTP').fill('wrong');
  await button(page, 'Submit OTP').click();
  await expect(page.getByText('This OTP is not correct.')).toBeVisible();
  // A refusal without a message of its own falls back to the general text. It hits one attempt
  // only, so the right code passes afterwards.
  await sandbox.fail('registerEmailVerify', { kind: 'refusal' });
  await button(page, 'Submit OTP').click();
  await expect(page.getByText('Please try again')).toBeVisible();
  await field(page, 'Enter OTP').fill(await sandbox.lastCode(NEW_EMAIL));
  await button(page, 'Submit OTP').click();
  await expect(page.getByText('Your Email ID is now verified')).toBeVisible();
  await expect(email(page)).toHaveValue(NEW_EMAIL);
  // One save in all: neither the wrong code nor the refused attempt may touch the record.
  expect(await readSaves(sandbox)).toEqual([{ contactPerson: { email: { value: NEW_EMAIL } } }]);

  await button(page, 'Submit KYC').click();
  await expect(page.getByText('Please save your Document Upload to continue')).toBeVisible();
});

test('who wants no e-mails has no address, also when a code was on its way', async ({
  page,
  sandbox,
}) => {
  // Holding the answer keeps the sending under way while the checkbox is cleared.
  const answer = await sandbox.hold('merchantContactEmailOtpSend');
  await button(page, 'Verify With OTP').click();
  await expect(email(page)).toBeDisabled();
  await wantsUpdates(page).click();
  await expect(email(page)).toBeHidden();
  // The answer now arrives after its step has closed. It must not open the code step when the
  // checkbox is ticked again.
  await answer.release();
  await catchUp(page);
  await wantsUpdates(page).click();
  await expect(email(page)).toHaveValue('');
  await expect(email(page)).toBeEnabled();
  await expect(field(page, 'Enter OTP')).toBeHidden();
  // Clearing the checkbox removed the address once, and ticking it again saves nothing.
  expect(await readSaves(sandbox)).toEqual([{ contactPerson: { email: { value: null } } }]);
});

test('an address that could not be taken back is taken back at the next try', async ({
  page,
  sandbox,
}) => {
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'refusal', message: 'Not today' });
  await wantsUpdates(page).click();
  await expect(page.getByText('Not today')).toBeVisible();
  // This click ticks the checkbox again and the next one clears it, which tries the removal a
  // second time.
  await wantsUpdates(page).click();
  await wantsUpdates(page).click();
  // The removal may still be under way at the first press, so the press is repeated until the form
  // moves on to its next demand. The short timeout keeps a round that came too early from using up
  // the time.
  await expect(async () => {
    await button(page, 'Submit KYC').click();
    const next = page.getByText('Please save your Document Upload to continue');
    await expect(next).toBeVisible({ timeout: 500 });
  }).toPass();
});

test('a proved address that could not be kept is not shown as kept', async ({ page, sandbox }) => {
  await button(page, 'Verify With OTP').click();
  await expect(field(page, 'Enter OTP')).toBeVisible();
  // Here the code itself is accepted and only the save after it fails, so the code step has to
  // stay open for another try.
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'refusal', message: 'Not today' });
  await field(page, 'Enter OTP').fill(await sandbox.lastCode());
  await button(page, 'Submit OTP').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(button(page, 'Submit OTP')).toBeEnabled();
});
