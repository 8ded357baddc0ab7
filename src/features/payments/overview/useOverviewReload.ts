import { useApolloClient } from '@apollo/client/react';

const OVERVIEWS = ['paymentOverview', 'failedPaymentsOverview'];

/** Has the overviews on show ask anew. A failure shows in them. */
export function useOverviewReload() {
  const client = useApolloClient();
  return () => {
    const queries = [...client.getObservableQueries()];
    const shown = queries.filter(({ queryName = '' }) => OVERVIEWS.includes(queryName));
    return Promise.allSettled(shown.map((query) => query.refetch()));
  };
}
