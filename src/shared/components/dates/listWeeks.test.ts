/*
 * Checks the lengths of the weeks and that no day is lost or doubled.
 */
import { expect, it } from 'vitest';
import { listWeeks } from './listWeeks';

// 1 March 2024 is a Friday, which leaves two days for its first week.
it.each([
  ['March 2024', new Date(2024, 2, 1), [2, 7, 7, 7, 7, 1]],
  ['September 2024, which starts on a Sunday', new Date(2024, 8, 1), [7, 7, 7, 7, 2]],
  ['February 2015, which fills four weeks', new Date(2015, 1, 1), [7, 7, 7, 7]],
])('splits %s into weeks', (_case, month, lengths) => {
  const weeks = listWeeks(month);
  expect(weeks.map((week) => week.length)).toEqual(lengths);
  expect(weeks.flat().map(({ day }) => day)).toEqual(weeks.flat().map((_, index) => index + 1));
});
