/*
 * Checks how dates and day texts become calendar days, how the earlier of two is found and how a
 * selection is cut to a window. Dates are built from local parts, so the expected results hold in
 * whichever time zone the tests run.
 */
import { describe, expect, it } from 'vitest';
import { getCalendarDateObject, getOlderDate, getRestrictedDateRange } from './calendarDates';

describe('getCalendarDateObject', () => {
  // Here `month` counts from 1, while the `2` in `new Date(2024, 2, 1)` also means March.
  const march1 = { dateString: '2024-03-01', day: 1, month: 3, year: 2024 };

  it.each([
    ['a day text', '2024-03-01', march1],
    ['the first moment of the local day', new Date(2024, 2, 1), march1],
    ['its last moment', new Date(2024, 2, 1, 23, 59, 59, 999), march1],
    ['nothing', null, null],
    ['an empty text', '', null],
  ])('reads %s', (_case, value, expected) => {
    expect(getCalendarDateObject(value)).toEqual(expected);
  });
});

describe('getOlderDate', () => {
  const may1 = new Date(2024, 4, 1);

  // The day text and `may1` are equal only because the text is read as local midnight.
  it.each([
    ['neither', null, undefined, null],
    ['only the first', '2024-05-01', null, may1],
    ['only the second', null, may1, may1],
    ['both', '2024-05-02', may1, may1],
  ])('of %s', (_case, a, b, expected) => {
    expect(getOlderDate(a, b)).toEqual(expected);
  });
});

describe('getRestrictedDateRange', () => {
  // The allowed days are the 10th to the 20th.
  it.each([
    [1, 5, null],
    [21, 25, null],
    [5, 10, [10, 10]],
    [10, 10, [10, 10]],
    [5, 15, [10, 15]],
    [10, 15, [10, 15]],
    [5, 20, [10, 20]],
    [5, 25, [10, 20]],
    [10, 20, [10, 20]],
    [10, 25, [10, 20]],
    [12, 18, [12, 18]],
    [12, 20, [12, 20]],
    [12, 25, [12, 20]],
    [20, 20, [20, 20]],
    [20, 25, [20, 20]],
  ])('cuts the days %i to %i down to %j', (start, end, expected) => {
    // One window bound is a Date and the other a text, as both forms are accepted. For the days 5
    // to 15, the later start is the 10th and the earlier end the 15th.
    const { startDate, endDate } = getRestrictedDateRange(
      { startDate: new Date(2024, 2, start), endDate: new Date(2024, 2, end) },
      { startDate: new Date(2024, 2, 10), endDate: '2024-03-20' },
    );
    // Without a shared day this yields null, the value expected in the first two cases.
    expect(startDate && endDate && [startDate.day, endDate.day]).toEqual(expected);
  });

  it('refuses an open bound', () => {
    const day = new Date(2024, 2, 10);
    // The call is wrapped in a function so that `expect` can catch the error.
    expect(() =>
      getRestrictedDateRange({ startDate: day, endDate: null }, { startDate: day, endDate: day }),
    ).toThrow('Invalid date range provided');
  });
});
