import type { ApolloCache } from '@apollo/client/cache';
import { graphql } from '#/graphql/graphql';

const SELECTED_USER_ROLE = graphql(`
  fragment SelectedUserRole on UserRole {
    payments
    merchant {
      id
      activation {
        status
      }
    }
  }
`);

const identifyRole = (merchantId: string) =>
  `UserRole:${JSON.stringify({ merchant: { id: merchantId } })}`;

/** The role on a merchant, if a query has left it in the cache. */
export function readUserRole(cache: ApolloCache, merchantId: string) {
  return cache.readFragment({ id: identifyRole(merchantId), fragment: SELECTED_USER_ROLE });
}

/** Tells of each change of that role; returns how to stop that. */
export function watchUserRole(cache: ApolloCache, merchantId: string, listener: () => void) {
  const changes = cache.watchFragment({
    from: identifyRole(merchantId),
    fragment: SELECTED_USER_ROLE,
  });
  const subscription = changes.subscribe(listener);
  return () => subscription.unsubscribe();
}
