/*
 * Walks through a change of bank account in the browser, from the form over the rupee test to
 * success, to the error sheet or to the upload of papers. The number typed picks the outcome,
 * because the sandbox answers by account number. Tests also have the sandbox hold, lose or refuse
 * an answer, and read from it what the app sent and reported.
 */
import type { Page } from '@playwright/test';
import {
  NEW_ACCOUNT,
  OLD_ACCOUNT,
  openBankAccountForm,
  readAccountChanges,
} from '../../../../../tests/bankAccountChange';
import { catchUp } from '../../../../../tests/catchUp';
import { button, fillIn } from '../../../../../tests/formSteps';
import { expect, type Sandbox, test } from '../../../../../tests/screenTest';

/**
 * The sandbox answers this number with a failure, which the app takes for a rupee test that proved
 * nothing.
 */
const UNPROVED = '123456780070';

const submit = (page: Page) => button(page, 'Submit and verify');

/**
 * Fills both fields alike, since a mismatch keeps the button disabled. What was typed before is
 * replaced, so it can be called again on the same form.
 */
async function tryAccount(page: Page, accountNumber: string) {
  await page.getByLabel('Account Number', { exact: true }).fill(accountNumber);
  await page.getByLabel('Confirm Account Number').fill(accountNumber);
  await submit(page).click();
}

/** Opens the browser's dialog from the sheet that asks where the proof is to come from. */
async function openChooser(page: Page, row: string) {
  // The wait begins before the click and is awaited after it. Begun later, it could miss a dialog
  // that opens during the click.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByRole('button', { name: row }).click();
  return chooser;
}

/**
 * Ends with the submit, so a failure meant for this upload has to be set up in the sandbox before
 * the call.
 */
async function sendLetter(page: Page) {
  await page.getByRole('radio', { name: 'Bank verification letter' }).click();
  await button(page, 'Upload File').click();
  const letter = { name: 'letter.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') };
  await (await openChooser(page, 'Upload File')).setFiles(letter);
  await button(page, 'Submit for verification').click();
}

/**
 * Gives one title for each opening of the error sheet, in order, so a test can tell how often it
 * opened as well as why.
 */
async function readSheetTitles(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events
    .filter(({ objectName }) => objectName === 'Penny Test Error')
    .map(({ properties }) => properties?.errorMessage);
}

test.beforeEach(async ({ page, sandbox }) => {
  // Set before the form is opened, so that the flag is in place when the app chooses which form to
  // show.
  await sandbox.remoteConfig({ feature_enable_bank_account_update_v2: true });
  await openBankAccountForm(page, sandbox);
});

test('a rupee proves the account, and the merchant says when to go on', async ({
  page,
  sandbox,
}) => {
  // The PAN has ten characters; places 3 up to 7 are hidden, which leaves ABC in front and 34F at
  // the end.
  await expect(page.getByText('the business PAN holder ABCXXXX34F only')).toBeVisible();
  await page.getByLabel('Account Number', { exact: true }).fill(NEW_ACCOUNT);
  await page.getByLabel('Confirm Account Number').fill(UNPROVED);
  await page.getByLabel('Confirm Account Number').blur();
  await expect(page.getByText('Account number does not match')).toBeVisible();
  await expect(submit(page)).toBeDisabled();

  await tryAccount(page, NEW_ACCOUNT);
  await button(page, 'Okay, got it').click();
  await expect(page.getByText(NEW_ACCOUNT)).toBeVisible();
  await expect(page.getByText('active on your account ending with **999')).toBeVisible();
  // Exactly one request may go out, and it has to ask for an answer at once. The account number
  // reads as stars in this record.
  expect(await readAccountChanges(sandbox)).toEqual([
    {
      accountNumber: '***',
      ifscCode: 'KESB0000123',
      beneficiaryName: 'Ember & Oak',
      isSyncOnly: true,
    },
  ]);
});

test('nothing is sent while a bank is still looked for', async ({ page, sandbox }) => {
  await page.getByLabel('Account Number', { exact: true }).fill(NEW_ACCOUNT);
  await page.getByLabel('Confirm Account Number').fill(NEW_ACCOUNT);
  await expect(submit(page)).toBeEnabled();
  // Held only once the form is valid, so the open lookup is what disables the button again.
  const answer = await sandbox.hold('bankDetails');
  await fillIn(page, { 'IFSC Code': 'KESB0000999' });
  await expect(page.getByText('Fetching bank details...')).toBeVisible();
  await expect(submit(page)).toBeDisabled();
  await answer.release();
  await expect(page.getByText('Incorrect IFSC code. Try again')).toBeVisible();
  await expect(submit(page)).toBeDisabled();
});

