/*
 * Does date arithmetic in milliseconds, with a fixed offset from UTC for each merchant's country.
 */
import type { MerchantRecord } from './records';

export const MINUTE = 60 * 1000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Neither country changes its clocks. */
const UTC_OFFSETS: Record<MerchantRecord['country'], number> = {
  IN: 330 * MINUTE,
  MY: 480 * MINUTE,
};

/** The merchant's midnight before a moment. */
export function startOfDay(moment: Date, country: MerchantRecord['country']): Date {
  const offset = UTC_OFFSETS[country];
  // Shifts to local time, rounds down to a whole day and shifts back: for IN, 20:00 UTC is 01:30
  // the next day, whose midnight is 18:30 UTC.
  return new Date(Math.floor((moment.getTime() + offset) / DAY) * DAY - offset);
}

export function addDays(moment: Date, days: number): Date {
  return new Date(moment.getTime() + days * DAY);
}

export function isWithin(moment: Date, { fromDate, toDate }: { fromDate?: Date; toDate?: Date }) {
  // Both ends are included, and a missing end leaves that side open.
  return (!fromDate || moment >= fromDate) && (!toDate || moment <= toDate);
}
