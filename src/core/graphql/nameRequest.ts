import type { ApolloLink } from '@apollo/client/link';
import { print } from '@apollo/client/utilities';
import { appStore } from '#/core/store/appStore';
import type { StorageKey } from '#/core/store/storageKeys';

const SESSION_KEYS: StorageKey[] = ['ORG_ID', 'USER_ID', 'MERCHANT_ID'];

/**
 * Identifies a request, including the user and merchant who ask. It contains the whole query,
 * because several queries share one operation name.
 */
export function nameRequest({ query, variables }: ApolloLink.Operation) {
  const session = SESSION_KEYS.map((key) => appStore.getString(key));
  return JSON.stringify([...session, print(query), variables]);
}
