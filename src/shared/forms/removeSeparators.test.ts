/*
 * Checks that pasted numbers and codes lose blanks, brackets, dashes and invisible marks, while
 * letters and digits keep their order.
 */
import { expect, it } from 'vitest';
import { removeSeparators } from './removeSeparators';

it.each([
  ['5010 0284 4177 90 ', '50100284417790'],
  ['ABCDE\u00a01234\u202fF', 'ABCDE1234F'],
  ['KESB-0000123', 'KESB0000123'],
  ['(98765)\u201312340', '9876512340'],
  ['\u200e\u202a560038\u202c\ufeff', '560038'],
])('takes %j as %s', (typed, code) => {
  expect(removeSeparators('', typed)).toBe(code);
});
