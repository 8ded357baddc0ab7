/*
 * Checks the display formats of dates against a clock stopped at 5 January 2024, 15:07, including
 * invalid input, time zones and the switch from relative time to a date.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  getApiKeyCreateAtDisplayDateFormat,
  getApiKeyCreateAtDisplayDateFormatV2,
  getDetailsDisplayDateFormat,
  getFilterDisplayDates,
  getFullDisplayDateFormat,
  getPaymentsDisplayTimeFormat,
  getRecentDisplayTimeFormat,
  getSectionHeaderDisplayDateFormat,
  getSettlementsBreakupDisplayDateFormat,
  getSettlementsDisplayDateFormat,
} from './dates';

// The relative times are measured from this instant, so without a fixed clock their rows would
// fail. It has no zone and is read as local time, like the instants in the tables.
beforeEach(() => vi.useFakeTimers({ now: new Date('2024-01-05T15:07:00') }));
afterEach(() => vi.useRealTimers());

const afternoon = '2024-01-05T15:07:00';

test.each([
  [getPaymentsDisplayTimeFormat, '3:07 PM'],
  [getSettlementsDisplayDateFormat, 'Jan 5'],
  [getSectionHeaderDisplayDateFormat, '5 Jan, 2024'],
  [getDetailsDisplayDateFormat, '05 Jan, 03:07 pm'],
  [getSettlementsBreakupDisplayDateFormat, 'Fri Jan 5'],
  [getFullDisplayDateFormat, '5 Jan 2024, 03:07 pm'],
  [getApiKeyCreateAtDisplayDateFormat, '5 Jan, 2024 | 3:07 PM'],
  [getApiKeyCreateAtDisplayDateFormatV2, 'Created on Jan 5, 2024, 3:07 PM'],
])(
  '$name shows text, dates and milliseconds alike, and nothing for an invalid date',
  (show, text) => {
    const date = new Date(afternoon);
    expect([show(afternoon), show(date), show(date.getTime())]).toEqual([text, text, text]);
    expect([show('soon'), show(new Date(Number.NaN))]).toEqual(['', '']);
  },
);

test('a bare day is that day where the user is', () => {
  // West of Greenwich the difference shows: midnight UTC on 5 January is still the evening of the
  // 4th in New York, so a day read as UTC would come out as "4 Jan".
  vi.stubEnv('TZ', 'America/New_York');
  expect(getSectionHeaderDisplayDateFormat('2024-01-05')).toBe('5 Jan, 2024');
  vi.unstubAllEnvs();
});

test('a range needs both its days', () => {
  expect(getFilterDisplayDates({ start: '2024-01-05', end: '2024-01-12' })).toBe('5 Jan - 12 Jan');
  expect(getFilterDisplayDates({ start: '2024-01-05', end: 'soon' })).toBe('');
});

test('an API key that was never made says so', () => {
  expect(getApiKeyCreateAtDisplayDateFormat(null)).toBe('Never');
  expect(getApiKeyCreateAtDisplayDateFormatV2(undefined)).toBe('');
});

// Five minutes ahead of the clock counts as now. An age of 24 h 20 min rounds to 24 hours and
// still reads "1 day ago", while 24 h 40 min rounds to 25 and gives the date.
test.each([
  ['2024-01-05T15:07:00', '0 seconds ago'],
  ['2024-01-05T15:12:00', '0 seconds ago'],
  ['2024-01-05T15:02:00', '5 minutes ago'],
  ['2024-01-05T14:07:00', '1 hour ago'],
  ['2024-01-04T14:47:00', '1 day ago'],
  ['2024-01-04T14:27:00', '04 Jan'],
  ['2024-01-04T09:07:00', '04 Jan'],
  ['soon', ''],
])('%s is shown as "%s"', (instant, text) => {
  expect(getRecentDisplayTimeFormat(instant)).toBe(text);
});
