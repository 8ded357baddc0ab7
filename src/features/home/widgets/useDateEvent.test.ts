/*
 * Runs the hook with a fixed moment in place of today and checks the borders of an event, reversed
 * dates and unreadable ones.
 */
import { parseISO } from 'date-fns/parseISO';
import { expect, test } from 'vitest';
import { createCache } from '#/core/graphql/cache';
import { runHook } from '../../../../tests/runHook';
import { useDateEvent } from './useDateEvent';

// In the fifth row the event begins and ends at 18:00, yet 09:00 is included, because the hook
// widens both dates to whole days. A text such as "soon" gives an invalid date, whose NaN time
// fails both comparisons.
test.each([
  ['2027-01-10', '2027-01-12', '2027-01-09T23:59:59', false],
  ['2027-01-10', '2027-01-12', '2027-01-10T00:00:00', true],
  ['2027-01-10', '2027-01-12', '2027-01-12T23:59:59', true],
  ['2027-01-10', '2027-01-12', '2027-01-13T00:00:00', false],
  ['2027-01-10T18:00:00', '2027-01-10T18:00:00', '2027-01-10T09:00:00', true],
  ['2027-01-12', '2027-01-10', '2027-01-11T12:00:00', false],
  ['', '2027-01-12', '2027-01-11T12:00:00', false],
  ['2027-01-10', 'soon', '2027-01-11T12:00:00', false],
])('an event from "%s" to "%s" is on at %s: %s', async (from, to, moment, isOn) => {
  const event = {
    fromDate: parseISO(from),
    toDate: parseISO(to),
    dateToCompare: parseISO(moment),
  };
  const { results } = await runHook(
    () => useDateEvent(event),
    createCache({ disableCustomMerge: false }),
  );
  expect(results).toEqual([isOn]);
});
