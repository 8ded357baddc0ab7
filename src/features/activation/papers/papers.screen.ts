/*
 * Drives the documents step in a browser, with a sandbox that can fail a request or hold back its
 * answer. The tests follow a file through upload and removal, switch the proof while an upload is
 * under way, and leave and re-enter the GSTIN entry.
 */
import type { Page } from '@playwright/test';
import { DOCUMENTS_TAB, openDocuments } from '../../../../tests/activationSteps';
import { button, choose, giveFile } from '../../../../tests/formSteps';
import { expect, test } from '../../../../tests/screenTest';

/**
 * Climbs two elements from the heading to the card, so a change of nesting between them breaks the
 * lookups below.
 */
const card = (page: Page, title: string) =>
  page.getByRole('heading', { name: title, exact: true }).locator('xpath=../..');

/**
 * The exact name finds only empty places, as "File Uploaded" would match a loose search for
 * "Upload".
 */
const places = (page: Page, title: string) =>
  card(page, title).getByRole('button', { name: 'Upload', exact: true });

test('a paper is handed in, taken back and handed in anew', async ({ page, sandbox }) => {
  const pan = 'Personal PAN';
  await openDocuments(page, 'proprietor');
  await giveFile(page, places(page, pan));
  await expect(card(page, pan)).toContainText('File Uploaded');
  await page.goto(DOCUMENTS_TAB);
  await expect(card(page, pan)).toContainText('File Uploaded');

  // A refused deletion has to show the server's message and leave the file where it was.
  await sandbox.fail('merchantActivationDocumentDelete', { kind: 'refusal', message: 'Not now' });
  await card(page, pan).getByRole('button', { name: 'Remove file' }).click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(card(page, pan)).toContainText('File Uploaded');

  // With the answer lost, the place must still turn empty, since loading the record again can show
  // that the file is gone.
  await sandbox.fail('merchantActivationDocumentDelete', { kind: 'lost' });
  await card(page, pan).getByRole('button', { name: 'Remove file' }).click();
  await expect(places(page, pan)).toBeVisible();
  await page.goto(DOCUMENTS_TAB);
  await giveFile(page, places(page, pan));
  await expect(card(page, pan)).toContainText('File Uploaded');
});

test('a file belongs to the paper for which it was picked', async ({ page, sandbox }) => {
  const proof = 'Authorized Signatory’s Address Proof';
  await openDocuments(page, 'trust');
  // Holding the answer keeps the upload under way while the proof is switched.
  const answer = await sandbox.hold('merchantActivationDocumentUpload');
  await giveFile(page, places(page, proof).first());
  await choose(page, 'Choose Proof Type, Aadhaar', 'Passport');
  await expect(card(page, proof)).toContainText('Uploading File');
  await answer.release();
  // Both places of the passport must be empty: the file that has just arrived was picked for
  // Aadhaar.
  await expect(places(page, proof)).toHaveCount(2);

  // Back at Aadhaar, one of its two places holds the file and the other is still free.
  await choose(page, 'Choose Proof Type, Passport', 'Aadhaar');
  await expect(places(page, proof)).toHaveCount(1);
  await expect(card(page, proof)).toContainText('File Uploaded');
});

test('a proprietor names the GSTIN that its certificate is about', async ({ page }) => {
  const gstin = 'GST Identification Number (GSTIN)';
  await openDocuments(page, 'proprietor');
  await choose(page, gstin, 'Others');
  await page.getByRole('textbox', { name: gstin }).fill('29ABCPK4321K1Z9');
  await expect(button(page, 'Submit KYC')).toBeEnabled();

  await choose(page, 'Choose Proof Type, GST Certificate', 'Shop Establishment Act Certificate');
  await expect(page.getByRole('textbox', { name: gstin })).toBeHidden();
  // `GstinEntry` was taken off the screen in between and has lost its "Others" flag. The text
  // field returns because the form kept the number and the number isn't on the server's list.
  await choose(page, 'Choose Proof Type, Shop Establishment Act Certificate', 'GST Certificate');
  await expect(page.getByRole('textbox', { name: gstin })).toHaveValue('29ABCPK4321K1Z9');
});
