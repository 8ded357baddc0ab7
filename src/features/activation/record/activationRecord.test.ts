/*
 * Checks how a stored activation record turns into a duplicate status, yes-or-no decisions and the
 * options a role sees. The records are partial and cast to the full type, so a function that
 * starts to read another field finds undefined here.
 */
import { expect, test } from 'vitest';
import type { ActivationData, MerchantEscalations } from '#/graphql/ActivationData';
import {
  getDedupeStatus,
  getShowApiKeyOption,
  getShowAssistOption,
  isFinalPaymentLimitBreached,
  isL1Completed,
} from './activationRecord';

// The fourth row keeps null apart from false: with a match, false blocks the merchant, while null
// passes.
test.each([
  [{ isMatch: true, isUnderReview: true }, 'partial_match'],
  [{ isMatch: true, isUnderReview: false }, 'blocked'],
  [{ isMatch: false, isUnderReview: true }, 'passed'],
  [{ isMatch: true, isUnderReview: null }, 'passed'],
  [null, 'passed'],
])('a search for similar merchants that found %o reads as %s', (dedupe, status) => {
  expect(getDedupeStatus(dedupe)).toBe(status);
});

const money = (value: number) => ({ value, currency: { code: 'INR' as const } });

/**
 * Without a limit, transactionLimit is null, so the limit is read as undefined and no amount can
 * breach it.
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
  expect(isFinalPaymentLimitBreached(breached(1_500_000, 1_500_000))).toBe(true);
  expect(isFinalPaymentLimitBreached(breached(1_499_999, 1_500_000))).toBe(false);
  expect(isFinalPaymentLimitBreached(breached(1_500_000))).toBe(false);
  expect(isFinalPaymentLimitBreached(undefined)).toBe(false);
});

// The same blocked match holds back L1_COMPLETED but not L2_COMPLETED, and GREYLIST is enough
// without a milestone.
test.each([
  [{ milestone: 'L1_COMPLETED' }, true],
  [{ milestone: 'L1_COMPLETED', dedupe: { isMatch: true, isUnderReview: false } }, false],
  [{ milestone: 'L2_COMPLETED', dedupe: { isMatch: true, isUnderReview: false } }, true],
  [{ flow: { domestic: 'GREYLIST' } }, true],
  [{}, false],
])('the first forms of a merchant with %o are done: %s', (activation, isDone) => {
  expect(isL1Completed({ activation } as unknown as ActivationData)).toBe(isDone);
});

// MANAGER is refused by role, whatever the rest says. INSTANTLY_ACTIVATED needs no website, but
// ACTIVATED does. A stored website without key access hides both options; without a website,
// assist doesn't depend on key access, as the first row shows.
test.each([
  ['OWNER', 'INSTANTLY_ACTIVATED', '', false, { apiKey: false, assist: true }],
  ['OWNER', 'ACTIVATED', '', true, { apiKey: false, assist: false }],
  ['ADMIN', 'ACTIVATED', 'https://loom.example', true, { apiKey: true, assist: true }],
  ['ADMIN', 'ACTIVATED', 'https://loom.example', false, { apiKey: false, assist: false }],
  ['MANAGER', 'ACTIVATED', 'https://loom.example', true, { apiKey: false, assist: false }],
] as const)('%s of an %s shop at "%s" with key access %s', (role, status, url, access, shown) => {
  const record = {
    activation: { status },
    business: { websites: [{ value: url }] },
    hasApiKeyAccess: access,
  } as unknown as ActivationData;
  expect({
    apiKey: getShowApiKeyOption(record, role),
    assist: getShowAssistOption(record, role),
  }).toEqual(shown);
});
