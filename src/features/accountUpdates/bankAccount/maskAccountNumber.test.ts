/*
 * Pins the mask for a long number, one under three digits, an empty one and none.
 */
import { expect, test } from 'vitest';
import { maskAccountNumber } from './maskAccountNumber';

test.each([
  ['50100012345678', '**678'],
  ['12', '**12'],
  ['', '**-'],
  [undefined, '**-'],
])('of the account %s only its end shows', (accountNumber, masked) => {
  expect(maskAccountNumber(accountNumber)).toBe(masked);
});
