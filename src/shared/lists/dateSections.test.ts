/*
 * Checks that rows are grouped by the user's own day and not by the UTC day, in one zone ahead of
 * UTC and one behind it.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { getDateBasedSections } from './dateSections';

afterEach(() => {
  vi.unstubAllEnvs();
});

it.each(['Asia/Kolkata', 'America/Los_Angeles'])('groups rows by their day in %s', (zone) => {
  // Has to come before the dates are made, since `new Date(2024, 2, …)` reads the zone in effect;
  // month 2 is March.
  vi.stubEnv('TZ', zone);
  const created = (day: number, hour: number, minute = 0) => ({
    createdAt: new Date(2024, 2, day, hour, minute).toISOString(),
  });
  const rows = [
    created(10, 0, 1),
    created(9, 23, 59),
    { createdAt: null },
    created(7, 21),
    created(9, 0),
    created(7, 0),
  ];
  // The gap skips the row without a date, which must end up in no section.
  const [justPastMidnight, justBefore, , lateThatDay, earlyYesterday, earlyThatDay] = rows;

  const today = new Date(2024, 2, 10).getTime();
  expect(getDateBasedSections(rows, ({ createdAt }) => createdAt, today)).toEqual([
    { sectionIndex: 0, subTitle: 'today', data: [justPastMidnight] },
    { sectionIndex: 1, subTitle: 'yesterday', data: [justBefore, earlyYesterday] },
    { sectionIndex: 2, subTitle: lateThatDay?.createdAt, data: [lateThatDay, earlyThatDay] },
  ]);
});
