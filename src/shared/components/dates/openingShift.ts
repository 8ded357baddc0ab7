import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { SelectableWindow } from './calendarDates';

/** With fewer days than this to choose from, a month doesn't fill the calendar alone. */
const ENOUGH_DAYS = 14;
/** Of a month and of its heading, in rows of days. */
const MONTH_HEIGHT = 8.75;
const HEADING_HEIGHT = 2.25;

const getWeek = (day: Date) => Math.floor((day.getDate() - 1 + startOfMonth(day).getDay()) / 7);

/**
 * How many rows of days further down than its first month the calendar opens. Early in a
 * month whose later days can't be chosen it would else seem to offer next to nothing.
 */
export function getOpeningShift(openingDay: Date, { min, max }: SelectableWindow) {
  const monthStart = startOfMonth(openingDay);
  const monthEnd = endOfMonth(openingDay);
  const reachesBack = !min || min < monthStart;
  const reachesOn = !max || max > monthEnd;
  const firstChoice = reachesBack ? monthStart : min;
  const lastChoice = reachesOn ? monthEnd : max;

  if (differenceInCalendarDays(lastChoice, firstChoice) + 1 >= ENOUGH_DAYS) return 0;
  if (reachesBack) return HEADING_HEIGHT + getWeek(lastChoice) + 1 - MONTH_HEIGHT;
  return reachesOn ? HEADING_HEIGHT + getWeek(firstChoice) : 0;
}
