import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { SETTLEMENT_TRANSACTION_SOURCE_QUERY } from '#/features/settlements/documents';
import type { SettlementSource } from '#/routes/routeTable';
import { getNextOffset, pickRows } from '#/shared/lists/paging';

/** One kind of the transactions in a settlement, `limit` of them at a time. */
export function useTransactionsList(id: string, sourceType: SettlementSource, limit = 4) {
  const { data, error, loading, networkStatus, refetch, fetchMore } = useQuery(
    SETTLEMENT_TRANSACTION_SOURCE_QUERY,
    {
      variables: { id, sourceType, offset: 0, limit },
      fetchPolicy: 'network-only',
      nextFetchPolicy: 'cache-first',
      notifyOnNetworkStatusChange: true,
    },
  );
  const rows = data?.settlementById?.transactionSources;
  const isLoadingMore = networkStatus === NetworkStatus.fetchMore;

  // A failure shows as `error`.
  const reload = () => refetch().catch(() => {});

  const loadMore = () => {
    const offset = rows && getNextOffset(rows.length, rows.length - limit, limit);
    if (loading || offset === undefined) return;
    // After a failure the rows stay, and reaching the end once more asks again.
    fetchMore({ variables: { offset } }).catch(() => {});
  };

  return {
    rows: rows && pickRows(rows),
    error,
    isLoading: loading && !isLoadingMore,
    isLoadingMore,
    reload,
    loadMore,
  };
}
