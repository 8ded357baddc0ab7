/*
 * Checks that codes are found amid blanks, hyphens or a message, and that text without a long
 * enough run of digits stays.
 */
import { expect, test } from 'vitest';
import { readCode } from './oneTimeCode';

test.each([
  ['12', '12'],
  [' 123456 ', '123456'],
  ['123 456', '123456'],
  ['123-456', '123456'],
  ['Your code is 123456. It is valid for 10 minutes.', '123456'],
  ['12x', '12x'],
])('"%s" holds the code "%s"', (text, code) => {
  expect(readCode(text)).toBe(code);
});
