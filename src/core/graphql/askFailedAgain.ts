import GraphQLClient from './client';

/** Repeats the queries on show that have failed. */
export function askFailedAgain() {
  for (const query of GraphQLClient.getObservableQueries()) {
    // If it fails again, the screen that shows the query tells so.
    if (query.getCurrentResult().error) query.refetch().catch(() => {});
  }
}
