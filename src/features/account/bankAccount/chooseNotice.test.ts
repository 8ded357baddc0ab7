import { expect, test } from 'vitest';
import { type BankAccountFacts, chooseNotice, type Notice } from './chooseNotice';

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

const QUIET: BankAccountFacts = {
  isFundsOnHold: false,
  isCycleOnHold: null,
  status: 'VERIFIED',
  requestedAt: null,
  rejectedAt: null,
  requestedAccountId: null,
  accountOnFile: { bankAccountId: 'ba_1', updatedAt: daysAgo(100) },
};
const REVIEW = { status: 'UNDER_REVIEW', requestedAt: daysAgo(1) } as const;
const CHANGED = {
  requestedAccountId: 'ba_2',
  accountOnFile: { bankAccountId: 'ba_2', updatedAt: daysAgo(10) },
};

test.each<[string, Partial<BankAccountFacts>, Notice | undefined]>([
  ['nothing new', {}, undefined],
  ['money held back during a review', { isFundsOnHold: true, ...REVIEW }, 'fundHold'],
  ['refused settlements during a review', { isCycleOnHold: true, ...REVIEW }, 'settlementsOnHold'],
  ['a review', REVIEW, 'underReview'],
  ['a review without a beginning', { ...REVIEW, requestedAt: null }, undefined],
  ['a question', { status: 'NEEDS_CLARIFICATION' }, 'nc'],
  ['a refusal', { status: 'REJECTED', rejectedAt: daysAgo(15) }, 'rejected'],
  ['an old refusal', { status: 'REJECTED', rejectedAt: daysAgo(16) }, undefined],
  ['a new account', CHANGED, 'verified'],
  ['a new account by another way', { ...CHANGED, requestedAccountId: 'ba_3' }, undefined],
  [
    'accounts without ids',
    { accountOnFile: { bankAccountId: null, updatedAt: daysAgo(1) } },
    'verified',
  ],
  ['an account that didn’t load', { accountOnFile: undefined }, undefined],
])('%s', (_name, changes, notice) => {
  expect(chooseNotice(false, { ...QUIET, ...changes })).toBe(notice);
});

test('an unfinished activation comes before all else', () => {
  expect(chooseNotice(true, { ...QUIET, isFundsOnHold: true })).toBe('completeKyc');
});
