import type { ApolloClient } from '@apollo/client';
import { withTimeLimit } from '#/core/timeLimit';
import type { ResultOf } from '#/graphql/graphql';
import { MERCHANT_PAYMENT_HANDLE_QUERY } from '#/graphql/merchantDocuments';
import type { Outcome } from '#/shared/requests/sendRequest';

const LONGEST_WAIT_MS = 10_000;

export type HandleFinding = Outcome<ResultOf<typeof MERCHANT_PAYMENT_HANDLE_QUERY>, string>;

/** The slug that a merchant is given as its payments begin. */
export async function findPaymentHandle(client: ApolloClient): Promise<HandleFinding> {
  try {
    const { data } = await withTimeLimit(
      // An answer from before the payments would know of none.
      client.query({ query: MERCHANT_PAYMENT_HANDLE_QUERY, fetchPolicy: 'network-only' }),
      LONGEST_WAIT_MS,
    );
    const answer = data?.merchantPaymentHandle;
    const slug = answer && 'paymentHandle' in answer && answer.paymentHandle?.paymentHandleSlug;
    if (slug) return { isSuccess: true, result: slug };
    return { isSuccess: false, isAnswered: true, message: '' };
  } catch (error) {
    return { isSuccess: false, isAnswered: false, message: (error as Error).message };
  }
}
