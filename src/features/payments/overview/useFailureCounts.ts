import { useQuery } from '@apollo/client/react';
import { FAILED_PAYMENTS_OVERVIEW_QUERY } from '#/features/payments/documents';
import type { Period } from '#/shared/lists/period';
import { countFailures } from './countFailures';

/** The most reasons that the server lists for a group of failures. */
const REASON_LIMIT = 6;

export function useFailureCounts(period: Period) {
  const { data } = useQuery(FAILED_PAYMENTS_OVERVIEW_QUERY, {
    variables: { ...period, entity: 'payments', limit: REASON_LIMIT },
  });
  return countFailures(data?.failedPaymentsOverview);
}
