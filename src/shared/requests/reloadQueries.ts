import type { ApolloClient, DocumentNode } from '@apollo/client';
import { withTimeLimit } from '#/core/timeLimit';

const LONGEST_RELOAD_MS = 10_000;

/** Loads anew what is on show of these queries, and tells whether that has worked. */
export function reloadQueries(client: ApolloClient, queries: (string | DocumentNode)[]) {
  // Apollo warns of queries that nothing shows.
  const known = [...client.getObservableQueries('all')];
  const include = queries.filter((query) =>
    known.some(({ queryName, options }) => queryName === query || options.query === query),
  );
  return withTimeLimit(client.refetchQueries({ include }), LONGEST_RELOAD_MS).then(
    () => true,
    () => false,
  );
}
