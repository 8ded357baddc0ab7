/*
 * Checks how the statuses of the bank account and of the GSTIN follow from the same kind of
 * workflow record. Each row names both results, because the two functions part ways when a request
 * has been answered and then asked about again.
 */
import { expect, test } from 'vitest';
import { getBankAccountStatus } from './bankAccount/bankAccountStatus';
import { getGstStatus } from './gstin/gstStatus';
import type { SelfServeWorkflow } from './selfServeWorkflow';

/**
 * An open request without a question, which is under review. The rows are laid over it, so each
 * lists only what differs.
 */
const OPEN: SelfServeWorkflow = {
  bankAccountId: null,
  isWorkflowExits: true,
  workflowStatus: 'OPEN',
  permission: null,
  isRequestUnderBvsValidation: false,
  rejectionReason: null,
  needsClarificationMessage: null,
  customerActions: null,
  createdAt: '2027-01-01T09:00:00.000Z',
  rejectedAt: null,
};
/**
 * Only a text that isn't empty counts as a question: with '' the request stays under review.
 */
const QUESTION = 'Whose account is it?';
/**
 * Tells whose turn it is. If both actions are present, the bank account goes by the response and
 * stays under review, while the GSTIN goes by the waiting and needs clarification.
 */
const WAITING = 'AWAITING_CUSTOMER_RESPONSE';
const ANSWERED = 'CUSTOMER_RESPONDED';

// "on file" stands for what the merchant's record says when no request is open.
test.each<[string, Partial<SelfServeWorkflow>, bank: string, gstin: string]>([
  ['in review', {}, 'UNDER_REVIEW', 'UNDER_REVIEW'],
  ['approved, not yet done', { workflowStatus: 'APPROVED' }, 'UNDER_REVIEW', 'UNDER_REVIEW'],
  ['asked an empty question', { needsClarificationMessage: '' }, 'UNDER_REVIEW', 'UNDER_REVIEW'],
  [
    'asked',
    { needsClarificationMessage: QUESTION, customerActions: [WAITING] },
    'NEEDS_CLARIFICATION',
    'NEEDS_CLARIFICATION',
  ],
  [
    'answered',
    { needsClarificationMessage: QUESTION, customerActions: [ANSWERED] },
    'UNDER_REVIEW',
    'UNDER_REVIEW',
  ],
  [
    'answered and asked again',
    { needsClarificationMessage: QUESTION, customerActions: [ANSWERED, WAITING] },
    'UNDER_REVIEW',
    'NEEDS_CLARIFICATION',
  ],
  ['asked, nobody’s turn', { needsClarificationMessage: QUESTION }, 'on file', 'on file'],
  [
    'validated by a machine',
    {
      isRequestUnderBvsValidation: true,
      needsClarificationMessage: QUESTION,
      customerActions: [WAITING],
    },
    'UNDER_REVIEW',
    'UNDER_REVIEW',
  ],
  [
    'rejected after a question',
    {
      workflowStatus: 'REJECTED',
      needsClarificationMessage: QUESTION,
      customerActions: [WAITING],
    },
    'REJECTED',
    'REJECTED',
  ],
  ['done', { workflowStatus: 'EXECUTED' }, 'on file', 'on file'],
  ['without a status', { workflowStatus: null }, 'on file', 'on file'],
  ['not there', { isWorkflowExits: false }, 'on file', 'on file'],
])('a request that is %s', (_name, changes, bank, gstin) => {
  const workflow = { ...OPEN, ...changes };
  // Each function runs with and without a value on file. A rejected request gives REJECTED both
  // times, since the request decides, whereas an executed one leaves the decision to the record.
  const isOnFile = bank === 'on file';
  expect(getBankAccountStatus(workflow, true)).toBe(isOnFile ? 'VERIFIED' : bank);
  expect(getBankAccountStatus(workflow, false)).toBe(isOnFile ? undefined : bank);
  expect(getGstStatus(workflow, '29ABCDE1234F1Z5')).toBe(isOnFile ? 'VERIFIED' : gstin);
  // A missing GSTIN has a status of its own, while a missing bank account leaves the status
  // undefined.
  expect(getGstStatus(workflow, null)).toBe(isOnFile ? 'NOT_ADDED' : gstin);
});

test('a merchant who has never asked for a change has what is on file', () => {
  // `null` means that there is no workflow record at all, unlike the row above whose record says
  // that none exists. An empty GSTIN counts as missing, just as `null` does.
  expect(getBankAccountStatus(null, true)).toBe('VERIFIED');
  expect(getGstStatus(null, '')).toBe('NOT_ADDED');
});
