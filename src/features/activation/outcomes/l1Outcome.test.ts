/*
 * Checks a table of activations against the outcome that getL1Outcome reads from each. The rows
 * also pin down precedence: a block beats a greylisting, and a greylisting or a partial match
 * beats an activation.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import { getL1Outcome, type L1Outcome } from './l1Outcome';

/**
 * Partial, so that a row names only the fields it is about.
 */
type Activation = Partial<NonNullable<NonNullable<ActivationData>['activation']>>;

const BLOCKED = { isMatch: true, isUnderReview: false };
const LIKE_ANOTHER = { isMatch: true, isUnderReview: true };
const GREYLISTED = { domestic: 'GREYLIST', international: 'BLACKLIST' } as const;

// The test spreads a row over the milestone 'L1_COMPLETED', so the last row can replace it with
// null and get null despite its block.
test.each<[Activation, L1Outcome | null]>([
  [{ isActivated: true }, 'paymentsEnabled'],
  [{ status: 'INSTANTLY_ACTIVATED' }, 'paymentsEnabled'],
  [{ status: null, isActivated: false }, null],
  [{ flow: GREYLISTED, isActivated: true }, 'submitKycDetails'],
  [{ dedupe: LIKE_ANOTHER, isActivated: true }, 'submitKycDetails'],
  [{ dedupe: BLOCKED, flow: GREYLISTED }, 'businessNotSupported'],
  [{ dedupe: BLOCKED, milestone: null }, null],
])('a merchant with %o reads: %s', (activation, outcome) => {
  const merchant = { activation: { milestone: 'L1_COMPLETED', ...activation } };
  expect(getL1Outcome(merchant as ActivationData)).toBe(outcome);
});
