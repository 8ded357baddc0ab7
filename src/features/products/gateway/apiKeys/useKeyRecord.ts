import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY } from '#/features/products/gateway/documents';
import { listApiKeys } from '#/features/products/gateway/listApiKeys';
import { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';
import { reloadQueries } from '#/shared/requests/reloadQueries';

/** The merchant's API keys, and what it takes to get one. */
export function useKeyRecord() {
  const client = useApolloClient();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const options = merchantId
    ? { variables: { id: merchantId }, fetchPolicy: 'cache-and-network' as const }
    : skipToken;
  const access = useQuery(MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY, options);
  const keys = useQuery(MERCHANT_GET_API_KEY_QUERY, options);
  const apiKeys = listApiKeys(keys.data?.merchantById);

  return {
    merchant: access.data?.merchantById,
    apiKeys,
    /** An earlier answer without keys says nothing about now. */
    isLoading: apiKeys.length === 0 && (access.loading || keys.loading),
    hasFailed: Boolean(access.error || keys.error),
    /** Whether the server has this website on record by now. */
    async hasWebsite(address: string) {
      const { data } = await access.refetch();
      return data?.merchantById?.business?.websites?.some(({ value }) => value === address);
    },
    reloadAccess: () => reloadQueries(client, [MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY]),
    /** Also where else they are on show. */
    reloadKeys: () => reloadQueries(client, [MERCHANT_GET_API_KEY_QUERY]),
  };
}
