import type { ApolloLink } from '@apollo/client/link';
import { print } from '@apollo/client/utilities';
import { appStore } from '#/core/store/appStore';
import type { StorageKey } from '#/core/store/storageKeys';

const SESSION_KEYS: StorageKey[] = ['ORG_ID', 'USER_ID', 'MERCHANT_ID'];

/**
 * By user and merchant too: nobody gets what was asked for another. The whole query counts,
 * since several that ask for different fields share one operation's name.
 */
export function nameRequest({ query, variables }: ApolloLink.Operation) {
  const session = SESSION_KEYS.map((key) => appStore.getString(key));
  return JSON.stringify([...session, print(query), variables]);
}
