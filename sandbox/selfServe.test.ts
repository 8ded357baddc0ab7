/*
 * Tests how merchants change their bank account, GSTIN and login e-mail, by sending the app's own
 * GraphQL documents through one test client. Most tests sign in with mayChange, give a fresh
 * second factor with proveAgain, ask for the change and read the record back. They count on a
 * fresh world for each test: one leaves a new account behind, and the next expects the shop's own
 * again. The client's control calls play the reviewer and read the messages that were sent.
 */
import { expect, test } from 'vitest';
import {
  BANK_DOCUMENT_UPLOAD,
  MERCHANT_BANK_ACCOUNT_QUERY,
  UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION,
} from '#/features/accountUpdates/bankAccount/documents';
import { MERCHANT_SUBMIT_NEEDS_CLARIFICATION_MUTATION } from '#/features/accountUpdates/clarification/documents';
import { MERCHANT_SELF_SERVE_WORKFLOW_QUERY } from '#/features/accountUpdates/documents';
import {
  MERCHANT_GSTIN_QUERY,
  MERCHANT_GSTIN_UPDATE_MUTATION,
} from '#/features/accountUpdates/gstin/documents';
import { LOGIN_TWO_FACTOR_MUTATION, USER_SEND_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { EMAIL_REGISTER_MUTATION } from '#/features/signUp/documents';
import { graphql } from '#/graphql/graphql';
import { demoSignIns } from './demoSignIns';
import { shops } from './scenarios/shops';
import { openTestClient } from './testClient';

const client = openTestClient();

/**
 * The kind of change that most tests are about; it serves as query variable and as the change to
 * review.
 */
const workflow = 'MERCHANT_BANK_DETAILS_UPDATE';

// Relies on the scenario, in which the tea house was asked for clarification of its bank details.
test("a reviewer's question is answered once, and with no other merchant's documents", async () => {
  await client.signIn(demoSignIns.ownerOfTwo);
  // Gives the message of a refusal, or null when the answer was accepted.
  const answer = async (documentIds: (string | null)[]) => {
    const { data } = await client.ask(MERCHANT_SUBMIT_NEEDS_CLARIFICATION_MUTATION, {
      workflow,
      documentIds,
      clarificationReason: 'The cheque is signed by my sister, who owns half of the tea house.',
    });
    return data?.merchantWorkflowClarificationSubmit.message;
  };
  expect(await answer(['file_of_others'])).toBe('There is no such document.');
  // A null in place of a document is accepted. The refused attempt before has not used up the
  // question.
  expect(await answer([null])).toBeNull();
  expect(await answer([null])).toBe('Nobody waits for an answer.');

  // The answer leaves the request open and marks that the customer responded.
  const { data } = await client.ask(MERCHANT_SELF_SERVE_WORKFLOW_QUERY, { workflow });
  expect(data?.merchantSelfServeWorkflowStatus).toMatchObject({
    selfServeWorkflow: { workflowStatus: 'OPEN', customerActions: ['CUSTOMER_RESPONDED'] },
  });
});

// Shows two separate barriers: the manager fails on the role, and the owner, whose role is enough,
// on the second factor that was not given.
test('a bank account is for owners and admins, and changes after a second factor only', async () => {
  await client.signIn(demoSignIns.manager);
  const seen = await client.ask(MERCHANT_SELF_SERVE_WORKFLOW_QUERY, { workflow });
  expect(seen.errors?.[0]?.message).toBe('Your role does not allow this.');

  await client.signIn(demoSignIns.owner);
  // Nobody has answered a code since this sign-in.
  const changed = await client.ask(UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION, {
    ifscCode: 'KESB0000124',
    accountNumber: '50100012349999',
    beneficiaryName: 'Lotus & Loom',
  });
  expect(changed.errors?.[0]?.message).toBe(
    'This took too long, or is done already. Start again, please.',
  );
});

/** Signs in with both factors, and gives the second once more for a change. */
async function mayChange() {
  // Signing in must itself send the code that is read here, as nothing else asks for one. Tests
  // call proveAgain for the further code that comes before a change.
  const user = await client.signIn(demoSignIns.secureOwner);
  await client.ask(LOGIN_TWO_FACTOR_MUTATION, { code: await client.readLastCode() });
  return user.merchants[0]?.id ?? '';
}

/**
 * The code must be requested first, or readLastCode would find the one already used to sign in.
 */
async function proveAgain() {
  await client.ask(USER_SEND_OTP_MUTATION);
  await client.ask(LOGIN_TWO_FACTOR_MUTATION, { code: await client.readLastCode() });
}

/**
 * Sums up the possible answers in one string: changed, under review, or the reason for a refusal.
 * With isSyncOnly, an account that would go to a reviewer is refused instead.
 */
async function askForAccount(accountNumber: string, isSyncOnly = false) {
  const { data, errors } = await client.ask(UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION, {
    accountNumber,
    ifscCode: 'KESB0000124',
    beneficiaryName: 'Ember & Oak',
    isSyncOnly,
  });
  const answer = data?.merchantBankAccountUpdate;
  // Only a success has isSyncFlow. A refusal by the bank comes as a message in the data, while a
  // missing second factor arrives among the errors.
  if (answer && 'isSyncFlow' in answer) return answer.isSyncFlow ? 'changed' : 'under review';
  return answer?.message ?? errors?.[0]?.message;
}

/**
 * Reads the account in force, not the one that is wished for.
 */
async function readAccount(id: string) {
  const { data } = await client.ask(MERCHANT_BANK_ACCOUNT_QUERY, { id });
  return data?.merchantById?.bank?.accountNumber.value;
}

// The sandbox bank's reaction depends on the account number: 123456780007 is closed, 123456780070
// is in another name, and 123456789999 goes through.
test('one second factor serves one change, however often the bank refuses before', async () => {
  const id = await mayChange();
  await proveAgain();
  expect(await askForAccount('123456780007')).toBe('KC07: The account is closed');
  expect(await askForAccount('123456780070', true)).toBe('The account is in another name.');
  // Neither refusal touched the account, and the same second factor still works for the next
  // attempt.
  expect(await readAccount(id)).toBe(shops.emberAndOak.accountNumber);
  expect(await askForAccount('123456789999')).toBe('changed');
  expect(await readAccount(id)).toBe('123456789999');
  // The successful change used up the factor, so another number is turned away.
  expect(await askForAccount('123456788888')).toBe(
    'This took too long, or is done already. Start again, please.',
  );
});

// Asks for the number that was refused in the test before, this time without isSyncOnly, so it
// waits for a reviewer.
test('what a reviewer accepts takes the place of the old account', async () => {
  const id = await mayChange();
  await proveAgain();
  expect(await askForAccount('123456780070')).toBe('under review');
  // While the review is open, the old account stays in force.
  expect(await readAccount(id)).toBe(shops.emberAndOak.accountNumber);
  await client.control('review', { decision: 'ACTIVATED', change: workflow });
  expect(await readAccount(id)).toBe('123456780070');
});

test('a film of a cheque proves an account, and a web page does not', async () => {
  await mayChange();
  await proveAgain();
  // The content is the same for both files, so the outcome rests on the name and type. Null means
  // that the file was accepted.
  const prove = async (name: string, type: string) => {
    const document = Object.assign(new File(['A cheque'], name, { type }), { uri: '' });
    const { data } = await client.ask(BANK_DOCUMENT_UPLOAD, { document });
    return data?.merchantBankAccountDocumentUpload.message;
  };
  expect(await prove('cheque.html', 'text/html')).toBe('Only films, pictures and PDFs are read.');
  expect(await prove('cheque.mp4', 'video/mp4')).toBeNull();
});

// Each row holds the GSTIN asked for, the kind of answer, and the GSTIN in force afterwards. The
// first changes at once, the second goes to a reviewer and so leaves the old one for now, and the
// last two are refused, the fourth having its parts in the wrong order.
test.each([
  ['29ABCDE1234F1Z7', 'MerchantGstinUpdateInSyncFlowResponse', '29ABCDE1234F1Z7'],
  ['29ABCDE1234F1ZR', 'MerchantGstinUpdateAsyncFlowSuccessResponse', shops.emberAndOak.gstin],
  ['29ABCDE1234F1ZF', 'MerchantGstinUpdateFailureResponse', shops.emberAndOak.gstin],
  ['ABCDE1234F1Z729', 'MerchantGstinUpdateFailureResponse', shops.emberAndOak.gstin],
])('the GSTIN %s gets a %s', async (gstin, type, kept) => {
  const id = await mayChange();
  await proveAgain();
  const certificate = new File(['A scan'], 'gst.pdf', { type: 'application/pdf' });
  // The spaces around the number are meant to be dropped: the first row expects it back without
  // them.
  const { data } = await client.ask(MERCHANT_GSTIN_UPDATE_MUTATION, {
    gstin: ` ${gstin} `,
    gstinCertificate: Object.assign(certificate, { uri: '' }),
  });
  expect(data?.merchantGstinUpdate.__typename).toBe(type);
  const record = await client.ask(MERCHANT_GSTIN_QUERY, { id });
  expect(record.data?.merchantById?.business?.gstin.value).toBe(kept);
});

test('a GSTIN that holds takes the place of one that was refused', async () => {
  await mayChange();
  const kind = 'MERCHANT_UPDATE_GSTIN';
  // Gives a new second factor for each request, since one is used up by a change.
  const ask = async (gstin: string) => {
    await proveAgain();
    const certificate = new File(['A scan'], 'gst.pdf', { type: 'application/pdf' });
    const gstinCertificate = Object.assign(certificate, { uri: '' });
    await client.ask(MERCHANT_GSTIN_UPDATE_MUTATION, { gstin, gstinCertificate });
  };
  // Gives no status if the answer is a failure, which has no selfServeWorkflow.
  const readStatus = async () => {
    const { data } = await client.ask(MERCHANT_SELF_SERVE_WORKFLOW_QUERY, { workflow: kind });
    const answer = data?.merchantSelfServeWorkflowStatus;
    return answer && 'selfServeWorkflow' in answer && answer.selfServeWorkflow?.workflowStatus;
  };
  // This number goes to a reviewer, as the table above shows, so there is something to reject.
  await ask('29ABCDE1234F1ZR');
  await client.control('review', { decision: 'REJECTED', change: kind });
  expect(await readStatus()).toBe('REJECTED');
  // Small letters are accepted as well. This number changes at once, and its status replaces the
  // refusal.
  await ask('29abcde1234f1z7');
  expect(await readStatus()).toBe('EXECUTED');
});

/**
 * An address that none of the tests expects to be taken at the start.
 */
const updatedEmail = 'vidya@elsewhere.example';

/**
 * Gives just the type name of the answer, which is enough to tell success from failure.
 */
async function askForEmail(address: string) {
  const CHANGE = graphql(`
    mutation merchantEmailUpdate($updatedEmail: EmailAddress!) {
      merchantEmailUpdate(updatedEmail: $updatedEmail, shouldUpdateContactEmail: true) {
        __typename
      }
    }
  `);
  const { data } = await client.ask(CHANGE, { updatedEmail: address });
  return data?.merchantEmailUpdate.__typename;
}

/**
 * Later messages may carry no link, such as those with a code, so the search goes from the end to
 * the last one that has it. Without any, the result is empty.
 */
async function readLastLink() {
  const { messages } = await client.control<{ messages: { link?: string }[] }>('received');
  return messages.findLast(({ link }) => link)?.link ?? '';
}

test('a new login e-mail counts once its link was opened', async () => {
  const { password } = demoSignIns.secureOwner;
  await mayChange();
  await proveAgain();
  // The address of another user is refused, and this does not use up the second factor, since the
  // next request succeeds without a new one.
  expect(await askForEmail(demoSignIns.owner.email)).toBe('MerchantEmailUpdateFailureResponse');
  expect(await askForEmail(updatedEmail)).toBe('MerchantEmailUpdateSuccessResponse');
  // Until the link is opened, the new address can't sign in.
  await expect(client.signIn({ email: updatedEmail, password })).rejects.toThrow();

  await client.openPage(await readLastLink());
  expect(await client.signIn({ email: updatedEmail, password })).toBeTruthy();
  // The old address stops working as soon as the new one counts.
  await expect(client.signIn(demoSignIns.secureOwner)).rejects.toThrow();
});

// The address is free when the change is asked for and taken when the link is opened, so it has to
// be checked a second time.
test('an address that somebody else signs up with in the meantime is theirs', async () => {
  await mayChange();
  await proveAgain();
  await askForEmail(updatedEmail);
  const password = 'faster123';
  // Signs up with a code, so the last link is still the one for the change.
  await client.ask(EMAIL_REGISTER_MUTATION, {
    email: updatedEmail,
    password,
    confirmPassword: password,
    verificationMethod: 'EMAIL_OTP',
  });
  expect(await client.openPage(await readLastLink())).toContain('Nothing has changed');
  // The password is the one from the sign-up, so the address leads to the new user and not to
  // secureOwner.
  expect(await client.signIn({ email: updatedEmail, password })).toBeTruthy();
});
