/*
 * Checks that a period runs from local midnight to the last millisecond of its last day, also when
 * the offset from UTC changes in between: Los Angeles starts at 08:00 UTC and ends just before
 * 07:00.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { getPeriod } from './period';

afterEach(() => vi.unstubAllEnvs());

it.each([
  ['Asia/Kolkata', '2024-03-04T18:30:00.000Z', '2024-03-12T18:29:59.999Z'],
  // The clocks go forward on 10 March.
  ['America/Los_Angeles', '2024-03-05T08:00:00.000Z', '2024-03-13T06:59:59.999Z'],
])('covers whole days of %s', (zone, fromDate, toDate) => {
  vi.stubEnv('TZ', zone);
  expect(getPeriod('2024-03-05', '2024-03-12')).toEqual({ fromDate, toDate });
  expect(getPeriod(new Date(2024, 2, 5, 12), new Date(2024, 2, 12))).toEqual({ fromDate, toDate });
});
