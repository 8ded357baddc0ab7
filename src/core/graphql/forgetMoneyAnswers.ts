import type { ApolloCache } from '@apollo/client/cache';

export const LISTS_AND_TOTALS = [
  'payments',
  'refunds',
  'paymentOverview',
  'paymentAnalytics',
  'settlementCycle',
];

/** Money has moved: whatever lists or counts it is asked for anew, at once or when it next shows. */
export function forgetMoneyAnswers(cache: ApolloCache) {
  for (const fieldName of LISTS_AND_TOTALS) cache.evict({ id: 'ROOT_QUERY', fieldName });
}
