/*
 * Checks that blanks at the ends are not counted, and that 14 or 16 characters fail.
 */
import { expect, test } from 'vitest';
import { isValidGstin } from './isValidGstin';

test.each([
  [' 29ABCDE1234F1Z5\n', true],
  ['29ABCDE1234F1Z', false],
  ['29ABCDE1234F1Z55', false],
  [' '.repeat(15), false],
  [undefined, false],
])('%j as a GSTIN: %s', (text, isValid) => {
  expect(isValidGstin(text)).toBe(isValid);
});
