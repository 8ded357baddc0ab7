import { addMonths } from 'date-fns/addMonths';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { SelectableWindow } from './calendarDates';

const MONTHS_EACH_WAY = 120;
/** All heights are in rows of days. */
export const TITLE_HEIGHT = 1.5;
const HEIGHT_IN_VIEW = 6.5;
/** Keeps the last week that can be chosen off the lower edge. */
const ROOM_BELOW = 0.25;
/** With fewer days than this to choose from, a month doesn't fill the calendar alone. */
const ENOUGH_DAYS = 14;

const getWeek = (day: Date) => Math.floor((day.getDate() - 1 + startOfMonth(day).getDay()) / 7);

interface MonthPlace {
  /** Its first day. */
  month: Date;
  /** Where its title begins. */
  top: number;
  bottom: number;
}

/** Twenty years of months one below the other, each as high as its weeks and its title. */
export function layOutMonths(middle: Date): MonthPlace[] {
  let bottom = 0;
  return Array.from({ length: 2 * MONTHS_EACH_WAY + 1 }, (_, index) => {
    const month = addMonths(startOfMonth(middle), index - MONTHS_EACH_WAY);
    const top = bottom;
    bottom += TITLE_HEIGHT + getWeek(endOfMonth(month)) + 1;
    return { month, top, bottom };
  });
}

/** Which of the months the view begins with; a title that is leaving already counts for it. */
export function findMonthInView(months: readonly MonthPlace[], offset: number) {
  return months.findLastIndex(({ top }) => top + TITLE_HEIGHT / 2 <= offset);
}

/**
 * How far above or below its first week the opening month is shown. Early in a month
 * whose later days can't be chosen the calendar would else seem to offer next to nothing.
 */
export function getOpeningShift(openingDay: Date, { min, max }: SelectableWindow) {
  const monthStart = startOfMonth(openingDay);
  const monthEnd = endOfMonth(openingDay);
  const reachesBack = !min || min < monthStart;
  const reachesOn = !max || max > monthEnd;
  const firstChoice = reachesBack ? monthStart : min;
  const lastChoice = reachesOn ? monthEnd : max;

  if (differenceInCalendarDays(lastChoice, firstChoice) + 1 >= ENOUGH_DAYS) return 0;
  if (reachesBack) return getWeek(lastChoice) + 1 + ROOM_BELOW - HEIGHT_IN_VIEW;
  return reachesOn ? getWeek(firstChoice) : 0;
}
