import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { addWeeks } from 'date-fns/addWeeks';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { endOfDay } from 'date-fns/endOfDay';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { format } from 'date-fns/format';
import { isEqual } from 'date-fns/isEqual';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameYear } from 'date-fns/isSameYear';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { subDays } from 'date-fns/subDays';
import { dateLocale } from '#/i18n/i18n';

/** How the merchant cuts time: by months, by weeks from Sunday on, or into any days. */
export type InsightsView = 'month' | 'week' | 'custom';

/** Whole days: from the first moment of one to the last moment of the same or a later one. */
export interface DayRange {
  start: Date;
  end: Date;
}

export function getDayRange(firstDay: Date, lastDay: Date): DayRange {
  return { start: startOfDay(firstDay), end: endOfDay(lastDay) };
}

export function getLastSevenDays(today: Date) {
  return getDayRange(subDays(today, 6), today);
}

export function countDays({ start, end }: DayRange) {
  return differenceInCalendarDays(end, start) + 1;
}

/** The month, the week or the seven days that hold, or end with, a day. */
export function getPeriodAround(view: InsightsView, day: Date): DayRange {
  if (view === 'month') return { start: startOfMonth(day), end: endOfMonth(day) };
  if (view === 'week') return { start: startOfWeek(day), end: endOfWeek(day) };
  return getLastSevenDays(day);
}

/** The period before or after, of the same kind; for any days, one just as long. */
export function movePeriod(view: InsightsView, range: DayRange, step: 1 | -1): DayRange {
  if (view === 'month') return getPeriodAround(view, addMonths(range.start, step));
  if (view === 'week') return getPeriodAround(view, addWeeks(range.start, step));
  const days = countDays(range) * step;
  return getDayRange(addDays(range.start, days), addDays(range.end, days));
}

/** Whether a period reaches the end of the one that holds the latest day. */
export function isLatestPeriod(view: InsightsView, { end }: DayRange, latestDay: Date) {
  return isEqual(end, getPeriodAround(view, latestDay).end);
}

const formatDay = (day: Date, pattern: string) => format(day, pattern, { locale: dateLocale });

export function getPeriodLabel(view: InsightsView, { start, end }: DayRange) {
  if (view === 'month') return formatDay(start, 'MMMM yyyy');
  if (isSameMonth(start, end)) {
    return `${formatDay(start, 'd')} - ${formatDay(end, 'd')} ${formatDay(start, 'MMMM yyyy')}`;
  }
  if (isSameYear(start, end)) {
    return `${formatDay(start, 'd MMMM')} - ${formatDay(end, 'd MMMM')} ${formatDay(start, 'yyyy')}`;
  }
  return `${formatDay(start, 'd MMM yyyy')} - ${formatDay(end, 'd MMM yyyy')}`;
}
