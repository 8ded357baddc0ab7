/*
 * Drives the clarification page in a browser against a sandbox server. Each test starts on the
 * loaded form of a demo merchant with open questions. Failures and altered records are set up in
 * the sandbox before the step that meets them. The tests then check what the page shows, and some
 * also read back the saves and analytics events that the sandbox received.
 */
import type { Page } from '@playwright/test';
import { readSaves } from '../../../../tests/activationSteps';
import { button, field, fillIn, giveFile, tab } from '../../../../tests/formSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const submit = (page: Page) => button(page, 'Save and Verify');
const news = (page: Page) =>
  page.getByRole('dialog', { name: 'You have submitted all the details.' });

/** Gives a file to the first place that has none. */
const chooseFile = (page: Page) => giveFile(page, button(page, 'Upload').first());

/**
 * Expects a page on which no file was uploaded yet, as the count starts at one. Waiting for each
 * file matters: `chooseFile` takes the first free place, and without the wait the next file could
 * go to the same one.
 */
async function upload(page: Page, count: number) {
  for (let done = 1; done <= count; done++) {
    await chooseFile(page);
    await expect(page.getByText('File Uploaded')).toHaveCount(done);
  }
}

/** What analytics was told about the fields, by the kind of event. Poll for it: events leave in bursts. */
async function readReports(sandbox: Sandbox, kind: string) {
  const { events } = await sandbox.received();
  // For example, 'Form Field: Filled' finds the events with the object name 'Form Field' and the
  // action name 'Filled', in the order in which they were received.
  return events
    .filter(({ objectName, actionName }) => `${objectName}: ${actionName}` === kind)
    .map(({ properties }) => properties);
}

// Waiting for a field of the form makes sure that the tests don't act on the placeholder.
test.beforeEach(async ({ page }) => {
  await signIn(page, demoSignIns.askedForMore);
  await page.getByText('resubmit the required details').click();
  await expect(field(page, 'Contact Number')).toBeVisible();
});

test('a merchant corrects what it was asked about, and nothing else changes', async ({
  page,
  sandbox,
}) => {
  await expect(page.getByText('Please provide a valid contact number')).toBeVisible();
  await expect(field(page, 'Contact Name')).toBeHidden();
  await expect(field(page, 'Website URL')).toHaveValue('https://redkite.example');

  // Five digits are too few, so the button must stay disabled even when both files are there. The
  // full number below then opens it.
  await fillIn(page, { 'Contact Number': '98765' });
  await upload(page, 2);
  await expect(submit(page)).toBeDisabled();
  await fillIn(page, { 'Contact Number': '9876500099' });
  await button(page, 'Add comment').nth(1).click();
  await fillIn(page, { 'Write your issue': 'My sister and I do.' });
  await submit(page).click();

  await expect(news(page)).toBeVisible();
  // The comparison is exact: the website was shown but not changed, so it must be absent. The
  // files are absent as well, since they go out in an upload request of their own.
  expect(await readSaves(sandbox)).toEqual([
    {
      contactPerson: { phone: { value: { number: '9876500099' } } },
      business: {
        model: {
          clarificationReasons: [{ reasonType: 'CUSTOM', reasonCode: 'My sister and I do.' }],
        },
      },
      activationDataSubmitted: true,
    },
  ]);
  await expect
    .poll(() => readReports(sandbox, 'Clarification Comment: Clicked'))
    .toMatchObject([{ fieldName: 'Business Model', tab: 'contactDetails' }]);
  await button(page, 'Okay, Got it').click();
  await expect(page.getByText('resubmit the required details')).toBeHidden();
  await expect(tab(page, 'Home')).toBeVisible();

  // On a new visit nothing has been sent from this page, so it is the record's status that opens
  // the dialog.
  await page.goto('/needsclarification');
  await button(page, 'Okay, Got it').click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a PIN code takes its city and state along, and a question without a card can be answered', async ({
  page,
  sandbox,
}) => {
  // The flag makes the question an open one; without it the page would pass over the comment.
  const ask = (comment: string) => [
    { __typename: 'MerchantClarificationReason', comment, isCurrentClarification: true },
  ];
  const record = 'data.merchantById';
  const changes = {
    [`${record}.business.address.registered.zipCode.clarificationReasons`]: ask('Where is it?'),
    [`${record}.document.form12a.clarificationReasons`]: ask('Are you a trust?'),
  };
  // Set before the page is opened, with a high count so that later reads of the record carry the
  // added questions too.
  await sandbox.fail('merchantById', { kind: 'altered', changes, times: 99 });
  await page.goto('/needsclarification');
  // Nothing but the PIN code is typed. The city and state expected in the save below must have
  // been filled in from it.
  await fillIn(page, { Pincode: '400053' });
  await expect(page.getByText('Are you a trust?')).toBeVisible();
  await button(page, 'Add comment').last().click();
  await fillIn(page, { 'Write your issue': 'No.' });
  await upload(page, 2);
  await submit(page).click();
  await expect(news(page)).toBeVisible();
  // Looks at the latest save and checks just the listed parts, so further details in it don't
  // matter here.
  expect((await readSaves(sandbox)).at(-1)).toMatchObject({
    business: {
      address: {
        registered: {
          zipCode: { value: '400053' },
          city: { value: 'Mumbai' },
          state: { value: 'MH' },
        },
      },
    },
    document: { form12a: { clarificationReasons: [{ reasonCode: 'No.' }] } },
  });
});

