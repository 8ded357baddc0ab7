/*
 * Drives the document cards on the `/kit/DocumentCards` page in a browser, against a sandbox that
 * records the requests it receives and can be told to fail or delay one. A hook signs in and opens
 * that page before each test. The helpers find buttons inside the card of a given title, since
 * several cards carry the same ones. The tests then check both what the page shows and, through
 * `readRequests`, what was sent.
 */
import type { Page } from '@playwright/test';
import { button, choose } from '../../../../tests/activationSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

/**
 * Built in memory, so the tests need no file on disk. The content is nothing but the header of a
 * PDF.
 */
const scan = { name: 'scan.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7') };

/** The card of this title, up to its last line. */
const card = (page: Page, title: string) =>
  page.getByRole('heading', { name: title, exact: true }).locator('xpath=../..');

const upload = (page: Page, title: string) =>
  card(page, title).getByRole('button', { name: 'Upload', exact: true });

const removal = (page: Page, title: string) =>
  card(page, title).getByRole('button', { name: 'Remove file' });

/**
 * A card can show two Upload buttons, as the one for a passport does, so this takes the first. The
 * wait for the file chooser starts before the click that opens it; started afterwards, it could
 * miss the event and hang.
 */
async function handIn(page: Page, title: string) {
  await upload(page, title).first().click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload File').click();
  await (await chooser).setFiles(scan);
}

/**
 * Gives the variables of the requests recorded for one GraphQL field, and an empty list if there
 * were none.
 */
async function readRequests(sandbox: Sandbox, field: string) {
  const { requests } = await sandbox.received();
  return requests.filter((request) => request.field === field).map(({ variables }) => variables);
}

// The Home tab shows that the sign-in is through. Going to the other page before that could cut it
// short.
test.beforeEach(async ({ page }) => {
  await signIn(page, demoSignIns.proprietor);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto('/kit/DocumentCards');
});

test('a paper is handed in, taken back and handed in anew', async ({ page, sandbox }) => {
  await handIn(page, 'Personal PAN');
  await expect(card(page, 'Personal PAN')).toContainText('File Uploaded');
  // After a reload the page has lost its own state, so the card can only know of the file from
  // what was stored.
  await page.reload();
  await expect(card(page, 'Personal PAN')).toContainText('File Uploaded');

  await removal(page, 'Personal PAN').click();
  await expect(upload(page, 'Personal PAN')).toBeVisible();
  await page.reload();
  await handIn(page, 'Personal PAN');
  await expect(card(page, 'Personal PAN')).toContainText('File Uploaded');
  expect(await readRequests(sandbox, 'merchantActivationDocumentDelete')).toHaveLength(1);
});

test('another paper for a reviewer counts only once it has arrived', async ({ page, sandbox }) => {
  const pan = card(page, 'Business PAN');
  await handIn(page, 'Business PAN');
  await expect(page.getByText('Heard: businessPan uploaded')).toBeVisible();
  await page.reload();
  await button(page, 'Have a reviewer ask').click();

  // In both rounds the upload fails, and the card must offer Upload again and report nothing. Only
  // a refusal shows the sandbox's message; a lost request shows the offline notice instead.
  for (const [kind, notice] of [
    ['refusal', 'The scan is blurred'],
    ['lost', 'You seem to be offline'],
  ] as const) {
    // The delay of half a second keeps the upload going long enough for `Uploading File` to be
    // seen.
    const failure = { kind, message: 'The scan is blurred', delayMs: 500 };
    await sandbox.fail('merchantActivationDocumentUpload', failure);
    await handIn(page, 'Business PAN');
    await expect(pan).toContainText('Uploading File');
    await expect(upload(page, 'Business PAN')).toBeVisible();
    await expect(page.getByText(notice)).toBeVisible();
    await expect(page.getByText('Heard: nothing')).toBeVisible();
  }

  await handIn(page, 'Business PAN');
  await expect(pan).toContainText('File Uploaded');
  await expect(page.getByText('Heard: businessPan uploaded')).toBeVisible();

  await removal(page, 'Business PAN').click();
  await expect(page.getByText('Heard: businessPan removed')).toBeVisible();
  await expect(upload(page, 'Business PAN')).toBeVisible();
  // Taking back a paper handed in for a reviewer is reported to the page, but sends no delete
  // request, unlike the removal in the first test.
  expect(await readRequests(sandbox, 'merchantActivationDocumentDelete')).toEqual([]);
});

test('a file belongs to the paper for which it was picked', async ({ page, sandbox }) => {
  const title = 'Authorized Signatory’s Address Proof';
  // Two seconds leave time to choose another proof type while the file is still on its way.
  await sandbox.fail('merchantActivationDocumentUpload', { kind: 'delay', delayMs: 2000 });
  await handIn(page, title);
  await choose(page, 'Choose Proof Type, Aadhaar', 'Passport');
  await expect(page.getByText('Heard: aadharFront uploaded')).toBeVisible();
  // Neither side of the passport may have taken the file: both Upload buttons are still there.
  // Back at Aadhaar one is left, because the front is filled.
  await expect(upload(page, title)).toHaveCount(2);

  await choose(page, 'Choose Proof Type, Passport', 'Aadhaar');
  await expect(upload(page, title)).toHaveCount(1);
  await expect(card(page, title)).toContainText('File Uploaded');
  const [sent] = await readRequests(sandbox, 'merchantActivationDocumentUpload');
  expect(sent).toMatchObject({ name: 'aadharFront' });
});

test('a proprietor names the GSTIN that its certificate is about', async ({ page }) => {
  const gstin = 'GST Identification Number (GSTIN)';
  await choose(page, gstin, 'Others');
  await page.getByRole('textbox', { name: gstin }).fill('29ABCDE1234F1Z5');

  // The GSTIN field goes away with the certificate it belongs to, yet the typed value and the
  // choice of `Others` must outlast that.
  await choose(page, 'Choose Proof Type, GST Certificate', 'Shop Establishment Act Certificate');
  await expect(page.getByRole('textbox', { name: gstin })).toBeHidden();
  await choose(page, 'Choose Proof Type, Shop Establishment Act Certificate', 'GST Certificate');
  await expect(page.getByRole('textbox', { name: gstin })).toHaveValue('29ABCDE1234F1Z5');
  await expect(button(page, `${gstin}, Others`)).toBeVisible();
});
