import { useQuery } from '@apollo/client/react';
import { PAYMENT_OVERVIEW_QUERY } from '#/features/payments/documents';
import type { Period } from '#/shared/lists/period';

/** What came in and went back in a period. It is asked for on each visit, and known figures stay meanwhile. */
export function usePaymentOverview(period: Period) {
  const { data, error, loading } = useQuery(PAYMENT_OVERVIEW_QUERY, {
    variables: period,
    fetchPolicy: 'cache-and-network',
  });
  return {
    // After a failed reload `data` still holds the old figures, which would pass for new ones.
    overview: error ? undefined : data?.paymentOverview,
    isLoading: loading && !data,
  };
}