test('answers wait for each file that was asked for', async ({ page, sandbox }) => {
  // A refused upload must show the server's message and leave the document among the missing ones.
  await sandbox.fail('merchantActivationDocumentUpload', { kind: 'refusal', message: 'Too dark' });
  await chooseFile(page);
  await expect(page.getByText('Too dark')).toBeVisible();
  await expect(page.getByText('File Uploaded')).toBeHidden();
  await expect(submit(page)).toBeDisabled();

  // The record has the file all the same.
  await sandbox.fail('merchantActivationDocumentUpload', { kind: 'lost' });
  // The refused file has not counted, so both documents are still outstanding.
  await expect(page.getByText('2 documents left')).toBeVisible();
  await upload(page, 2);
  await expect(page.getByText(/documents? left/)).toBeHidden();
  await expect(submit(page)).toBeEnabled();
  // Removing a file takes its kind out of the uploaded ones, so the button closes until another
  // file is given.
  await button(page, 'Remove file').last().click();
  await expect(submit(page)).toBeDisabled();
  await chooseFile(page);
  await expect(submit(page)).toBeEnabled();
  // Four files were chosen but three events are expected: the refused one isn't reported, the one
  // whose reply was lost is, and the second 'aadharFront' is the replacement.
  await expect
    .poll(() => readReports(sandbox, 'Form Field: Filled'))
    .toMatchObject(
      ['Cancelled Cheque', 'aadharFront', 'aadharFront'].map((fieldName) => ({ fieldName })),
    );
});

test('nobody leaves answers and files behind by mistake', async ({ page }) => {
  // One file without any typing is enough to bring up the question, both for the browser's way
  // back and for the button in the header.
  await upload(page, 1);
  await page.goBack();
  await button(page, 'Stay').click();
  await expect(page.getByText('File Uploaded')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Leave').click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('refused answers are there to be sent again; if only the news is lost, the record has it', async ({
  page,
  sandbox,
}) => {
  await upload(page, 2);
  await fillIn(page, { 'Contact Number': '9876500099' });
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'refusal' });
  await submit(page).click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // A refusal must not reset the form, or the merchant would have to type the number again.
  await expect(field(page, 'Contact Number')).toHaveValue('9876500099');
  // Here the save arrives and its reply gets lost. The dialog may open all the same, because the
  // record shows that the answers are in.
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'lost' });
  await submit(page).click();
  await expect(news(page)).toBeVisible();
  // Both attempts reached the sandbox, the refused one included.
  expect(await readSaves(sandbox)).toHaveLength(2);
});

test('whoever is late with an answer learns that no more are taken, and not that it is in', async ({
  page,
}) => {
  await upload(page, 1);
  // A page of the same browser context shares the sign-in, so the same merchant now has the form
  // open twice.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/needsclarification');
  await upload(otherTab, 2);
  await submit(otherTab).click();
  await expect(news(otherTab)).toBeVisible();

  // The first tab still believes that the form is open until this upload is turned down. Its own
  // earlier file counts as a change, which keeps the dialog shut although the record is now under
  // review.
  await chooseFile(page);
  await expect(page.getByText('These details can’t be changed any more.')).toBeVisible();
  await expect(button(page, 'Upload')).toBeDisabled();
  await expect(news(page)).toBeHidden();
});
