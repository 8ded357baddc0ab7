import { useApolloClient } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';
import type { PaymentGatewayParams } from '#/routes/routeTable';
import { MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY } from './documents';
import { getGatewayParams } from './getGatewayParams';
import { listApiKeys } from './listApiKeys';

const UNKNOWN_MERCHANT: PaymentGatewayParams = { navigationType: 'GENERATE_API', apiKeys: [] };

/**
 * Returns what tells, at a press, how the screens that lead to an API key open for this merchant,
 * by what the cache holds then.
 */
export function useGatewayParams() {
  const client = useApolloClient();
  const [merchantId = ''] = useStorageString('MERCHANT_ID');

  return (given = UNKNOWN_MERCHANT) => {
    const variables = { id: merchantId };
    const access = client.readQuery({ query: MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY, variables });
    const keys = client.readQuery({ query: MERCHANT_GET_API_KEY_QUERY, variables });
    return getGatewayParams(
      { merchant: access?.merchantById, apiKeys: listApiKeys(keys?.merchantById) },
      given,
    );
  };
}
