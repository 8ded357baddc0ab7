import { useQuery } from '@apollo/client/react';
import { getPeriod } from '#/shared/lists/period';
import { ANALYTICS_QUERY_VARIABLES, paymentAnalytics } from './documents';
import type { DayRange } from './insightsPeriod';

/** Asks anew whenever it is first shown or gets other days; what is known of them stands until then. */
export function useDailyAnalytics(aggregateBy: 'SUM' | 'COUNT', { start, end }: DayRange) {
  return useQuery(paymentAnalytics, {
    variables: { ...ANALYTICS_QUERY_VARIABLES, ...getPeriod(start, end), aggregateBy },
    fetchPolicy: 'cache-and-network',
  });
}
