/*
 * Drives the document tab in a browser against a sandbox that stands in for the server. The tests
 * open the tab for one kind of merchant, upload papers through the page and submit, then compare
 * what the page shows with what the sandbox received. Answers can be held, refused or lost; a hold
 * or failure is set up before the click that sends the request, or the request would get past it.
 * Waits on visible changes separate the steps, since uploads, deletions and submissions overlap
 * otherwise.
 */
import type { Page } from '@playwright/test';
import { DOCUMENTS_TAB, openDocuments, readSaves } from '../../../../tests/activationSteps';
import { catchUp } from '../../../../tests/catchUp';
import { button, choose, fillIn, giveFile, tab } from '../../../../tests/formSteps';
import { leaveOnDevice } from '../../../../tests/sandboxSession';
import { expect, test } from '../../../../tests/screenTest';

const submit = (page: Page) => button(page, 'Submit KYC');
const news = (page: Page) => page.getByRole('dialog', { name: /KYC is under review/ });

/** Gives a file for each place that is still empty. */
async function uploadAll(page: Page) {
  // A locator is looked up anew at each use, so the first place is the next empty one once the
  // previous upload has taken its button away.
  const places = page.getByRole('button', { name: 'Upload', exact: true });
  // Counting does not wait for the page, so without this the count could be zero and the loop
  // would upload nothing.
  await expect(places.first()).toBeVisible();
  for (let left = await places.count(); left > 0; left--) {
    await giveFile(page, places.first());
    // With three places left, the count must drop to two before the next turn; otherwise the same
    // place could be given a second file.
    await expect(places).toHaveCount(left - 1);
    await expect(page.getByText('Uploading File')).toBeHidden();
  }
}

async function proveAddressByDocument(page: Page) {
  // The tick swaps the Aadhaar route for an uploaded address proof, which adds places that
  // uploadAll has to fill. The wait for its front side makes sure they are there to be counted.
  await page.getByRole('checkbox', { name: 'My Aadhaar is not linked' }).click();
  await expect(page.getByText('Front Side')).toBeVisible();
}

// Makes one test per kind of business. The function beside the name does what that business needs
// besides uploads, and runs before the first click on submit.
for (const [who, steps] of Object.entries({
  individual: async (page: Page) => {
    await proveAddressByDocument(page);
    // Without e-mail updates the address needs no verification.
    await page.getByRole('checkbox', { name: 'Send all important communication' }).click();
  },
  proprietor: async (page: Page) => {
    await proveAddressByDocument(page);
    // The proprietor is also asked for a number, which uploads alone cannot satisfy.
    await choose(page, 'GST Identification Number (GSTIN)', '29ABCPK4321K1Z5');
  },
  company: proveAddressByDocument,
  trust: async (page: Page) => expect(page.getByText('Aadhaar Verification')).toBeHidden(),
})) {
  test(`${who}: nothing is submitted before all papers are there`, async ({ page, sandbox }) => {
    // Object.entries widens the names to plain strings, so the cast only quiets the type check;
    // the real name is still passed.
    await openDocuments(page, who as 'trust');
    await steps(page);
    await submit(page).click();
    await expect(page.getByText('Please save your Document Upload to continue')).toBeVisible();
    // The first click must also scroll to a field that is still required, as the message alone
    // does not say where to look.
    await expect(page.getByText(/^Required/).first()).toBeInViewport();
    await uploadAll(page);
    await submit(page).click();
    await expect(news(page)).toBeVisible();

    // Earlier steps may have saved too, so the submission is the last save.
    const submission = (await readSaves(sandbox)).at(-1);
    expect(submission).toMatchObject({
      activationFormMilestone: 'L2_COMPLETED',
      consent: { consent: true },
    });
    await button(page, 'Okay, Got it').click();
    await expect(tab(page, 'Home')).toBeVisible();
    // Opening the tab afresh shows that the form stays closed because of the stored record, not
    // because of state left in the page.
    await page.goto(DOCUMENTS_TAB);
    await expect(submit(page)).toBeDisabled();
  });
}

