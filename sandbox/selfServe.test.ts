import { expect, test } from 'vitest';
import { UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION } from '#/features/accountUpdates/bankAccount/documents';
import {
  MERCHANT_SELF_SERVE_WORKFLOW_QUERY,
  MERCHANT_SUBMIT_NEEDS_CLARIFICATION_MUTATION,
} from '#/features/accountUpdates/documents';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

const workflow = 'MERCHANT_BANK_DETAILS_UPDATE';

test("a reviewer's question is answered once, and with no other merchant's documents", async () => {
  await client.signIn(demoSignIns.ownerOfTwo);
  const answer = async (documentIds: (string | null)[]) => {
    const { data } = await client.ask(MERCHANT_SUBMIT_NEEDS_CLARIFICATION_MUTATION, {
      workflow,
      documentIds,
      clarificationReason: 'The cheque is signed by my sister, who owns half of the tea house.',
    });
    return data?.merchantWorkflowClarificationSubmit.message;
  };
  expect(await answer(['file_of_others'])).toBe('There is no such document.');
  expect(await answer([null])).toBeNull();
  expect(await answer([null])).toBe('Nobody waits for an answer.');

  const { data } = await client.ask(MERCHANT_SELF_SERVE_WORKFLOW_QUERY, { workflow });
  expect(data?.merchantSelfServeWorkflowStatus).toMatchObject({
    selfServeWorkflow: { workflowStatus: 'OPEN', customerActions: ['CUSTOMER_RESPONDED'] },
  });
});

test('a bank account is for owners and admins, and changes after a second factor only', async () => {
  await client.signIn(demoSignIns.manager);
  const seen = await client.ask(MERCHANT_SELF_SERVE_WORKFLOW_QUERY, { workflow });
  expect(seen.errors?.[0]?.message).toBe('Your role does not allow this.');

  await client.signIn(demoSignIns.owner);
  const changed = await client.ask(UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION, {
    ifscCode: 'KESB0000124',
    accountNumber: '50100012349999',
    beneficiaryName: 'Lotus & Loom',
  });
  expect(changed.errors?.[0]?.message).toBe('Prove that it is you first.');
});
