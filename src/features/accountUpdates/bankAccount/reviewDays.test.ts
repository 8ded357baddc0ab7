import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { countElapsedDays, getReviewProgress, isStillNews } from './reviewDays';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2027-03-20T12:00:00Z') });
});
afterEach(() => {
  vi.useRealTimers();
});

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

test.each([
  ['two days and 23 hours', 71, { isDelayed: false, isOverdue: false, eta: 'Mar 19, 2027' }],
  ['three days', 72, { isDelayed: true, isOverdue: false, eta: 'Mar 20, 2027' }],
  ['four days', 96, { isDelayed: true, isOverdue: true, eta: 'Mar 20, 2027' }],
  ['ten days', 240, { isDelayed: true, isOverdue: true, eta: 'Mar 14, 2027' }],
])('a review of %s', (_name, hours, progress) => {
  const createdAt = hoursAgo(hours);
  expect(getReviewProgress(createdAt, countElapsedDays(createdAt))).toEqual(progress);
});

test('a decision is news until 16 whole days have passed', () => {
  expect(isStillNews(hoursAgo(383.9))).toBe(true);
  expect(isStillNews(hoursAgo(384))).toBe(false);
  expect(isStillNews(undefined)).toBe(false);
  expect(isStillNews('some day')).toBe(false);
});
