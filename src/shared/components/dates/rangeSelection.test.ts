/*
 * Feeds day texts through the selection functions and compares the outcome as three plain values:
 * first day, last day and latest selectable day. The tap helper starts from a cleared selection
 * and passes each result on to the next tap, so a row in a table reads as a user's sequence of
 * taps. Spans given at opening go through startSelection instead, and the markings are checked on
 * selections built by the same taps.
 */
import { describe, expect, it } from 'vitest';
import { getCalendarDateObject, toDayText } from './calendarDates';
import {
  clearSelection,
  markSpan,
  type RangeRules,
  type RangeSelection,
  selectDay,
  startSelection,
} from './rangeSelection';

/**
 * With no min or max, only the 31 days limit the span: a start on 1 March allows an end up to 1
 * April, 32 days counting both.
 */
const custom: RangeRules = { type: 'custom', range: {}, maxDaysAllowed: 31 };

function tap(rules: RangeRules, ...days: string[]) {
  return days.reduce(
    (selection, day) => selectDay(selection, getCalendarDateObject(day), rules),
    clearSelection(rules),
  );
}

/**
 * A missing end comes out as undefined through the optional chaining, but a missing latestDay
 * stays null, so the expected rows need both.
 */
function describeSelection({ startDate, endDate, latestDay }: RangeSelection) {
  return [startDate?.dateString, endDate?.dateString, latestDay && toDayText(latestDay)];
}

describe('a custom span', () => {
  // This max comes before 1 March plus 31 days, so it becomes the latest day in place of 1 April.
  const untilMarch15 = { ...custom, range: { max: new Date(2024, 2, 15, 23, 59) } };

  it.each([
    ['a start', custom, ['2024-03-01'], ['2024-03-01', undefined, '2024-04-01']],
    ['both ends', custom, ['2024-03-01', '2024-03-09'], ['2024-03-01', '2024-03-09', '2024-04-01']],
    ['one day', custom, ['2024-03-01', '2024-03-01'], ['2024-03-01', '2024-03-01', '2024-04-01']],
    [
      'an earlier start',
      custom,
      ['2024-03-10', '2024-03-05'],
      ['2024-03-05', undefined, '2024-04-05'],
    ],
    [
      'a third tap',
      custom,
      ['2024-03-01', '2024-03-09', '2024-03-20'],
      ['2024-03-20', undefined, '2024-04-20'],
    ],
    ['a last day close by', untilMarch15, ['2024-03-01'], ['2024-03-01', undefined, '2024-03-15']],
  ])('%s', (_case, rules, days, expected) => {
    expect(describeSelection(tap(rules, ...days))).toEqual(expected);
  });
});

describe('whole weeks and months', () => {
  // Friday 15 March 2024 is today.
  const range = { max: new Date(2024, 2, 15, 23, 59, 59, 999) };

  // Weeks run from Sunday to Saturday here: 6 March gives 3 to 9 March. The week of 11 March would
  // end on the 16th, and the month on the 31st, but max cuts both to the 15th.
  it.each([
    ['an earlier week', 'week', '2024-03-06', '2024-03-03', '2024-03-09'],
    ['this week', 'week', '2024-03-11', '2024-03-10', '2024-03-15'],
    ['an earlier month', 'month', '2024-02-10', '2024-02-01', '2024-02-29'],
    ['this month', 'month', '2024-03-02', '2024-03-01', '2024-03-15'],
  ] as const)('%s', (_case, type, day, start, end) => {
    const selection = tap({ type, range, maxDaysAllowed: 31 }, day);
    expect(describeSelection(selection)).toEqual([start, end, '2024-03-15']);
  });
});

describe('the span shown at opening', () => {
  const march = { start: '2024-03-01', end: new Date(2024, 2, 31) };
  const yearLong = { start: '2024-01-01', end: '2024-12-31' };

  // The year-long span is cut to 1 January plus 31 days, which is 1 February. By weeks the cut is
  // the same, yet latestDay is null because it then comes from range.max alone.
  it.each([
    ['nothing', {}, custom, [undefined, undefined, null]],
    ['half a span', { start: '2024-03-01' }, custom, [undefined, undefined, null]],
    ['a span', march, custom, ['2024-03-01', '2024-03-31', '2024-04-01']],
    ['one that is too long', yearLong, custom, ['2024-01-01', '2024-02-01', '2024-02-01']],
    [
      'one that is too long, by weeks',
      yearLong,
      { ...custom, type: 'week' as const },
      ['2024-01-01', '2024-02-01', null],
    ],
    [
      'one that begins too early',
      march,
      { ...custom, range: { min: new Date(2024, 2, 10) } },
      ['2024-03-10', '2024-03-31', '2024-04-01'],
    ],
    [
      'one outside the selectable days',
      march,
      { ...custom, range: { max: new Date(2024, 1, 1) } },
      [undefined, undefined, '2024-02-01'],
    ],
  ])('%s', (_case, defaultValue, rules, expected) => {
    expect(describeSelection(startSelection(defaultValue, rules))).toEqual(expected);
  });
});

describe('markSpan', () => {
  // 2024 is a leap year, so the last row has 29 February as a middle day with neither end flag.
  it.each([
    [[], {}],
    [['2024-02-28'], { '2024-02-28': { selected: true, startingDay: true } }],
    [
      ['2024-02-28', '2024-02-28'],
      { '2024-02-28': { selected: true, startingDay: true, endingDay: true } },
    ],
    [
      ['2024-02-28', '2024-03-01'],
      {
        '2024-02-28': { selected: true, startingDay: true },
        '2024-02-29': { selected: true },
        '2024-03-01': { selected: true, endingDay: true },
      },
    ],
  ])('marks %j', (days, expected) => {
    expect(markSpan(tap(custom, ...days))).toEqual(expected);
  });
});
