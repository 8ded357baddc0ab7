/*
 * Drives the clarification page in a browser against a sandbox server, from the card on the home
 * screen to the answer the server receives. Before each test the owner signs in and opens the
 * card, so the tests begin on the form with the reviewer's question in view. The helpers fill in
 * the form, while the sandbox refuses, loses or holds back requests and lists what it received.
 * The later tests look at what becomes of an answer whose sender no longer watches the form.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../tests/catchUp';
import { button, field, tab } from '../../../../tests/formSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

/**
 * At 58 characters it passes the minimum of 50, so tests that send it get past the comment check.
 */
const ANSWER = 'Page 2 is on the back of page 1, so both are in this file.';
const CARD = 'Incomplete GST details';
const SLOT = 'Upload GSTIN certificate';

const submit = (page: Page) => button(page, 'Save And Verify');

/**
 * Waits for the file chooser before the click that opens it, because an event fired before anyone
 * listens would be missed. The promise is therefore awaited only after the click.
 */
async function upload(page: Page) {
  await button(page, SLOT).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload File').click();
  const pdf = { name: 'gst.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7') };
  await (await chooser).setFiles(pdf);
}

async function comment(page: Page, text: string) {
  await button(page, 'Add comment').click();
  await field(page, 'Write your issue').fill(text);
}

/**
 * A press also logs a Request event under the same object name, so the action name has to be
 * compared too.
 */
async function readResults(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events.filter(
    ({ objectName, actionName }) =>
      objectName === 'Self Serve Needs Clarification Submit' && actionName === 'Result',
  );
}

test.beforeEach(async ({ page }) => {
  await signIn(page, demoSignIns.twoFactorOwner);
  await page.getByText(CARD).click();
  await expect(page.getByText('Page 2 of the certificate is missing.')).toBeVisible();
});

test('a reviewer gets a comment that says something, and the document', async ({
  page,
  sandbox,
}) => {
  await expect(submit(page)).toBeDisabled();
  await upload(page);
  await submit(page).click();
  await expect(page.getByText('Please add a comment')).toBeVisible();

  const tooShort = page.getByText('Comment should have at least 50 characters');
  // With its spaces this is 51 characters long, but 49 once trimmed, so it must still be refused.
  await comment(page, ` ${'x'.repeat(49)} `);
  await submit(page).click();
  await expect(tooShort).toBeVisible();
  await field(page, 'Write your issue').fill(`${ANSWER} `);
  await expect(tooShort).toBeHidden();
  await submit(page).click();

  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page.getByText(CARD)).toBeHidden();
  const { requests } = await sandbox.received();
  // The trailing space is expected back below, since trimming serves only to measure the comment.
  // Here field is the name of the requested GraphQL field, not the form helper.
  const answers = requests.filter(({ field }) => field === 'merchantWorkflowClarificationSubmit');
  expect(answers.map(({ variables }) => variables)).toEqual([
    {
      clarificationReason: `${ANSWER} `,
      documentIds: [expect.any(String)],
      workflow: 'MERCHANT_UPDATE_GSTIN',
    },
  ]);
});

test('a document that didn’t arrive, or was removed, is asked for again', async ({
  page,
  sandbox,
}) => {
  // The failure is used up by one request: the second upload below goes through without any reset.
  await sandbox.fail('merchantDocumentUpload', { kind: 'refusal', message: 'Too dark' });
  await upload(page);
  await expect(page.getByText('Too dark')).toBeVisible();
  await expect(submit(page)).toBeDisabled();
  await upload(page);
  await expect(submit(page)).toBeEnabled();
  await button(page, 'Remove file').click();
  await expect(submit(page)).toBeDisabled();
});

test('a refused answer stays to be sent again', async ({ page, sandbox }) => {
  await upload(page);
  await comment(page, ANSWER);
  // The second refusal carries no message. The merchant then reads a general sentence, while the
  // analytics event keeps an empty one.
  for (const [message, shown] of [
    ['Not now', 'Not now'],
    [undefined, 'Something went wrong'],
  ] as const) {
    await sandbox.fail('merchantWorkflowClarificationSubmit', { kind: 'refusal', message });
    await submit(page).click();
    await expect(page.getByText(shown)).toBeVisible();
  }
  await expect
    .poll(async () =>
      (await readResults(sandbox)).map(({ properties }) => properties?.errorMessage),
    )
    .toEqual(['Not now', '']);
  // The document has to survive the refusals as well, or the button would be disabled for the last
  // attempt.
  await expect(field(page, 'Write your issue')).toHaveValue(ANSWER);
  await submit(page).click();
  await expect(page.getByText(CARD)).toBeHidden();
});

// No answer reaches the page here, so it has to read the request's record and see there that
// clarification is no longer needed.
test('a lost answer is found in the record, and leads on', async ({ page, sandbox }) => {
  await upload(page);
  await comment(page, ANSWER);
  await sandbox.fail('merchantWorkflowClarificationSubmit', { kind: 'lost' });
  await submit(page).click();
  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page.getByText(CARD)).toBeHidden();
});

test('an answer that arrives while its sender reads the FAQs leaves them open', async ({
  page,
  sandbox,
}) => {
  await upload(page);
  await comment(page, ANSWER);
  // The hold has to be in place before the press, or the answer could arrive too early.
  const answer = await sandbox.hold('merchantWorkflowClarificationSubmit');
  await submit(page).click();
  await button(page, 'FAQs').click();
  const faqs = page.locator('iframe');
  await expect(faqs).toBeVisible();
  await answer.release();
  // The Result event shows that the answer has been handled. Without this wait, the FAQs could be
  // found open merely because nothing had happened yet.
  await expect.poll(() => readResults(sandbox)).toHaveLength(1);
  await catchUp(page);
  await expect(faqs).toBeVisible();
  // One step back has to lead Home, so the answered form may no longer lie beneath the FAQs.
  await page.goBack();
  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page.getByText(CARD)).toBeHidden();
});

test('an answer that arrives after its sender has left closes no other screen, and is told', async ({
  page,
  sandbox,
}) => {
  await upload(page);
  await comment(page, ANSWER);
  const answer = await sandbox.hold('merchantWorkflowClarificationSubmit');
  await submit(page).click();
  // While sending, the button changes its label, so the submit helper would not find it.
  await expect(button(page, 'Saving...')).toBeDisabled();
  await button(page, 'Back').click();
  await button(page, 'Settings').click();
  const signOut = page.getByText('Sign out');
  await expect(signOut).toBeVisible();

  await answer.release();
  await expect.poll(() => readResults(sandbox)).toHaveLength(1);
  await expect(page.getByText('Your answer on GST details: done')).toBeVisible();
  await expect(signOut).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page.getByText(CARD)).toBeHidden();
});
