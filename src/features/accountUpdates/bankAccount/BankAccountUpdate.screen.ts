/*
 * Drives the bank account form in a browser, from the typed number to what the merchant is told
 * about it. Every test starts from the open form. Where a test needs trouble, it tells the sandbox
 * to fail, hold or lose a named request before the step that sends it. Besides the texts on the
 * page, some tests check what the sandbox received, which shows a wrong or repeated request that
 * the page alone would hide.
 */
import type { Page } from '@playwright/test';
import {
  NEW_ACCOUNT,
  OLD_ACCOUNT,
  openBankAccountForm,
  readAccountChanges,
} from '../../../../tests/bankAccountChange';
import { catchUp } from '../../../../tests/catchUp';
import { button, field, fillIn } from '../../../../tests/formSteps';
import { homeTab, readReportsAbout } from '../../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../../tests/screenTest';
import { passStepUp } from '../../../../tests/stepUp';

const ACCOUNT = 'Account Number';
/**
 * A number that sends the change into review, where NEW_ACCOUNT goes through at once.
 */
const UNPROVED = '123456780070';

const update = (page: Page) => button(page, 'Update');

// The form comes with the IFSC and the holder's name filled in, which is why typing an account
// number is enough to enable the button in most tests.
test.beforeEach(({ page, sandbox }) => openBankAccountForm(page, sandbox));

test('an account that the bank knows counts at once, and goes to the server alone', async ({
  page,
  sandbox,
}) => {
  await expect(page.getByText('linked to ABCPXXXXXX')).toBeVisible();
  await expect(update(page)).toBeDisabled();
  // Typed with spaces on purpose: the field drops separators, and NEW_ACCOUNT has to show
  // afterwards.
  await fillIn(page, { [ACCOUNT]: '1234 5678 9999' });
  await button(page, 'Upload File').click();
  // The wait begins before the click and is awaited after it, since a chooser that opened before
  // anybody listened would be missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByRole('button', { name: 'Upload File' }).click();
  // The content is three bytes long, which is the size of 3 expected in the record below.
  const cheque = { name: 'cheque.png', mimeType: 'image/png', buffer: Buffer.from('PNG') };
  await (await chooser).setFiles(cheque);
  // The first thing that fails after the change reports what led to it.
  await sandbox.fail('merchantSelfServeWorkflowStatus', { kind: 'graphql' });
  await update(page).click();

  await expect(page.getByText('Bank account details changed')).toBeVisible();
  await expect(page.getByText(NEW_ACCOUNT)).toBeVisible();
  // The failed status request above makes a report that tells of the steps before it, and the full
  // account number must not be among them.
  expect(await readReportsAbout(sandbox, 'merchantBankAccountUpdate')).not.toContain(NEW_ACCOUNT);
  expect(await readAccountChanges(sandbox)).toEqual([
    {
      accountNumber: '***',
      ifscCode: 'KESB0000123',
      beneficiaryName: 'Ember & Oak',
      addressProofDocument: { name: 'cheque.png', type: 'image/png', size: 3 },
    },
  ]);
  await button(page, 'Back').click();
  await expect(homeTab(page)).toBeVisible();
});

test('an account that somebody has to look at leaves the old one in force', async ({ page }) => {
  await fillIn(page, { [ACCOUNT]: UNPROVED });
  await update(page).click();
  await expect(page.getByText('Reviewing your bank details')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByText('Your bank account details are under review')).toBeVisible();
  await expect(page.getByText(OLD_ACCOUNT)).toBeVisible();
});

