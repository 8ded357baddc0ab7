/*
 * Checks which obstacle `findObstacle` reports, and above all which one wins when several could
 * apply. The rows vary the product, the account's status, whether it is enabled and the result of
 * the look-alike check.
 */
import { expect, test } from 'vitest';
import { findObstacle } from './findObstacle';

const BLOCKED = { isMatch: true, isUnderReview: false };
/**
 * A match that is still under review must not block: with `INSTANTLY_ACTIVATED` it gives no
 * obstacle, where `BLOCKED` gives `businessNotSupported`.
 */
const UNDER_REVIEW = { isMatch: true, isUnderReview: true };

test.each`
  type               | status                         | isActivated | dedupe          | expected
  ${'payment_link'}  | ${null}                        | ${false}    | ${null}         | ${'inactiveAccount'}
  ${'payment_link'}  | ${'UNDER_REVIEW'}              | ${false}    | ${null}         | ${'inactiveAccount'}
  ${'payment_link'}  | ${'UNDER_REVIEW'}              | ${true}     | ${null}         | ${undefined}
  ${'payment_link'}  | ${'INSTANTLY_ACTIVATED'}       | ${false}    | ${null}         | ${undefined}
  ${'payment_link'}  | ${'ACTIVATED'}                 | ${true}     | ${BLOCKED}      | ${undefined}
  ${'payment_link'}  | ${'INSTANTLY_ACTIVATED'}       | ${true}     | ${BLOCKED}      | ${'businessNotSupported'}
  ${'payment_link'}  | ${'INSTANTLY_ACTIVATED'}       | ${true}     | ${UNDER_REVIEW} | ${undefined}
  ${'payment_link'}  | ${'KYC_QUALIFIED_UNACTIVATED'} | ${true}     | ${null}         | ${'kycQualified'}
  ${'payment_pages'} | ${'KYC_QUALIFIED_UNACTIVATED'} | ${false}    | ${null}         | ${undefined}
  ${'payment_pages'} | ${null}                        | ${false}    | ${BLOCKED}      | ${'businessNotSupported'}
`(
  '$type, $status, enabled: $isActivated, look-alikes: $dedupe → $expected',
  ({ type, expected, ...activation }) => {
    // `activation` gathers the columns left over, so a new column would reach `findObstacle` as a
    // field of the account.
    expect(findObstacle(type, activation)).toBe(expected);
  },
);
