import type { ApolloClient } from '@apollo/client';
import AuthStorage from '#/core/store/AuthStorage';
import { storageKey } from '#/core/store/recentSearchKeys';
import { graphql } from '#/graphql/graphql';
import type { SignedInUser } from './authAnswer';

const SIGNED_IN_ROLE = graphql(`
  fragment SignedInRole on UserRole {
    payments
    merchant {
      id
      activation {
        status
      }
    }
  }
`);

/**
 * The lock screens also let another user sign in. This removes the former user's cached answers and
 * searches, and caches the new user's roles, from which the tabs read them.
 */
export async function forgetOtherUser(
  client: ApolloClient,
  user: Pick<SignedInUser, 'id' | 'roles'>,
) {
  const lastUserId = await AuthStorage.getItem('USER_ID');
  if (!lastUserId || lastUserId === user.id) return;

  const roles = user.roles.map((role) => {
    const id = client.cache.identify({ __typename: 'UserRole', ...role });
    return { id, data: client.readFragment({ id, fragment: SIGNED_IN_ROLE }) };
  });
  await Promise.all([
    client.clearStore(),
    ...Object.values(storageKey).map((searches) => AuthStorage.removeItem(searches)),
  ]);
  for (const { id, data } of roles) {
    if (data) client.writeFragment({ id, fragment: SIGNED_IN_ROLE, data });
  }
}
