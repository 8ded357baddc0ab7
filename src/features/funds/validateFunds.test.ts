/*
 * Runs validateFunds on pairs of a description and an amount, and compares the problem found for
 * each field.
 */
import { expect, test } from 'vitest';
import { validateFunds } from './validateFunds';

const REQUIRED = 'activation.required';
const TOO_MUCH = 'account.amountExceedingText';

// The limit is six characters after trimming: 123456 passes, 1234567 doesn't, and 999.99 passes
// despite its spaces.
test.each([
  ['', '', REQUIRED, REQUIRED],
  ['   ', ' ', REQUIRED, REQUIRED],
  ['For refunds', '123456', undefined, undefined],
  ['For refunds', '1234567', undefined, TOO_MUCH],
  ['For refunds', ' 999.99 ', undefined, undefined],
])('description "%s" and amount "%s"', (description, amount, ...problems) => {
  const found = validateFunds({ description, amount });
  expect([found.description, found.amount]).toEqual(problems);
});