test('what the bank or the server refuses can be corrected', async ({ page, sandbox }) => {
  // Both values are well formed, but no bank has this IFSC, so the button stays off although an
  // account number is there.
  await fillIn(page, { 'IFSC Code': 'KESB0000999', [ACCOUNT]: '123456780005' });
  await expect(page.getByText('The IFSC does not exists.')).toBeVisible();
  await expect(update(page)).toBeDisabled();
  // Nobody knows yet whether any bank has this one.
  await sandbox.fail('bankDetails', { kind: 'network' });
  // A lookup that fails counts as not found: the button needs a confirmed IFSC, not just a
  // plausible one.
  await fillIn(page, { 'IFSC Code': 'KAVB0000456' });
  await expect(page.getByText(/^Something went wrong/)).toBeVisible();
  await expect(update(page)).toBeDisabled();
  await fillIn(page, { 'IFSC Code': 'KESB0000123' });
  await update(page).click();
  await expect(page.getByRole('heading', { name: 'Account blocked or frozen' })).toBeVisible();
  await button(page, 'Change Bank Account').click();

  // The form stayed beneath the error screen, so the refused number is still there to be
  // corrected.
  await expect(field(page, ACCOUNT)).toHaveValue('123456780005');
  await fillIn(page, { [ACCOUNT]: '123456780009' });
  await update(page).click();
  await expect(page.getByText('The account is in another name.')).toBeVisible();

  // The server answers like this once the second factor has expired.
  await sandbox.fail('merchantBankAccountUpdate', { kind: 'graphql', message: 'Start again' });
  await update(page).click();
  await expect(page.getByText('Start again')).toBeVisible();
  await button(page, 'Verify again').click();
  // Back on the form after the second factor, the same change can be sent again without opening
  // the form anew.
  await passStepUp(page, sandbox, demoSignIns.secureOwner);
  await fillIn(page, { [ACCOUNT]: NEW_ACCOUNT });
  await update(page).click();
  await expect(page.getByText(NEW_ACCOUNT)).toBeVisible();
  const readErrors = async () =>
    (await sandbox.received()).events
      .filter(({ properties }) => properties?.status === 'failure')
      .map(({ properties }) => properties?.errorMessage);
  // Three attempts went wrong, but two are listed: the account in another name was an answer, and
  // answers aren't tracked as failures. The first entry has a code in front of its message, the
  // second has none. Polled, because events may reach the sandbox after the page has changed.
  await expect.poll(readErrors).toEqual(['KC05: The account is blocked or frozen', 'Start again']);
});

test('an answer that comes after the merchant has left opens nothing, and is told', async ({
  page,
  sandbox,
}) => {
  await fillIn(page, { [ACCOUNT]: NEW_ACCOUNT });
  // Installed before the press, so that the timers of the verification screen run on the fake
  // clock. The 1500 ms below then pass without waiting, and exceed the 1000 ms for which a success
  // is shown.
  await page.clock.install();
  const answer = await sandbox.hold('merchantBankAccountUpdate');
  await update(page).click();
  await expect(page.getByText('Verifying bank details')).toBeVisible();
  await page.goBack();
  // Going back while the answer is held uncovers the form with its values. Only then is the answer
  // released, which makes it a late one.
  await expect(field(page, ACCOUNT)).toHaveValue(NEW_ACCOUNT);
  await answer.release();
  await catchUp(page);
  // As long as the success would have shown before it leads on.
  await page.clock.runFor(1500);
  await expect(field(page, ACCOUNT)).toBeVisible();
  await expect(page.getByText('Request for a new bank account: done')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText(NEW_ACCOUNT)).toBeVisible();
});

// An account that counts at once and one that goes into review must both end in the same news as
// if the answer had arrived.
for (const [accountNumber, news] of [
  [NEW_ACCOUNT, 'Bank account details changed'],
  [UNPROVED, 'Reviewing your bank details'],
] as const) {
  test(`a lost answer is found in the record: ${news}`, async ({ page, sandbox }) => {
    await fillIn(page, { [ACCOUNT]: accountNumber });
    await sandbox.fail('merchantBankAccountUpdate', { kind: 'lost' });
    await update(page).click();
    await expect(page.getByText(news)).toBeVisible();
  });
}

test('as long as nobody can look, the change stays open, and the next press looks first', async ({
  page,
  sandbox,
}) => {
  await fillIn(page, { [ACCOUNT]: NEW_ACCOUNT });
  await sandbox.fail('merchantBankAccountUpdate', { kind: 'lost' });
  // With the answer lost and the record out of reach, the first press can't tell whether the
  // change was made.
  await sandbox.fail('merchantById', { kind: 'network', times: 2 });
  await update(page).click();
  await expect(page.getByText('We got no answer')).toBeVisible();
  await update(page).click();
  await expect(page.getByText('Bank account details changed')).toBeVisible();
  // Two presses but one change: the second press found the first one in the record instead of
  // sending it again.
  expect(await readAccountChanges(sandbox)).toHaveLength(1);
});

test('screens beneath keep to themselves what they couldn’t load', async ({ page, sandbox }) => {
  // Repeated failures keep the status unavailable while the screens beneath ask for it, so their
  // message has every chance to show up wrongly.
  await sandbox.fail('merchantSelfServeWorkflowStatus', {
    kind: 'graphql',
    message: 'No status',
    times: 9,
  });
  await fillIn(page, { [ACCOUNT]: '123456780009' });
  await update(page).click();
  await expect(page.getByText('The account is in another name.')).toBeVisible();
  // Without this pause the check for a hidden text could pass merely because the message hadn't
  // come yet.
  await catchUp(page);
  await expect(page.getByText('No status')).toBeHidden();
  await expect(page.getByText('The account is in another name.')).toBeVisible();
});
