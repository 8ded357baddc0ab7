import { useQuery } from '@apollo/client/react';
import { FAILED_PAYMENTS_OVERVIEW_QUERY } from '#/features/payments/documents';
import type { Period } from '#/shared/lists/period';
import { countFailures } from './countFailures';

/** The most reasons that the server lists for a group of failures. */
const REASON_LIMIT = 6;

/** How many payments failed in a period; missing when that can't be known. */
export function useFailureCounts(period: Period) {
  const { data, error, loading } = useQuery(FAILED_PAYMENTS_OVERVIEW_QUERY, {
    variables: { ...period, entity: 'payments', limit: REASON_LIMIT },
    fetchPolicy: 'cache-and-network',
  });
  return {
    counts: error ? undefined : countFailures(data?.failedPaymentsOverview),
    isLoading: loading && !data,
  };
}
