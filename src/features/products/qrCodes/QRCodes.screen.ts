/*
 * Drives the QR code screens in a browser against a sandbox that can be told to fail requests and
 * that records what it received. One test covers a merchant with codes, from a failed load to a
 * new code; the other follows the automatic first code through two failures to success. Each
 * failure has to be set up before the step that sends the request it is meant for.
 */
import type { Page } from '@playwright/test';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

/**
 * Matches by the start of the label, as the carousel puts a code's description after the title.
 */
const codes = (page: Page) => page.getByRole('img', { name: /^QR Code/ });

async function openProduct(page: Page) {
  await signIn(page);
  await page.getByRole('tab', { name: 'Products' }).click();
  await page.getByRole('button', { name: /^QR Code/ }).click();
}

/**
 * Counts what reached the sandbox, including requests it was told to fail.
 */
const countRequests = async (sandbox: Sandbox, name: string) =>
  (await sandbox.received()).requests.filter(({ field }) => field === name).length;

test('the codes that can be paid by are there, with what was just made', async ({
  page,
  sandbox,
}) => {
  await sandbox.fail('qrCodes', { kind: 'graphql' });
  await openProduct(page);
  await page.getByRole('button', { name: 'Retry' }).click();
  // Of three, one has been paid.
  await expect(codes(page)).toHaveCount(2);
  await expect(codes(page).first()).toBeInViewport({ ratio: 0.9 });

  await page.getByRole('button', { name: 'Create QR' }).click();
  await page.getByRole('button', { name: 'Create QR Code' }).click();
  await page.getByRole('button', { name: 'View All QR Codes' }).click();
  await expect(codes(page)).toHaveCount(3);
});

test('who has just learnt of codes is given a first one, and no second', async ({
  page,
  sandbox,
}) => {
  await sandbox.fail('merchantConfig', { kind: 'network', times: 9 });
  await signIn(page, demoSignIns.justActivated);
  await page.getByRole('button', { name: 'QR Code' }).click();
  // Set before the dialog is left, because the list screen orders the first code as soon as it has
  // loaded an empty list.
  await sandbox.fail('qrCodeCreate', { kind: 'refusal', message: 'The bank is asleep' });
  await page.getByRole('dialog').getByRole('button').last().click();
  await expect(page.getByText('The bank is asleep')).toBeVisible();
  await expect(page.getByText('No QR codes created yet')).toBeVisible();

  // Each visit tries again.
  const comeBack = async () => {
    // The header and the empty state both have a button of this name, hence `last()`. Going there
    // and back brings the list to the front again, which reloads it.
    await page.getByRole('button', { name: 'Create QR' }).last().click();
    await page.goBack();
  };
  await sandbox.fail('qrCodeCreate', { kind: 'graphql', message: 'The bank is closed' });
  await comeBack();
  await expect(page.getByText('The bank is closed')).toBeVisible();
  await comeBack();
  await expect(codes(page)).toHaveCount(1);
  // One refusal, one error and one success make three; a fourth would mean that a second code had
  // been ordered.
  expect(await countRequests(sandbox, 'qrCodeCreate')).toBe(3);

  const readFailures = async () =>
    (await sandbox.received()).events
      .filter(({ properties }) => properties?.status === 'Failure')
      .map(({ objectName, properties }) => [objectName, properties?.errorMessage]);
  // The refusal is missing here because it came with an answer, and the screen tracks only
  // failures without one.
  await expect.poll(readFailures).toEqual([['QR Code List Fetch', 'The bank is closed']]);
});
