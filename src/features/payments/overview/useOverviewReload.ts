import { useApolloClient } from '@apollo/client/react';
import { reloadQueries } from '#/shared/requests/reloadQueries';

/** Has the overviews on show ask anew. A failure shows in them. */
export function useOverviewReload() {
  const client = useApolloClient();
  return () => reloadQueries(client, ['paymentOverview', 'failedPaymentsOverview']);
}
