/*
 * Converts between points in time, day texts and calendar day objects, and compares them. Values
 * pass through `toDate` first, so texts and Dates follow the same path and all results refer to
 * the local day. The text form serves as key and for comparison elsewhere, as it is the same for
 * any moment of a day.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { max as latestOf } from 'date-fns/max';
import { min as earliestOf } from 'date-fns/min';
import { parseISO } from 'date-fns/parseISO';

/** A point in time, or a day text "yyyy-MM-dd" that stands for the start of that local day. */
type DateValue = Date | string;
export type OptionalDate = DateValue | null | undefined;

export interface DateRange {
  start?: OptionalDate;
  end?: OptionalDate;
}

/**
 * A missing or null bound leaves that side open.
 */
export interface SelectableWindow {
  min?: Date | null;
  max?: Date | null;
}

/** One calendar day; `month` counts from 1. */
export interface CalendarDateObject {
  dateString: string;
  day: number;
  month: number;
  year: number;
}

export interface DaySpan {
  startDate: CalendarDateObject | null;
  endDate: CalendarDateObject | null;
}

interface TimeSpan {
  startDate: OptionalDate;
  endDate: OptionalDate;
}

// `new Date('2024-03-01')` is midnight in London; parseISO reads the same text as a local day.
export function toDate(value: DateValue): Date {
  // A Date comes back as the same object, so callers must not change the result.
  return typeof value === 'string' ? parseISO(value) : value;
}

export function toDayText(value: DateValue): string {
  // `toISOString` would give the UTC day: midnight of 1 March at +05:30 is still 29 February
  // there.
  return format(toDate(value), 'yyyy-MM-dd');
}

export function addDaysToDay(value: DateValue, days: number): string {
  // Moves by calendar days, not by 24 hours, so a clock change can't shift the result. Seven days
  // back from "2024-03-01" is "2024-02-23".
  return toDayText(addDays(toDate(value), days));
}

/**
 * The overloads drop null from the result type when the argument's type has none.
 */
export function getCalendarDateObject(value: DateValue): CalendarDateObject;
export function getCalendarDateObject(value: OptionalDate): CalendarDateObject | null;
export function getCalendarDateObject(value: OptionalDate): CalendarDateObject | null {
  // An empty text counts as no day, like null and undefined.
  if (!value) return null;
  const date = toDate(value);
  return {
    dateString: toDayText(date),
    day: date.getDate(),
    month: date.getMonth() + 1,
    year: date.getFullYear(),
  };
}

export function getOlderDate(a: DateValue, b: OptionalDate): Date;
export function getOlderDate(a: OptionalDate, b: OptionalDate): Date | null;
export function getOlderDate(a: OptionalDate, b: OptionalDate): Date | null {
  // Drops missing values and converts the others in one pass.
  const dates = [a, b].flatMap((value) => (value ? [toDate(value)] : []));
  // `earliestOf` makes an invalid date of an empty list, hence the null.
  return dates.length > 0 ? earliestOf(dates) : null;
}

/** The days that a selection and a window share. */
export function getRestrictedDateRange(selection: TimeSpan, window: TimeSpan): DaySpan {
  // Open bounds are refused here, unlike in `SelectableWindow`; callers have to fill them in
  // first.
  if (!selection.startDate || !selection.endDate || !window.startDate || !window.endDate) {
    throw new Error('Invalid date range provided');
  }
  const start = latestOf([toDate(selection.startDate), toDate(window.startDate)]);
  const end = earliestOf([toDate(selection.endDate), toDate(window.endDate)]);
  // Equal bounds are still a span: 5 to 10 within 10 to 20 leaves just the 10th. With nothing
  // shared, both ends are null together.
  if (start > end) return { startDate: null, endDate: null };
  return { startDate: getCalendarDateObject(start), endDate: getCalendarDateObject(end) };
}
