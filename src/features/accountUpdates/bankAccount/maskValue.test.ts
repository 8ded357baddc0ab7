/*
 * Pins which characters turn into X and which ranges throw. In the second row 3 to 7 hides four
 * characters; in the third the end of 20 is cut to the length 10, so two are hidden.
 */
import { expect, test } from 'vitest';
import { maskValue } from './maskValue';

test.each<[string, number, number | undefined, string]>([
  ['ABCDEFGHIJ', 4, undefined, 'ABCDXXXXXX'],
  ['ABCDEFGHIJ', 3, 7, 'ABCXXXXHIJ'],
  ['ABCDEFGHIJ', 8, 20, 'ABCDEFGHXX'],
  ['ABCDEFGHIJ', 10, undefined, 'ABCDEFGHIJ'],
  ['', 4, undefined, ''],
])('%j masked from %s to %s reads %j', (value, start, end, masked) => {
  expect(maskValue(value, start, end)).toBe(masked);
});

test('what can’t be masked is the caller’s mistake', () => {
  expect(() => maskValue('ABCDEFGHIJ', 11)).toThrow('startingIndex out of bound');
  expect(() => maskValue('ABCDEFGHIJ', 5, 3)).toThrow(
    'startingIndex cannot be larger than endingIndex',
  );
});
