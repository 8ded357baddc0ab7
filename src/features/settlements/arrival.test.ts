/*
 * Checks the wording of arrival times around midnight in two time zones, with the clock held at
 * one moment.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { addSlaHours, getEtaTime } from './arrival';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

it.each(['Asia/Kolkata', 'America/Los_Angeles'])('says when money arrives in %s', (zone) => {
  vi.stubEnv('TZ', zone);
  // Months count from 0, so this is 5 March, ten minutes before midnight; three hours of SLA then
  // end at 2:50 AM tomorrow.
  const now = new Date(2024, 2, 5, 23, 50);
  vi.useFakeTimers({ now });
  const at = (day: number, hour: number, minute = 0) =>
    getEtaTime(new Date(2024, 2, day, hour, minute).toISOString());

  expect(at(5, 23, 55)).toBe('Today, 11:55 PM');
  expect(at(5, 9)).toBe('Today, 9:00 AM');
  expect(at(6, 0, 5)).toBe('Tomorrow, 12:05 AM');
  expect(at(7, 15, 45)).toBe('7 Mar, 3:45 PM');
  expect(at(4, 15, 45)).toBe('4 Mar, 3:45 PM');
  expect(getEtaTime(null)).toBe('');
  expect(getEtaTime(addSlaHours(now.toISOString()))).toBe('Tomorrow, 2:50 AM');
});
