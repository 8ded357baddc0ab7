/*
 * Checks the limits of a review and of a decision's news against a fixed `now`, so that the day of
 * the test run doesn't matter.
 */
import { expect, test } from 'vitest';
import { getReviewProgress, isStillNews } from './reviewDays';

const NOW = Date.parse('2027-03-20T12:00:00Z');

const hoursAgo = (hours: number) => new Date(NOW - hours * 3_600_000).toISOString();

// The eta is the start plus the whole days elapsed, kept between 2 and 4: 240 hours lead back to
// 10 March, and 4 days on is the 14th.
test.each([
  ['two days and 23 hours', 71, { isDelayed: false, isOverdue: false, eta: 'Mar 19, 2027' }],
  ['three days', 72, { isDelayed: true, isOverdue: false, eta: 'Mar 20, 2027' }],
  ['four days', 96, { isDelayed: true, isOverdue: true, eta: 'Mar 20, 2027' }],
  ['ten days', 240, { isDelayed: true, isOverdue: true, eta: 'Mar 14, 2027' }],
])('a review of %s', (_name, hours, progress) => {
  expect(getReviewProgress(hoursAgo(hours), NOW)).toEqual(progress);
});

test('a decision is news until 16 whole days have passed', () => {
  expect(isStillNews(hoursAgo(383.9), NOW)).toBe(true);
  expect(isStillNews(hoursAgo(384), NOW)).toBe(false);
  expect(isStillNews(undefined, NOW)).toBe(false);
  expect(isStillNews('some day', NOW)).toBe(false);
});
