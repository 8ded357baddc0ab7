/*
 * Runs the document slots of the kit page against a real browser file dialog and a sandbox that
 * stands in for the server and the device. Most tests follow the same path: open the sheet from a
 * slot, press a source, answer the dialog, then read what the page says it holds or has uploaded.
 * The GSTIN slot only holds its file, while the cheque slot sends it at once.
 */
import { truncateSync, writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, signIn, test } from '../../../tests/screenTest';

/**
 * 25 megabytes of 1024 * 1024 bytes, which must match the limit given to the picker in the sheet's
 * provider.
 */
const LARGEST = 26_214_400;

const pdf = { name: 'cheque.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7') };
const photo = { name: 'new cheque.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('JPEG') };

type Row = 'Open Camera' | 'Choose from Gallery' | 'Upload File';

const sheet = (page: Page) => page.getByRole('dialog');
const pressRow = (page: Page, row: Row) => sheet(page).getByRole('button', { name: row }).click();

/** Opens the sheet behind an upload button and the browser's dialog behind one of its rows. */
async function openChooser(page: Page, slot: string, row: Row = 'Upload File') {
  await page.getByRole('button', { name: slot }).click();
  // The wait begins before the press; begun after it, it could miss a dialog that opens at once.
  const chooser = page.waitForEvent('filechooser');
  await pressRow(page, row);
  return chooser;
}

/** A file of this many zeros, which takes no time to write. */
function createFile(path: string, size: number) {
  writeFileSync(path, '');
  // Truncating to a size beyond the end lengthens the file, and the added part reads as zeros.
  truncateSync(path, size);
  return path;
}

test.beforeEach(async ({ page }) => {
  await signIn(page);
  // Waits for the signed-in home screen, so that the sign-in is complete before the page is left.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto('/kit/Files');
});

test('a document is held, removed and chosen anew', async ({ page, sandbox }) => {
  const slot = 'Upload GSTIN certificate';
  const held = page.getByText('Held:');

  await (await openChooser(page, slot)).setFiles(pdf);
  await expect(held).toHaveText('Held: cheque.pdf, application/pdf');
  await expect(sheet(page)).toBeHidden();

  await page.getByRole('button', { name: 'Remove file' }).first().click();
  await expect(held).toHaveText('Held: nothing');

  await (await openChooser(page, slot, 'Choose from Gallery')).setFiles(photo);
  await expect(held).toHaveText('Held: new cheque.jpg, image/jpeg');

  // One view is expected for each opening, and the sheet was opened twice: once for the PDF and
  // once for the photo. The count is polled because the events may arrive after the page has
  // changed.
  const countViews = async () =>
    (await sandbox.received()).events.filter(
      ({ screen }) => screen === 'Document Upload Bottom Sheet',
    ).length;
  await expect.poll(countViews).toBe(2);
});

test('a wrong or too large file is refused, and one at the limit taken', async ({ page }, info) => {
  const slot = 'Upload GSTIN certificate';
  const text = { name: 'notes.txt', mimeType: 'text/plain', buffer: Buffer.from('Notes') };
  // This refusal carries none of the camera codes, so the picker falls back to its general
  // message.
  await (await openChooser(page, slot)).setFiles(text);
  await expect(page.getByText("Something went wrong, couldn't select the file")).toBeVisible();

  // At 26,214,401 bytes it is one over; the picker compares with <=, so the file of exactly
  // 26,214,400 bytes below still passes.
  const tooLarge = createFile(info.outputPath('too-large.pdf'), LARGEST + 1);
  await (await openChooser(page, slot)).setFiles(tooLarge);
  await expect(page.getByText('File size cannot be greater than 25 MB')).toBeVisible();
  await expect(page.getByText('Held: nothing')).toBeVisible();

  const largest = createFile(info.outputPath('largest.pdf'), LARGEST);
  await (await openChooser(page, 'Upload cheque')).setFiles(largest);
  await expect(page.getByText(/Uploaded: file_/)).toBeVisible();
});

test('whoever changes their mind finds the sheet as it was', async ({ page }) => {
  let dialogs = 0;
  page.on('filechooser', () => {
    dialogs += 1;
  });
  await page.getByRole('button', { name: 'Upload GSTIN certificate' }).click();
  const row = sheet(page).getByRole('button', { name: 'Upload File' });
  const opened = page.waitForEvent('filechooser');
  // The second press comes while the picker is busy and is dropped, and so is the press on the
  // gallery row after it. That leaves one dialog for three presses.
  await row.dblclick();
  await opened;
  await pressRow(page, 'Choose from Gallery');
  expect(dialogs).toBe(1);

  // Sends by hand the event with which a browser reports a cancelled dialog. It frees the picker,
  // and as the slot gives no onCancel the sheet stays open for another try.
  await page.locator('input[type=file]').dispatchEvent('cancel');
  await expect(row).toBeVisible();
  const again = page.waitForEvent('filechooser');
  await row.click();
  await (await again).setFiles(pdf);
  await expect(page.getByText('Held: cheque.pdf')).toBeVisible();
});

test('a dialog whose end no browser reports can be opened again from the next sheet', async ({
  page,
}) => {
  const row = sheet(page).getByRole('button', { name: 'Upload File' });
  const openDialog = async () => {
    await page.getByRole('button', { name: 'Upload GSTIN certificate' }).click();
    const dialog = page.waitForEvent('filechooser');
    await row.click();
    return dialog;
  };
  // This dialog is left without an answer or a cancel event, so the picker still counts as busy.
  await openDialog();
  // A point near the top, outside the sheet, so the click lands on the backdrop and closes it.
  // Only the next open frees the picker; without that, the press on the row would be ignored and
  // the second wait would time out.
  await page.mouse.click(195, 60);
  await expect(row).toBeHidden();
  await (await openDialog()).setFiles(pdf);
  await expect(page.getByText('Held: cheque.pdf')).toBeVisible();
});

// The codes are the keys by which the picker looks up its message; each failure must also close
// the sheet.
for (const [code, message] of [
  ['camera_unavailable', 'Camera is not available on your phone'],
  ['permission', 'Allow camera permissions from your settings'],
  ['others', 'Something went wrong, camera is not responding'],
]) {
  test(`a camera's failure "${code}" is told`, async ({ page, sandbox }) => {
    await sandbox.device('cameraFailure', code);
    await page.getByRole('button', { name: 'Upload GSTIN certificate' }).click();
    await pressRow(page, 'Open Camera');
    // The fallback is there for the type alone, as every pair above has a message.
    await expect(page.getByText(message ?? '')).toBeVisible();
    await expect(sheet(page)).toBeHidden();
  });
}

test('a failed upload leaves the slot empty for the next try', async ({ page, sandbox }) => {
  const uploaded = page.getByText('Uploaded:');
  await sandbox.fail('merchantDocumentUpload', { kind: 'refusal', message: 'The scan is blurred' });
  // Holding the answer back keeps the upload under way long enough to see its loading state; the
  // refusal comes only after release.
  const refusal = await sandbox.hold('merchantDocumentUpload');
  await (await openChooser(page, 'Upload cheque')).setFiles(pdf);
  await expect(page.getByText('Uploading File').first()).toBeVisible();
  await refusal.release();
  await expect(page.getByText('The scan is blurred')).toBeVisible();

  await (await openChooser(page, 'Upload cheque')).setFiles(photo);
  await expect(uploaded).toHaveText(/file_/);
  const { requests } = await sandbox.received();
  // Holds the refused attempt as well as the successful one, in the order sent, which shows that
  // the second try carried the new file and not the old.
  const sent = requests.filter(({ field }) => field === 'merchantDocumentUpload');
  expect(sent.map(({ variables }) => variables.document)).toEqual([
    { name: 'cheque.pdf', type: 'application/pdf', size: pdf.buffer.length },
    { name: 'new cheque.jpg', type: 'image/jpeg', size: photo.buffer.length },
  ]);

  // Reads the stored document back by the id on the page and compares its bytes, since name, type
  // and size alone would not prove that the content arrived.
  const id = (await uploaded.innerText()).replace('Uploaded: ', '');
  const kept = await page.request.get(`/website/documents/${id}`);
  expect(await kept.body()).toEqual(photo.buffer);
});
