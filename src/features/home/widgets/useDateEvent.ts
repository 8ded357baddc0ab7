import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { useEffect, useEffectEvent } from 'react';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { useToday } from '#/shared/lists/useToday';

/** The days of an event. Unreadable dates are invalid ones, with which no day matches. */
export type EventDates = { fromDate: Date; toDate: Date; dateToCompare?: Date };

/** Whether a day, today unless another is given, lies in an event's days, the last one included. */
export function useDateEvent({ fromDate, toDate, dateToCompare }: EventDates) {
  const today = useToday();
  const from = startOfDay(fromDate).getTime();
  const to = endOfDay(toDate).getTime();

  const reportDates = useEffectEvent(() =>
    captureError('An event ends before it begins', {
      rank: ErrorRank.P1,
      tags: { module: 'useDateEvent' },
      extra: { fromDate, toDate, dateToCompare },
    }),
  );
  useEffect(() => {
    if (from > to) reportDates();
  }, [from, to]);

  const moment = dateToCompare?.getTime() ?? today;
  return from <= moment && moment <= to;
}
