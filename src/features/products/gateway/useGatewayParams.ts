import { skipToken, useQuery } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';
import type { PaymentGatewayParams } from '#/routes/routeTable';
import { MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY } from './documents';
import { getGatewayParams } from './getGatewayParams';
import { listApiKeys } from './listApiKeys';

const UNKNOWN_MERCHANT: PaymentGatewayParams = { navigationType: 'GENERATE_API', apiKeys: [] };

/** How the screens that lead to an API key open for this merchant, by what the cache holds. */
export function useGatewayParams(given = UNKNOWN_MERCHANT) {
  const [merchantId] = useStorageString('MERCHANT_ID');
  const options = merchantId
    ? { variables: { id: merchantId }, fetchPolicy: 'cache-only' as const }
    : skipToken;
  const { data: access } = useQuery(MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY, options);
  const { data: keys } = useQuery(MERCHANT_GET_API_KEY_QUERY, options);
  return getGatewayParams(
    { merchant: access?.merchantById, apiKeys: listApiKeys(keys?.merchantById) },
    given,
  );
}
