/*
 * Decides which step of the API keys screen a merchant is at.
 */
import type { MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY } from '#/features/products/gateway/documents';
import type { ApiKey } from '#/features/products/gateway/listApiKeys';
import type { ResultOf } from '#/graphql/graphql';

type Merchant = ResultOf<typeof MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY>['merchantById'];

/** Keys are for merchants who have told where they take payments. */
export function chooseKeyStep(
  merchant: Merchant | undefined,
  apiKeys: readonly ApiKey[],
  isSecretLost: boolean,
) {
  // Existing keys settle it, unless the last secret was lost: then another key may be made.
  if (apiKeys.length > 0 && !isSecretLost) return 'REGENERATE_API';
  // Access or a first website will do; an empty address counts as none.
  const mayCreateKey = merchant?.hasApiKeyAccess || merchant?.business?.websites?.[0]?.value;
  return mayCreateKey ? 'GENERATE_API' : 'VERIFY_WEBSITE_AND_APP';
}
