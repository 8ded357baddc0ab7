import { endOfDay } from 'date-fns/endOfDay';
import { parseISO } from 'date-fns/parseISO';
import { startOfDay } from 'date-fns/startOfDay';
import { toDate } from 'date-fns/toDate';

/** The bounds of whole days, as the server takes them. */
export interface Period {
  fromDate: string;
  toDate: string;
}

/** A text is a "yyyy-MM-dd" day where the user is. */
type Day = Date | string;

const readDay = (day: Day) => (typeof day === 'string' ? parseISO(day) : toDate(day));

/** From the first moment of the first day to the last moment of the last. */
export function getPeriod(firstDay: Day, lastDay: Day = firstDay): Period {
  return {
    fromDate: startOfDay(readDay(firstDay)).toISOString(),
    toDate: endOfDay(readDay(lastDay)).toISOString(),
  };
}
