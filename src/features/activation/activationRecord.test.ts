/*
 * Pins down how the result of the search for similar merchants is read and at which amount the
 * final payment limit counts as reached.
 */
import { expect, test } from 'vitest';
import type { MerchantEscalations } from '#/shared/homeWidgets/HomeWidgetProps';
import { getDedupeStatus, isFinalPaymentLimitBreached } from './activationRecord';

// Without a match the merchant passes, even if a review is marked as open. The review matters only
// for a match, where it turns 'blocked' into 'partial_match'.
test.each([
  [{ isMatch: true, isUnderReview: true }, 'partial_match'],
  [{ isMatch: true, isUnderReview: false }, 'blocked'],
  [{ isMatch: false, isUnderReview: true }, 'passed'],
  [null, 'passed'],
])('a search for similar merchants that found %o reads as %s', (dedupe, status) => {
  expect(getDedupeStatus(dedupe)).toBe(status);
});

const money = (value: number) => ({ value, currency: { code: 'INR' as const } });

/**
 * Leaving out `limit` builds an escalation without any transaction limit, which must never count
 * as breached.
 */
const breached = (amount: number, limit?: number): MerchantEscalations => ({
  __typename: 'MerchantActivationEscalationsBreached',
  id: 'escalation',
  amount: money(amount),
  escalationType: null,
  escalationAction: null,
  currentEscalationLimit: null,
  nextEscalationLimit: null,
  transactionLimit:
    limit === undefined ? null : { paymentLimit: money(limit), settlementLimit: null },
});

test('the last limit is reached with the amount that equals it', () => {
  // The comparison includes equality: 1,500,000 reaches the limit and 1,499,999 doesn't.
  expect(isFinalPaymentLimitBreached(breached(1_500_000, 1_500_000))).toBe(true);
  expect(isFinalPaymentLimitBreached(breached(1_499_999, 1_500_000))).toBe(false);
  expect(isFinalPaymentLimitBreached(breached(1_500_000))).toBe(false);
  expect(isFinalPaymentLimitBreached(undefined)).toBe(false);
});
