/*
 * Checks hasPassed with a limit of five days: calendar dates count, not hours, and a missing or
 * unreadable date counts as passed.
 */
import { expect, test } from 'vitest';
import { hasPassed } from './remindLater';

test.each([
  ['2027-03-01T23:00:00+05:30', '2027-03-06T00:10:00+05:30', true],
  ['2027-03-01T00:10:00+05:30', '2027-03-05T23:50:00+05:30', false],
  [undefined, '2027-03-05T12:00:00+05:30', true],
  ['no date', '2027-03-05T12:00:00+05:30', true],
])('put off at %s, five days have passed at %s: %s', (since, now, isPassed) => {
  expect(hasPassed(5, since, new Date(now))).toBe(isPassed);
});
