import type { ApolloCache } from '@apollo/client/cache';

const LISTS_AND_TOTALS = ['payments', 'refunds', 'paymentOverview', 'paymentAnalytics'];

/** Money has moved: whatever counts payments is asked for anew, at once or when it next shows. */
export function forgetPaymentLists(cache: ApolloCache) {
  for (const fieldName of LISTS_AND_TOTALS) cache.evict({ id: 'ROOT_QUERY', fieldName });
}
