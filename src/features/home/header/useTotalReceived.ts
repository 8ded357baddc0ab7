import { skipToken, useQuery } from '@apollo/client/react';
import { endOfDay } from 'date-fns/endOfDay';
import { TOTAL_PAYMENTS_RECEIVED_QUERY } from '#/features/insights/documents';

/**
 * What customers have paid since a moment, in the lowest unit of the shop's currency. The day's
 * end stands for now: asked again on the same day, the cache knows the last answer.
 */
export function useTotalReceived(since: string | undefined) {
  const { data, loading } = useQuery(
    TOTAL_PAYMENTS_RECEIVED_QUERY,
    since
      ? {
          variables: {
            indexName: 'payments',
            columnName: 'base_amount',
            fromDate: since,
            toDate: endOfDay(new Date()).toISOString(),
            aggregateBy: 'SUM' as const,
          },
          fetchPolicy: 'cache-and-network' as const,
        }
      : skipToken,
  );
  // Without payments there is nothing to add up.
  const received = data && Number(data.paymentAnalytics.analytics[0]?.value ?? 0);
  // A question that is dropped before its answer would count as loading for ever.
  return { received, isLoading: Boolean(since) && loading && !data };
}
