/*
 * Checks where the calendar opens and how the months are stacked, in rows of days.
 */
import { expect, it } from 'vitest';
import { findMonthInView, getOpeningShift, layOutMonths } from './monthLayout';

/**
 * Noon, to show that the time of day doesn't matter.
 */
const march = (day: number) => new Date(2024, 2, day, 12);

// 2 March lies in the first week, so the past case gives 1 + 0.25 - 6.5 = -5.25. The 30th lies in
// the fifth week, with four above it.
it.each([
  ['any day', march(2), {}, 0],
  ['the past, early in a month', march(2), { max: march(2) }, -5.25],
  ['the past, late in a month', march(20), { max: march(20) }, 0],
  ['the future, late in a month', march(30), { min: march(30) }, 4],
  ['the future, early in a month', march(2), { min: march(2) }, 0],
  ['the first days of this month alone', march(2), { min: march(1), max: march(5) }, 0],
])('where %s can be chosen', (_case, openingDay, window, shift) => {
  expect(getOpeningShift(openingDay, window)).toBe(shift);
});

it('gives each month the height of its weeks', () => {
  const months = layOutMonths(march(15));
  // `setHours` returns the timestamp of midnight, when the listed month begins.
  const middle = months.findIndex(({ month }) => month.getTime() === march(1).setHours(0));
  const [february, ownMonth, april] = months.slice(middle - 1);
  if (!february || !ownMonth || !april) throw new Error('The months around March are missing.');
  expect([february, ownMonth, april].map(({ top, bottom }) => bottom - top)).toEqual([
    6.5, 7.5, 6.5,
  ]);
  expect(april.top).toBe(ownMonth.bottom);
  // April counts only once the offset has passed half its title, 0.75 rows below its top.
  expect(findMonthInView(months, april.top)).toBe(middle);
  expect(findMonthInView(months, april.top + 1)).toBe(middle + 1);
});
