/*
 * Checks how far from its first month the calendar opens, in rows of days.
 */
import { expect, it } from 'vitest';
import { getOpeningShift } from './openingShift';

const march = (day: number) => new Date(2024, 2, day, 12);

// Here the heading counts too: 2.25 + 1 - 8.75 = -5.5 and 2.25 + 4 = 6.25.
it.each([
  ['any day', march(2), {}, 0],
  ['the past, early in a month', march(2), { max: march(2) }, -5.5],
  ['the past, late in a month', march(20), { max: march(20) }, 0],
  ['the future, late in a month', march(30), { min: march(30) }, 6.25],
  ['the future, early in a month', march(2), { min: march(2) }, 0],
  ['the first days of this month alone', march(2), { min: march(1), max: march(5) }, 0],
])('where %s can be chosen', (_case, openingDay, window, shift) => {
  expect(getOpeningShift(openingDay, window)).toBe(shift);
});
