import GraphQLClient from './client';

/** Has what is on show asked for again where that has failed, and leaves the rest alone. */
export function askFailedAgain() {
  for (const query of GraphQLClient.getObservableQueries()) {
    // Whoever shows the answer shows another failure, too.
    if (query.getCurrentResult().error) query.refetch().catch(() => {});
  }
}
