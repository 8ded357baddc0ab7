/*
 * Checks both field rules at their limits, with outer blanks that must not count.
 */
import { expect, test } from 'vitest';
import { isValidGstin, isValidMerchantComment } from './fieldRules';

// The first text has 17 characters but 15 once trimmed; the others trim to 14, 16 and none.
test.each([
  [' 29ABCDE1234F1Z5\n', true],
  ['29ABCDE1234F1Z', false],
  ['29ABCDE1234F1Z55', false],
  [' '.repeat(15), false],
  [undefined, false],
])('%j as a GSTIN: %s', (text, isValid) => {
  expect(isValidGstin(text)).toBe(isValid);
});

test.each([
  ['x'.repeat(50), true],
  [`${' '.repeat(5)}${'x'.repeat(49)}${' '.repeat(6)}`, false],
  ['', false],
  [undefined, false],
])('%j as an answer: %s', (text, isValid) => {
  expect(isValidMerchantComment(text)).toBe(isValid);
});
