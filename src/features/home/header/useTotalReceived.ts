import { skipToken, useQuery } from '@apollo/client/react';
import { endOfDay } from 'date-fns/endOfDay';
import { TOTAL_PAYMENTS_RECEIVED_QUERY } from '#/features/insights/documents';
import { useToday } from '#/shared/lists/useToday';

/**
 * The sum that customers have paid since a moment, in the currency's lowest unit. It asks up to the
 * end of the day, so that the cache can answer again on the same day.
 */
export function useTotalReceived(since: string | undefined) {
  const today = useToday();
  const { data, loading } = useQuery(
    TOTAL_PAYMENTS_RECEIVED_QUERY,
    since
      ? {
          variables: {
            indexName: 'payments',
            columnName: 'base_amount',
            fromDate: since,
            toDate: endOfDay(today).toISOString(),
            aggregateBy: 'SUM' as const,
          },
          fetchPolicy: 'cache-and-network' as const,
        }
      : skipToken,
  );
  const sums = data?.paymentAnalytics?.analytics;
  // Without payments there is nothing to add up.
  const received = sums && Number(sums[0]?.value ?? 0);
  // `loading` stays true if the query is skipped before its answer arrives.
  return { received, isLoading: Boolean(since) && loading && !data };
}
