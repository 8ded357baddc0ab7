/*
 * Pins down the dates that each preset yields for a fixed moment.
 */
import { expect, it } from 'vitest';
import { periodPresets, pickPeriod } from './periodPresets';

it('offers whole days that end with today', () => {
  // Months count from 0, so this is 10 March 2024 at 15:00 local time; 29 days earlier is 10
  // February, as that year has a 29 February.
  const now = new Date(2024, 2, 10, 15);
  const periods = periodPresets.map((preset) => pickPeriod(preset, now).days);
  const firstDays = [
    new Date(2024, 2, 10),
    new Date(2024, 2, 4),
    new Date(2024, 1, 10),
    new Date(2023, 11, 12),
  ];
  const toDate = new Date(2024, 2, 10, 23, 59, 59, 999).toISOString();

  expect(periods).toEqual(firstDays.map((day) => ({ fromDate: day.toISOString(), toDate })));
});
