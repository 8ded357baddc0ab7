/*
 * Decides which step of the key flow opens: REGENERATE_API when there is a key, else GENERATE_API
 * or VERIFY_WEBSITE_AND_APP by the merchant's access and website. It is a pure function that
 * useGatewayParams feeds from the cache.
 */
import type { ResultOf } from '#/graphql/graphql';
import type { PaymentGatewayParams } from '#/routes/routeTable';
import type { MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY } from './documents';
import type { ApiKey } from './listApiKeys';

type Merchant = ResultOf<typeof MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY>['merchantById'];

interface KnownMerchant {
  merchant?: Merchant;
  /** The newest first. */
  apiKeys?: readonly ApiKey[];
}

/** What is missing of the merchant stays as `given`. */
export function getGatewayParams(
  { merchant, apiKeys = [] }: KnownMerchant,
  given: PaymentGatewayParams,
): PaymentGatewayParams {
  const website = merchant?.business?.websites?.[0]?.value ?? undefined;
  const currentWebsiteUrl = merchant ? website : given.currentWebsiteUrl;
  // Keys come first, since they settle the step even while the merchant is unknown.
  if (apiKeys.length > 0) return { navigationType: 'REGENERATE_API', currentWebsiteUrl, apiKeys };
  if (!merchant) return given;
  const mayCreateKey = merchant.hasApiKeyAccess || website;
  return {
    navigationType: mayCreateKey ? 'GENERATE_API' : 'VERIFY_WEBSITE_AND_APP',
    currentWebsiteUrl,
    apiKeys,
  };
}
