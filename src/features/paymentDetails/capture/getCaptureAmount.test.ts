/*
 * Checks that the fee is taken off the captured amount just when the customer bears it, and that a
 * missing fee counts as zero.
 */
import { expect, test } from 'vitest';
import { getCaptureAmount } from './getCaptureAmount';

const charged = { value: 10_000, currency: { code: 'INR' as const } };

test.each([
  ['CUSTOMER' as const, 500, 9500],
  ['CUSTOMER' as const, null, 10_000],
  ['PLATFORM' as const, 500, 10_000],
  [null, 500, 10_000],
])('when the %s bears a fee of %s, %s are captured', (feeBearer, fee, captured) => {
  expect(getCaptureAmount({ amount: { charged, fee, tax: null }, feeBearer })).toBe(captured);
});
