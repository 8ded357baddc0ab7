import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { useEffect } from 'react';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';

/** Of an event. A date that can't be read is an invalid one, and holds no day. */
export type EventDates = { fromDate: Date; toDate: Date; dateToCompare?: Date };

/** Whether a day, today unless another is given, lies in an event's days, the last one included. */
export function useDateEvent({ fromDate, toDate, dateToCompare = new Date() }: EventDates) {
  const from = startOfDay(fromDate).getTime();
  const to = endOfDay(toDate).getTime();

  useEffect(() => {
    if (from <= to || Number.isNaN(from) || Number.isNaN(to)) return;
    captureError('An event ends before it begins', {
      rank: ErrorRank.P1,
      tags: { module: 'useDateEvent' },
      extra: { fromDate: new Date(from), toDate: new Date(to) },
    });
  }, [from, to]);

  const moment = dateToCompare.getTime();
  return from <= moment && moment <= to;
}
