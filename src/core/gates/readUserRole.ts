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

/** The role on a merchant, if a query has left it in the cache. */
export function readUserRole(cache: ApolloCache, merchantId: string) {
  const id = `UserRole:${JSON.stringify({ merchant: { id: merchantId } })}`;
  return cache.readFragment({ id, fragment: SELECTED_USER_ROLE });
}
