import { useQuery } from '@apollo/client/react';
import { getPeriod } from '#/shared/lists/period';
import { ANALYTICS_QUERY_VARIABLES, paymentAnalytics } from './documents';
import type { DayRange } from './insightsPeriod';

type Aggregate = 'SUM' | 'COUNT';

export function getDailyVariables(aggregateBy: Aggregate, { start, end }: DayRange) {
  return { ...ANALYTICS_QUERY_VARIABLES, ...getPeriod(start, end), aggregateBy };
}

/** Asks anew whenever it is first shown or gets other days; what is known of them stands until then. */
export function useDailyAnalytics(aggregateBy: Aggregate, range: DayRange) {
  return useQuery(paymentAnalytics, {
    variables: getDailyVariables(aggregateBy, range),
    fetchPolicy: 'cache-and-network',
  });
}
