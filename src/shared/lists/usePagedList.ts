import { NetworkStatus, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { PagedListName } from '#/core/graphql/pagedList';
import { getNextOffset, pickRows } from './paging';

type Page<Field extends string, Row> = Record<Field, readonly Row[]> & { offset: number };

interface PageVariables extends OperationVariables {
  offset: number;
  limit: number;
}

interface PagedListOptions {
  pageSize?: number;
  /** Where the list ends, however many the server has. */
  mostRows?: number;
  /** Rows from an earlier visit stand until the server has answered. */
  showsKnownRows?: boolean;
}

/**
 * A list that the server gives page by page. `field` names both the query's field
 * and the rows within it. The filters in effect are the query's own variables.
 */
export function usePagedList<
  Field extends PagedListName,
  Row extends { id: string },
  Variables extends PageVariables,
>(
  field: Field,
  document: TypedDocumentNode<Record<Field, Page<Field, Row> | null>, Variables>,
  filters?: Omit<Variables, keyof PageVariables>,
  { pageSize = 20, mostRows = Infinity, showsKnownRows = false }: PagedListOptions = {},
) {
  const { data, error, loading, networkStatus, variables, refetch, fetchMore } = useQuery(
    document,
    {
      variables: { ...filters, offset: 0, limit: pageSize } as Variables,
      fetchPolicy: showsKnownRows ? 'cache-and-network' : 'network-only',
      nextFetchPolicy: 'cache-first',
      notifyOnNetworkStatusChange: true,
    },
  );
  // After a failed reload `data` still holds the old rows, which would pass for new ones.
  const page = error ? undefined : data?.[field];
  // Where there is nothing to list, servers may leave out the page itself.
  const rows = page === null ? [] : page?.[field];
  const isLoadingMore = networkStatus === NetworkStatus.fetchMore;

  // A filter that the document doesn't declare must not compile: it would change nothing.
  const reload = <Changes extends Partial<Variables>>(
    changes?: Changes & { [Name in Exclude<keyof Changes, keyof Variables>]: never },
  ) =>
    // A failure shows as `error`.
    refetch(changes).catch(() => {});

  const loadMore = () => {
    const offset = page && getNextOffset(page[field].length, page.offset, pageSize, mostRows);
    if (loading || offset === undefined) return;
    // After a failure the rows stay, and reaching the end once more asks again.
    fetchMore({ variables: { offset } as Partial<Variables> }).catch(() => {});
  };

  return {
    /** Missing until the server has answered for the filters in effect. */
    rows: rows && pickRows(rows),
    error,
    filters: variables,
    isLoading: loading && !isLoadingMore,
    isLoadingMore,
    /** Asks for the first page again; filters that aren't named stay as they are. */
    reload,
    loadMore,
  };
}
