/*
 * Checks the refund rules as pure functions, mostly through tables whose rows hold the input and
 * the expected result. The rows sit on the boundaries: the least refund, the pending amount,
 * values sent as text, failed refunds and differing currencies. Small builders fill in the fields
 * that a row leaves out.
 */
import { describe, expect, it, test } from 'vitest';
import {
  getPendingRefundAmount,
  isAllowed,
  isCovered,
  isInstantFromStart,
  isInstantLocked,
  isOrdered,
  isPartialRefund,
  isRefundable,
  type RefundEligibility,
} from './refundRules';

/**
 * Takes a bare value or a pair: 2500 becomes `[2500]` with no status, while `[2500, 'FAILED']` is
 * flattened by one level into value and status.
 */
const refundOf = (made: unknown) => {
  const [value, status] = [made].flat() as [number, 'FAILED' | 'PROCESSING' | undefined];
  return { status, amount: { value } };
};

test.each([
  [10_000, [], 10_000],
  [10_000, [2500, 2500], 5000],
  // The server sends some values as text.
  [10_000, ['2500'], 7500],
  ['10000', ['2500', '30', 10], 7460],
  [5050, [1010, 2020, 2020], 0],
  // What has failed was never given back.
  [10_000, [[2500, 'FAILED'], [1000, 'PROCESSING'], 500], 8500],
])('of %s, with %j refunded, %s is left', (charged, refunds, pending) => {
  // In the last row the failed 2500 is skipped: 10,000 - 1000 - 500 = 8500.
  expect(getPendingRefundAmount(charged as number, refunds.map(refundOf))).toBe(pending);
});

test.each([
  ['as ordered', {}, true],
  ['at another speed', { speed: { requested: 'OPTIMUM', processed: 'NORMAL' } }, true],
  ['with its amount as text', { amount: { value: '5000', currency: { code: 'INR' } } }, true],
  ['without a status', { status: null }, true],
  ['that has failed', { status: 'FAILED' }, false],
  ['of another amount', { amount: { value: 500, currency: { code: 'INR' } } }, false],
  ['in another currency', { amount: { value: 5000, currency: { code: 'USD' } } }, false],
])('a new refund %s can be the one that was ordered: %s', (_case, facts, isResult) => {
  const ordered = { value: 5000, currency: { code: 'INR' as const } };
  // `facts` is spread last, so a row replaces only the fields it names and the rest match the
  // order.
  const made = { status: 'PROCESSING', amount: ordered, ...facts };
  expect(isOrdered(made as Parameters<typeof isOrdered>[0], ordered)).toBe(isResult);
});

test.each([
  [undefined, false, false],
  [0, false, false],
  [99, false, true],
  [100, true, true],
  [4999, true, true],
  [5000, true, false],
  [5001, false, false],
])('of 5000, %s can go back: %s, as a part: %s', (amount, canRefund, isPartial) => {
  // Both ends count as refundable, 100 and 5000, but 5000 is the whole and so not a part; 99 is a
  // part although it is too small to go back.
  expect(isRefundable(amount, 5000)).toBe(canRefund);
  expect(isPartialRefund(amount, 5000)).toBe(isPartial);
});

const answer = (fields: Partial<RefundEligibility>): RefundEligibility => ({
  option: 'ENABLED',
  isAllowed: true,
  refund: null,
  messages: {},
  ...fields,
});

/**
 * Has to match the constant in the rules word for word, since `isAllowed` compares the whole
 * reason; another text keeps the refund closed.
 */
const LOW_BALANCE = 'Your account does not have sufficient balance to refund this payment.';

describe('what the server says about a refund', () => {
  it.each([
    ['nothing yet', undefined, true],
    ['yes', answer({}), true],
    ['neither yes nor no', answer({ isAllowed: null }), true],
    ['no', answer({ isAllowed: false, messages: null }), false],
    [
      'no, for want of balance',
      answer({ isAllowed: false, messages: { INSUFFICIENT_FUNDS: { reason: LOW_BALANCE } } }),
      true,
    ],
    [
      'no, for another want of funds',
      answer({ isAllowed: false, messages: { INSUFFICIENT_FUNDS: { reason: 'On hold' } } }),
      false,
    ],
  ])('%s', (_, eligibility, isOpen) => expect(isAllowed(eligibility)).toBe(isOpen));

  it.each([
    ['DEFAULT_OPTIMUM', true, false, false],
    ['ENABLED', false, false, false],
    ['ONLY_OPTIMUM', true, true, false],
    ['DISABLED', false, true, true],
  ] as const)('%s: instant at first %s, then locked on %s, off %s', (option, ...expected) => {
    const eligibility = answer({ option });
    // `ONLY_OPTIMUM` locks the choice only while it is on, so it can still be switched on;
    // `DISABLED` locks it either way.
    expect([
      isInstantFromStart(eligibility),
      isInstantLocked(eligibility, true),
      isInstantLocked(eligibility, false),
    ]).toEqual(expected);
  });
});

test.each<[number, 'INR' | 'USD', number, boolean]>([
  [500, 'INR', 500, true],
  [501, 'INR', 500, false],
  // 501 dollars and 500 rupees don't compare.
  [501, 'USD', 500, true],
])('a refund of %s %s from a balance of %s INR is covered: %s', (value, code, balance, covers) => {
  const refund = { value, currency: { code } };
  // A refund equal to the balance is covered, so the limit is inclusive.
  expect(isCovered(refund, { value: balance, currency: { code: 'INR' } })).toBe(covers);
});
