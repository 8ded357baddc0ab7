/*
 * Checks the date arithmetic behind the insights: finding a period, moving it, telling the latest
 * one and naming it. The cases lean on the edges of the calendar, such as the leap day of 2024 and
 * a week that spans two years.
 */
import { parseISO } from 'date-fns/parseISO';
import { describe, expect, it } from 'vitest';
import {
  getDayRange,
  getPeriodAround,
  getPeriodLabel,
  type InsightsView,
  isLatestPeriod,
  movePeriod,
} from './insightsPeriod';

/**
 * Builds the expected ranges from local dates, with the last day reaching its final millisecond,
 * so both ends are compared exactly.
 */
const days = (first: string, last: string) => getDayRange(parseISO(first), parseISO(last));

// The day is Wednesday, 14 February 2024, at 15:00; months count from 0 in Date. Its week runs
// from Sunday the 11th to Saturday the 17th, and its seven days from the 8th to the 14th.
it.each<[InsightsView, string, string]>([
  ['month', '2024-02-01', '2024-02-29'],
  ['week', '2024-02-11', '2024-02-17'],
  ['custom', '2024-02-08', '2024-02-14'],
])('finds the %s of a day', (view, first, last) => {
  expect(getPeriodAround(view, new Date(2024, 1, 14, 15))).toEqual(days(first, last));
});

it.each<[InsightsView, [string, string], 1 | -1, [string, string]]>([
  ['month', ['2024-03-01', '2024-03-31'], -1, ['2024-02-01', '2024-02-29']],
  // A month that was cut short at today still leads to whole ones.
  ['month', ['2024-01-01', '2024-01-10'], 1, ['2024-02-01', '2024-02-29']],
  ['week', ['2023-12-31', '2024-01-06'], 1, ['2024-01-07', '2024-01-13']],
  ['custom', ['2024-01-05', '2024-01-05'], -1, ['2024-01-04', '2024-01-04']],
  ['custom', ['2024-01-05', '2024-01-07'], 1, ['2024-01-08', '2024-01-10']],
])('moves the %s %j by %d', (view, [first, last], step, expected) => {
  expect(movePeriod(view, days(first, last), step)).toEqual(days(...expected));
});

it('knows the last period by its end', () => {
  const { end: latestDay } = days('2024-01-10', '2024-01-10');
  expect(isLatestPeriod('month', days('2024-01-01', '2024-01-31'), latestDay)).toBe(true);
  // Cut short at the 10th, the month ends before 31 January, the end it is compared with.
  expect(isLatestPeriod('month', days('2024-01-01', '2024-01-10'), latestDay)).toBe(false);
  expect(isLatestPeriod('week', days('2024-01-07', '2024-01-13'), latestDay)).toBe(true);
  expect(isLatestPeriod('custom', days('2024-01-04', '2024-01-10'), latestDay)).toBe(true);
  expect(isLatestPeriod('custom', days('2024-01-03', '2024-01-09'), latestDay)).toBe(false);
});

// A label repeats only what differs between both ends: the month, then the year. It reads the two
// dates as given, so the last week needn't start on a Sunday.
describe('the name of a period', () => {
  it.each<[InsightsView, string, string, string]>([
    ['month', '2024-01-01', '2024-01-31', 'January 2024'],
    ['week', '2024-01-07', '2024-01-13', '7 - 13 January 2024'],
    ['custom', '2024-01-28', '2024-02-03', '28 January - 3 February 2024'],
    ['week', '2023-12-29', '2024-01-04', '29 Dec 2023 - 4 Jan 2024'],
  ])('for a %s from %s to %s is "%s"', (view, first, last, label) => {
    expect(getPeriodLabel(view, days(first, last))).toBe(label);
  });
});
