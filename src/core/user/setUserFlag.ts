import type { ApolloCache } from '@apollo/client/cache';
import { graphql } from '#/graphql/graphql';

const KNOWN_USER = graphql(`
  query userById($id: ID!) {
    userById(id: $id) {
      id
    }
  }
`);

type Flag = 'isEmailVerified' | 'isTwoFactorEnabled';

/**
 * Tells every screen what the user has done, where the server's answer doesn't speak of them. What
 * the server calls such a record stands in the cache.
 */
export function setUserFlag(cache: ApolloCache, userId: string, flag: Flag) {
  const user = cache.readQuery({ query: KNOWN_USER, variables: { id: userId } })?.userById;
  if (user) cache.modify({ id: cache.identify(user), fields: { [flag]: () => true } });
}
