/*
 * Checks the presets against a fixed afternoon, so the outcome doesn't depend on the day of the
 * run.
 */
import { expect, it } from 'vitest';
import { getPeriodPresets } from './periodPresets';

it('offers whole days that end with today', () => {
  const presets = getPeriodPresets(new Date(2024, 2, 10, 15));
  const endOfToday = new Date(2024, 2, 10, 23, 59, 59, 999).toISOString();

  expect(presets.map(({ value }) => value.toDate)).toEqual(Array(4).fill(endOfToday));
  // Months count from 0, so 2 is March. As 2024 has a 29 February, 29 days before 10 March is 10
  // February.
  expect(presets.map(({ value }) => value.fromDate)).toEqual(
    [
      new Date(2024, 2, 10),
      new Date(2024, 2, 4),
      new Date(2024, 1, 10),
      new Date(2023, 11, 12),
    ].map((day) => day.toISOString()),
  );
});