test('a submission waits for what is on its way in or out of the form', async ({
  page,
  sandbox,
}) => {
  await openDocuments(page, 'trust');
  await uploadAll(page);
  // One hold for each of the two removals, so that they can be let go one after the other.
  const removals = [
    await sandbox.hold('merchantActivationDocumentDelete'),
    await sandbox.hold('merchantActivationDocumentDelete'),
  ];
  // The first takes its button away.
  for (const _removal of removals) await button(page, 'Remove file').first().click();
  const deletions = page.getByText('Deleting File');
  for (const [count, removal] of removals.entries()) {
    // Two deletions show in the first turn and one in the second; submit has to stay disabled
    // until the last is released.
    await expect(deletions).toHaveCount(removals.length - count);
    await expect(submit(page)).toBeDisabled();
    await removal.release();
  }
  await expect(submit(page)).toBeEnabled();
  await uploadAll(page);

  // The held answer keeps the submission pending while the next lines try to remove a paper.
  const submission = await sandbox.hold('merchantActivationDetailsUpdate');
  await submit(page).click();
  await button(page, 'Remove file').first().press('Enter');
  // Force skips Playwright's own wait for a usable button, which would hang on a disabled one. The
  // key press before it tries the same by keyboard.
  await button(page, 'Remove file').first().click({ force: true });
  await submission.release();
  await expect(news(page)).toBeVisible();
  const { requests } = await sandbox.received();
  const sent = requests.filter((request) => request.field.endsWith('DocumentDelete'));
  // Counts over the whole test: the two removals from before the submission, and none from the
  // attempts during it.
  expect(sent).toHaveLength(removals.length);
});

test('a missing number says that only it is missing', async ({ page, sandbox }) => {
  await openDocuments(page, 'proprietor');
  await proveAddressByDocument(page);
  await expect(page.getByText('3 documents left')).toBeVisible();
  // While papers are missing, the number's error stays hidden; it appears by itself after the last
  // upload.
  await expect(page.getByText('Required')).toBeHidden();
  await uploadAll(page);
  await expect(page.getByText(/documents? left/)).toBeHidden();
  await expect(page.getByText('Required')).toBeVisible();
  const savesBefore = await readSaves(sandbox);
  await submit(page).click();
  await expect(page.getByText('Required')).toBeInViewport();
  await catchUp(page);
  // The click on submit must point at the number without sending a save.
  expect(await readSaves(sandbox)).toEqual(savesBefore);
  await choose(page, 'GST Identification Number (GSTIN)', 'Others');
  await fillIn(page, { 'GST Identification Number (GSTIN)': '29ABCPK4321K1Z5' });
  await expect(submit(page)).toBeEnabled();
});

test('a refused submission can be sent again; one whose answer is lost shows in the record', async ({
  page,
  sandbox,
}) => {
  await openDocuments(page, 'trust');
  await uploadAll(page);
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'refusal', message: 'Not today' });
  await submit(page).click();
  await expect(page.getByText('Not today')).toBeVisible();
  // This time the request fails by losing its answer, yet the dialog must appear, as the record
  // shows the submission went through.
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'lost' });
  await submit(page).click();
  await expect(news(page)).toBeVisible();
  // Two clicks make two saves, so the lost answer did not cause a third.
  expect(await readSaves(sandbox)).toHaveLength(2);
});

test('papers count as submitted, also if the merchant leaves before the answer', async ({
  page,
  sandbox,
}) => {
  await openDocuments(page, 'trust');
  await uploadAll(page);
  const answer = await sandbox.hold('merchantActivationDetailsUpdate');
  await submit(page).click();
  await button(page, 'Back').click();
  await button(page, 'Exit to home').click();
  await expect(tab(page, 'Home')).toBeVisible();
  // Released only once the home tab shows, so the answer arrives when the form has been left.
  await answer.release();
  const result = { objectName: 'L2 Form', actionName: 'Result' };
  // The event follows the answer with some delay, so the list is read again until it holds it.
  await expect
    .poll(async () => (await sandbox.received()).events)
    .toContainEqual(expect.objectContaining(result));
});

test('a review that ends within moments leads to the new link, once the merchant is back from a page', async ({
  page,
  context,
  sandbox,
}) => {
  await leaveOnDevice(context, { PAYMENT_HANDLE_ONBOARDING_INITITATED: null });
  await openDocuments(page, 'trust');
  await uploadAll(page);
  // The page's timers must be replaced before the submission starts any, or runFor could not move
  // them ahead.
  await page.clock.install();
  await submit(page).click();
  await expect(page.getByText('Please wait while we fetch your status...')).toBeVisible();
  await sandbox.review('ACTIVATED');
  await button(page, 'FAQs').click();
  await expect(button(page, 'FAQs')).toBeHidden();
  // Begins to listen before the clock moves; a response that came first would be missed.
  const handle = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('merchantPaymentHandle')),
  );
  await page.clock.runFor(5000);
  await handle;
  await catchUp(page);
  // The outcome is already known here, but must not open over the FAQ page; it shows after going
  // back.
  await expect(page.getByText('Account Activated')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('Account Activated')).toBeVisible();
});
