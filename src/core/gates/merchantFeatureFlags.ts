/*
 * Asks the server for a merchant's feature flags by name and looks up one of them in the answer.
 */
import { graphql, type ResultOf } from '#/graphql/graphql';

export const MERCHANT_FEATURE_FLAGS_QUERY = graphql(`
  query merchantFeatureFlags($names: [String!]!) {
    merchantFeatureFlags(names: $names) {
      name
      isEnabled
      displayText
    }
  }
`);

/** Switches that the server holds for each merchant. */
export const MerchantFeatureFlagNames = {
  PAYMENT_LINKS_V2: 'paymentlinks_v2',
  PAYMENT_LINKS_V2_COMPAT: 'paymentlinks_v2_compat',
  DISABLE_INSTANT_REFUNDS: 'disable_instant_refunds',
  ON_DEMAND_SETTLEMENTS: 'es_on_demand',
  REFUND_PENDING_STATUS: 'refund_pending_status',
} as const;

/**
 * Derived from the query, so a field added to or dropped from the selection changes this type too.
 */
type MerchantFeatureFlag = ResultOf<
  typeof MERCHANT_FEATURE_FLAGS_QUERY
>['merchantFeatureFlags'][number];

/** No value while the flags have not been read. */
export function isFeatureEnabled(
  flags: readonly MerchantFeatureFlag[] | null | undefined,
  name: string,
) {
  // A flag that the answer leaves out counts as off. Since unread flags give undefined, a caller
  // that just tests for truth treats "not known yet" like "off".
  return flags?.some((flag) => flag.name === name && flag.isEnabled);
}
