/*
 * Checks how the server's buckets become days of the user and figures of a period. Small answers
 * are built from local dates, folded, and compared with the expected days and totals. The folding
 * runs in one time zone ahead of UTC and one behind it, since a mix-up of UTC and local days can
 * show in just one of them.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import {
  foldAnalyticsByDay,
  generatePlaceholderData,
  getDayPoints,
  getPeriodFigures,
} from './dayPoints';

type Result = NonNullable<Parameters<typeof foldAnalyticsByDay>[0]>;

/**
 * The moments are written in UTC, so the code under test has to find the local day again.
 */
const answer = (...buckets: [createdAt: Date, value: string][]): Result => ({
  updatedAt: null,
  aggregatedBy: 'SUM',
  interval: 'DAILY',
  analytics: buckets.map(([createdAt, value]) => ({ createdAt: createdAt.toISOString(), value })),
});

/** In January 2024, where the user is. */
const january = (day: number, hour = 0) => new Date(2024, 0, day, hour);

afterEach(() => vi.unstubAllEnvs());

describe.each(['Asia/Kolkata', 'America/Los_Angeles'])('in %s', (zone) => {
  it('adds up the buckets of a day, in whole lowest units', () => {
    // Set before the dates are made, because january() reads the zone in force when it is called.
    vi.stubEnv('TZ', zone);
    const result = answer(
      [january(9), '125.9'],
      [january(9, 23), '75'],
      [january(10), 'none'],
      [january(12), '0'],
    );
    // "125.9" is cut to 125 before 75 is added, which makes 200. A value that isn't a number
    // counts as 0 but keeps its day, while 11 January has no bucket and so no entry.
    expect([...foldAnalyticsByDay(result)]).toEqual([
      ['2024-01-09', 200],
      ['2024-01-10', 0],
      ['2024-01-12', 0],
    ]);
    expect(getDayPoints(result).total).toBe(200);
  });

  it('has an empty place for each day of a period', () => {
    vi.stubEnv('TZ', zone);
    const days = generatePlaceholderData({ start: january(30), end: new Date(2024, 1, 1, 23, 59) });
    expect(days.map(({ createdAt }) => createdAt)).toEqual([
      '2024-01-30',
      '2024-01-31',
      '2024-02-01',
    ]);
    expect(days.every(({ sum, count }) => sum === 0 && count === 0)).toBe(true);
  });
});

describe('the figures of a period', () => {
  const sums = answer([january(7), '300'], [january(8), '500'], [january(10), '0']);

  it('are told apart from those of the period before', () => {
    // 9 January has a count but no sum, so its 4 payments stay out of the total. 10 January has a
    // sum but no count, which leaves its count undefined and adds 0.
    const counts = answer([january(8), '2'], [january(9), '4']);
    expect(getPeriodFigures(january(8), sums, counts)).toEqual({
      points: [
        { createdAt: '2024-01-08', sum: 500, count: 2 },
        { createdAt: '2024-01-10', sum: 0, count: undefined },
      ],
      currentAmount: 500,
      previousAmount: 300,
      paymentCount: 2,
    });
  });

  it.each([
    ['no counts', sums, answer()],
    ['no sums', answer(), answer([january(8), '2'])],
    ['no answer yet', undefined, undefined],
  ])('are nothing with %s', (_case, sumsAnswer, countsAnswer) => {
    // Without counts, the sums are left out altogether, so even the 300 of the period before
    // becomes 0.
    expect(getPeriodFigures(january(8), sumsAnswer, countsAnswer)).toEqual({
      points: [],
      currentAmount: 0,
      previousAmount: 0,
      paymentCount: 0,
    });
  });
});
