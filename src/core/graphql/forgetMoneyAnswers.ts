import type { ApolloCache } from '@apollo/client/cache';

const TOTALS = ['paymentOverview', 'paymentAnalytics', 'settlementCycle'];
const LISTS = ['payments', 'refunds'];

/**
 * Money has moved: whatever lists or counts it is asked for anew, at once or when it next
 * shows. Only a list that has grown stays where it was left: its rows show by themselves
 * what has become of their payments.
 */
export function forgetMoneyAnswers(cache: ApolloCache) {
  cache.modify({
    id: 'ROOT_QUERY',
    fields: (answer, { fieldName, DELETE }) => {
      const isShortList = LISTS.includes(fieldName) && !answer?.offset;
      return isShortList || TOTALS.includes(fieldName) ? DELETE : answer;
    },
  });
}
