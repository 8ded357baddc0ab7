/*
 * Runs the activation of a merchant through the sandbox: papers are uploaded and deleted, forms
 * are submitted with consent, and a reviewer's decision and questions are followed up. The tests
 * share one client, and readRecord and upload act for whoever is signed in on it, so each test
 * signs in first.
 */
import { expect, test } from 'vitest';
import {
  MERCHANT_ACTIVATION_DOCUMENT_DELETE_MUTATION,
  MERCHANT_ACTIVATION_DOCUMENT_UPLOAD_MUTATION,
} from '#/features/activation/documents';
import { toActivationUpdate } from '#/features/activation/record/activationFields';
import { getOfferedTabs, isTabFilled } from '#/features/activation/record/activationTabs';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import { MERCHANT_ACTIVATION_MUTATION } from '#/graphql/activationFormDocuments';
import { type DemoName, demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

async function readRecord() {
  // Read from the headers at each call, so the record follows the latest sign-in.
  const id = client.headers['x-dashboard-merchant-id'] ?? '';
  const { data } = await client.ask(MERCHANT_ACTIVATION_QUERY, { id });
  return data?.merchantById ?? undefined;
}

/**
 * A refusal comes back as a value rather than an exception, so a test can compare it. The default
 * picture serves calls where only the name of the paper matters.
 */
async function upload(
  name: string,
  file = new File(['A scan'], 'scan.png', { type: 'image/png' }),
) {
  const { data, errors } = await client.ask(MERCHANT_ACTIVATION_DOCUMENT_UPLOAD_MUTATION, {
    name,
    file: Object.assign(file, { uri: '' }),
  });
  // A refused upload brings no merchant; the empty object keeps the destructuring from throwing
  // and leaves document undefined.
  const { document } = data?.merchantActivationDocumentUpload.merchant ?? {};
  return { document, refusal: errors?.[0]?.message };
}

test('a merchant’s files are its own, one after the other', async () => {
  await client.signIn(demoSignIns.proprietor);
  // The file name holds a step up the folder tree, yet its page must open like any other.
  await upload('gstCertificate', new File(['page 1'], '../1.pdf', { type: 'application/pdf' }));
  const { document } = await upload('gstCertificate');
  // The values keep the order of upload: the PDF first, the scan second.
  const [first, second] = document?.gstCertificate?.values ?? [];
  expect(await client.openPage(first?.url ?? '')).toBe('page 1');

  const { data } = await client.ask(MERCHANT_ACTIVATION_DOCUMENT_DELETE_MUTATION, {
    documentId: first?.id ?? '',
  });
  const { merchant } = data?.merchantActivationDocumentDelete ?? {};
  // Deleting one file must leave the other exactly as it was, and the address of the deleted one
  // must open to nothing.
  expect(merchant?.document?.gstCertificate?.values).toEqual([second]);
  expect(await client.openPage(first?.url ?? '')).toBe('');

  // The second file still exists, but its address opens to nothing for another merchant.
  await client.signIn(demoSignIns.company);
  expect(await client.openPage(second?.url ?? '')).toBe('');
});

// Every plain object inherits 'constructor', so a careless lookup by name would take it for a
// document. The last size is one byte above 25 MiB: 25 × 1024 × 1024 is 26,214,400.
test.each([
  ['constructor', 'image/png', 1, 'There is no such document.'],
  ['personalPan', 'text/html', 1, 'Only pictures and PDFs are read.'],
  ['personalPan', 'image/png', 0, 'The file is empty.'],
  ['personalPan', 'image/png', 26_214_401, 'The file is too large.'],
])('a file as %s, of type %s and %i bytes, is refused', async (name, type, size, refusal) => {
  await client.signIn(demoSignIns.proprietor);
  const file = new File([new Uint8Array(size)], 'scan', { type });
  // toEqual passes over undefined properties, so this also requires that no document came back.
  expect(await upload(name, file)).toEqual({ refusal });
});

// The const assertion keeps the literal names that index demoSignIns, and satisfies makes the type
// checker reject a name that isn't there.
test.each(['proprietor', 'company', 'trust', 'individual'] as const satisfies DemoName[])(
  '%s has filled in every form',
  async (person) => {
    await client.signIn(demoSignIns[person]);
    const record = await readRecord();
    const forms = getOfferedTabs(record, false).filter((tab) => tab !== 'documentUpload');
    // Without this count an empty list of forms would pass the next check. That check compares
    // lists rather than a flag, so a failure names the unfilled tabs.
    expect(forms).toHaveLength(4);
    expect(forms.filter((tab) => !isTabFilled(record, tab))).toEqual([]);
  },
);

test('papers come with consent, are reviewed, and may lead to a full account', async () => {
  await client.signIn(demoSignIns.proprietor);
  const submit = (consent?: { consent: boolean; consentData: [] }) =>
    client.ask(MERCHANT_ACTIVATION_MUTATION, { activationFormMilestone: 'L2_COMPLETED', consent });
  expect((await submit()).errors?.[0]?.message).toBe('Accept the terms first.');
  // The refused submission must not have moved the milestone.
  expect((await readRecord())?.activation).toMatchObject({ milestone: 'L1_COMPLETED' });

  const { data } = await submit({ consent: true, consentData: [] });
  // toMatchObject ignores keys that aren't named, but arrays must match in full, so the log holds
  // this one entry and not the new status.
  expect(data?.merchantActivationDetailsUpdate.merchant?.activation).toMatchObject({
    milestone: 'L2_COMPLETED',
    status: 'UNDER_REVIEW',
    activationStatusChangeLogs: ['INSTANTLY_ACTIVATED'],
    isFormSubmitted: true,
    isFormLocked: true,
  });

  // The decision comes through the sandbox's control channel, not a GraphQL mutation, so the
  // record is read afresh to see it.
  await client.control('review', { decision: 'ACTIVATED' });
  expect((await readRecord())?.activation?.status).toBe('ACTIVATED');
});

test('answers to a reviewer’s questions change what they are about, and close them all', async () => {
  await client.signIn(demoSignIns.askedForMore);
  // Kept to show later that what the answers didn't mention stayed the same.
  const before = await readRecord();
  expect(before?.activation).toMatchObject({ status: 'NEEDS_CLARIFICATION', isFormLocked: false });

  // Answers one question with a new value and another with words alone, without a new file.
  const { data } = await client.ask(MERCHANT_ACTIVATION_MUTATION, {
    ...toActivationUpdate({ contactNumber: '9876500099' }),
    document: {
      aadharFront: { clarificationReasons: [{ reasonType: 'CUSTOM', reasonCode: 'It is short.' }] },
    },
    activationDataSubmitted: true,
  });
  const after = data?.merchantActivationDetailsUpdate.merchant;
  expect(after?.activation?.status).toBe('UNDER_REVIEW');
  expect(after?.contactPerson?.phone.value?.number).toBe('9876500099');
  expect(after?.business?.websites).toMatchObject([
    { value: before?.business?.websites[0]?.value },
  ]);
  // An answer in words keeps the files already there and joins the reviewer's comment as a second
  // entry, with both closed.
  expect(after?.document?.aadharFront.values).toEqual(before?.document?.aadharFront.values);
  expect(after?.document?.aadharFront.clarificationReasons).toMatchObject([
    { comment: 'The name can’t be read.', isCurrentClarification: false },
    { comment: 'It is short.', isCurrentClarification: false },
  ]);
  // Searches the whole reply as text, so an open question in any field fails the test, however
  // deeply it is nested.
  expect(JSON.stringify(after)).not.toContain('"isCurrentClarification":true');
});
