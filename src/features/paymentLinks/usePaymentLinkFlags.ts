import { useQuery } from '@apollo/client/react';
import {
  isFeatureEnabled,
  MERCHANT_FEATURE_FLAGS_QUERY,
  MerchantFeatureFlagNames,
} from '#/core/gates/merchantFeatureFlags';

const { PAYMENT_LINKS_V2, PAYMENT_LINKS_V2_COMPAT } = MerchantFeatureFlagNames;

/**
 * The merchant's switches for payment links. Until they are known, no link counts as disabled. A
 * seller's home asks for them afresh, since they decide all that it shows.
 */
export function usePaymentLinkFlags(
  fetchPolicy: 'cache-first' | 'cache-and-network' = 'cache-first',
) {
  const { data } = useQuery(MERCHANT_FEATURE_FLAGS_QUERY, {
    variables: { names: [PAYMENT_LINKS_V2, PAYMENT_LINKS_V2_COMPAT] },
    fetchPolicy,
  });
  const flags = data?.merchantFeatureFlags;
  const hasLinks = isFeatureEnabled(flags, PAYMENT_LINKS_V2);
  const hasInvoiceTerms = isFeatureEnabled(flags, PAYMENT_LINKS_V2_COMPAT);

  return {
    /** Whether links are shown in the terms of invoices. */
    isPLV2Compat: Boolean(hasInvoiceTerms),
    areLinksDisabled: hasLinks === false && hasInvoiceTerms === false,
  };
}
