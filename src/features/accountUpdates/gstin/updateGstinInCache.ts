import type { ApolloCache } from '@apollo/client/cache';

/** Every screen shows the new GSTIN at once. What else is known of the merchant's business stays. */
export function updateGstinInCache(
  cache: ApolloCache,
  merchantId: string | undefined,
  gstin: string,
) {
  cache.modify({
    id: cache.identify({ __typename: 'Merchant', id: merchantId }),
    fields: {
      business: (business) =>
        business && {
          ...business,
          gstin: { __typename: 'MerchantStringField', ...business.gstin, value: gstin },
        },
    },
  });
}