test('an account that fails twice is proved by papers; refusals don’t count', async ({
  page,
  sandbox,
}) => {
  // The count of failed tests goes 0 for the blocked account, 1 for the unproved one, still 1 for
  // the refusal, then 2, which leads to the upload page.
  await tryAccount(page, '123456780005');
  await expect(page.getByText('Account blocked/frozen')).toBeVisible();
  // Escape must not close the sheet: the next line still needs its button.
  await page.keyboard.press('Escape');
  await button(page, 'Change Details').click();
  await tryAccount(page, UNPROVED);
  await button(page, 'Try Again').click();
  await tryAccount(page, '123456780040');
  await button(page, 'Change Details').click();
  await tryAccount(page, UNPROVED);
  await expect(page.getByText('Submit bank account proof for verification')).toBeVisible();
  // Four tries give three sheets, as the last one went straight to the upload. The refusal and the
  // failed test share a title here; only their buttons differ.
  await expect
    .poll(() => readSheetTitles(sandbox))
    .toEqual([
      'Account blocked/frozen',
      'Couldn’t verify bank account',
      'Couldn’t verify bank account',
    ]);

  // Only the first upload is refused. The file stays chosen, so the second press sends it again
  // without another pick.
  await sandbox.fail('merchantBankAccountDocumentUpload', { kind: 'refusal' });
  await sendLetter(page);
  await expect(page.getByText('Error uploading document, please try again.')).toBeVisible();
  await button(page, 'Submit for verification').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Your bank account change request is under review')).toBeVisible();
  await expect(page.getByText(OLD_ACCOUNT)).toBeVisible();
});

test('a wrong proof leaves the choice open, and a new kind asks for its own file', async ({
  page,
}) => {
  // A single failure is enough to reach the upload, by way of the sheet's own button.
  await tryAccount(page, UNPROVED);
  await button(page, 'Upload bank account proof').click();
  const video = page.getByRole('radio', { name: 'Video of cancelled cheque' });
  await expect(video).toBeChecked();
  await button(page, 'Upload File').click();
  const notes = { name: 'notes.txt', mimeType: 'text/plain', buffer: Buffer.from('Notes') };
  await (await openChooser(page, 'Upload File')).setFiles(notes);
  await expect(page.getByText("Something went wrong, couldn't select the file")).toBeVisible();

  // The browser never tells what has become of its dialog.
  await openChooser(page, 'Choose from Gallery');
  // Presses the corner of the page, outside the sheet, to close it. The unanswered dialog must not
  // keep the next one from opening.
  await page.mouse.click(5, 5);
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Upload File').click();
  const film = { name: 'cheque.mp4', mimeType: 'video/mp4', buffer: Buffer.from('MP4') };
  await (await openChooser(page, 'Open Camera')).setFiles(film);
  await expect(button(page, 'Submit for verification')).toBeEnabled();
  // Pressing a kind drops the film that was picked, so the button is disabled once more.
  await video.click();
  await expect(button(page, 'Submit for verification')).toBeDisabled();
});

test('a lost answer is found in the record', async ({ page, sandbox }) => {
  // The change is made but its answer never arrives, so the success shown here can come only from
  // looking the account up in the record.
  await sandbox.fail('merchantBankAccountUpdate', { kind: 'lost' });
  await tryAccount(page, NEW_ACCOUNT);
  await button(page, 'Okay, got it').click();
  await expect(page.getByText('active on your account ending with **999')).toBeVisible();
});

test('so is a proof whose answer got lost', async ({ page, sandbox }) => {
  await tryAccount(page, UNPROVED);
  await button(page, 'Upload bank account proof').click();
  await sandbox.fail('merchantBankAccountDocumentUpload', { kind: 'lost' });
  await sendLetter(page);
  await button(page, 'Continue').click();
  await expect(page.getByText('Your bank account change request is under review')).toBeVisible();
});

// A failure is an answer that says no, a refusal is an error with a code. They take different
// paths in the app, and neither may open anything here.
for (const [outcome, accountNumber, reason] of [
  ['failure', UNPROVED, 'The account is in another name.'],
  ['refusal', '123456780007', 'The account is closed'],
] as const) {
  test(`a ${outcome} that comes after the merchant has left opens nothing, and is told`, async ({
    page,
    sandbox,
  }) => {
    await page.clock.install();
    const answer = await sandbox.hold('merchantBankAccountUpdate');
    await tryAccount(page, accountNumber);
    await expect(page.getByText('Verifying bank details')).toBeVisible();
    // Leaves the verification screen and then the form while the answer is still held, so that it
    // comes when both are gone.
    await page.goBack();
    await button(page, 'Back').click();
    await expect(page.getByText(OLD_ACCOUNT)).toBeVisible();
    await answer.release();
    await catchUp(page);
    // Events leave in bursts.
    await page.clock.runFor(1000);
    await catchUp(page);
    await expect(page.getByRole('dialog')).toBeHidden();
    const news = `Request for a new bank account: not done. ${reason}`;
    await expect(page.getByText(news)).toBeVisible();
    // The hidden dialog alone could be one that had opened and closed; no reported title means
    // that the sheet never opened.
    expect(await readSheetTitles(sandbox)).toEqual([]);
  });
}
