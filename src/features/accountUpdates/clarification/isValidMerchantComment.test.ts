/*
 * Pins the minimum after trimming: 50 characters pass, while 49 among 11 spaces fail, as does
 * missing text.
 */
import { expect, test } from 'vitest';
import { isValidMerchantComment } from './isValidMerchantComment';

test.each([
  ['x'.repeat(50), true],
  [`${' '.repeat(5)}${'x'.repeat(49)}${' '.repeat(6)}`, false],
  ['', false],
  [undefined, false],
])('%j as an answer: %s', (text, isValid) => {
  expect(isValidMerchantComment(text)).toBe(isValid);
});
