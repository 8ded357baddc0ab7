/*
 * Checks which notice chooseNotice picks, and above all which one wins when several apply. Each
 * case of the table changes a few facts of a quiet starting point, so its row shows just what
 * matters. The step for unfinished activation has a test of its own, since it is an argument and
 * not one of the facts.
 */
import { expect, test } from 'vitest';
import { type BankAccountFacts, chooseNotice, type Notice } from './chooseNotice';

/**
 * The status is VERIFIED, yet nothing is told: the account isn't news, and the missing request id
 * doesn't match 'ba_1'.
 */
const QUIET: BankAccountFacts = {
  isFundsOnHold: false,
  isCycleOnHold: null,
  status: 'VERIFIED',
  review: undefined,
  isRejectionNews: false,
  requestedAccountId: null,
  accountOnFile: { bankAccountId: 'ba_1' },
  isAccountNews: false,
};
const REVIEW = {
  status: 'UNDER_REVIEW',
  review: { isDelayed: false, isOverdue: false, eta: 'Mar 19, 2027' },
} as const;
const CHANGED = {
  requestedAccountId: 'ba_2',
  accountOnFile: { bankAccountId: 'ba_2' },
  isAccountNews: true,
};

// Order matters inside a row: `review: undefined` must follow REVIEW to override it. In the row
// without ids, null on both sides becomes an empty string, so they match and give 'verified',
// while 'ba_3' against 'ba_2' gives nothing.
test.each<[string, Partial<BankAccountFacts>, Notice | undefined]>([
  ['nothing new', {}, undefined],
  ['money held back during a review', { isFundsOnHold: true, ...REVIEW }, 'fundHold'],
  ['refused settlements during a review', { isCycleOnHold: true, ...REVIEW }, 'settlementsOnHold'],
  ['a review', REVIEW, 'underReview'],
  ['a review without a beginning', { ...REVIEW, review: undefined }, undefined],
  ['a question', { status: 'NEEDS_CLARIFICATION' }, 'nc'],
  ['a refusal', { status: 'REJECTED', isRejectionNews: true }, 'rejected'],
  ['an old refusal', { status: 'REJECTED' }, undefined],
  ['a new account', CHANGED, 'verified'],
  ['a new account by another way', { ...CHANGED, requestedAccountId: 'ba_3' }, undefined],
  [
    'accounts without ids',
    { accountOnFile: { bankAccountId: null }, isAccountNews: true },
    'verified',
  ],
  ['an old account', { ...CHANGED, isAccountNews: false }, undefined],
])('%s', (_name, changes, notice) => {
  expect(chooseNotice(false, { ...QUIET, ...changes })).toBe(notice);
});

test('an unfinished activation comes before all else', () => {
  expect(chooseNotice(true, { ...QUIET, isFundsOnHold: true })).toBe('completeKyc');
});
