/*
 * Splits a month into rows for the calendar, without filling in days of other months.
 */
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { type CalendarDateObject, getCalendarDateObject } from './calendarDates';

/** The days of a month by week, Sunday first. */
export function listWeeks(firstOfMonth: Date): CalendarDateObject[][] {
  const days = eachDayOfInterval({ start: firstOfMonth, end: endOfMonth(firstOfMonth) });
  const weeks: CalendarDateObject[][] = [];
  for (const day of days) {
    // The first day opens a week whatever its weekday; if it is a Sunday, still only one is
    // opened.
    if (weeks.length === 0 || day.getDay() === 0) weeks.push([]);
    weeks.at(-1)?.push(getCalendarDateObject(day));
  }
  return weeks;
}
