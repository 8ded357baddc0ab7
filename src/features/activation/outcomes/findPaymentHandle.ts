import type { ApolloClient } from '@apollo/client';
import { formatApolloError } from '#/core/formats/text';
import { withTimeLimit } from '#/core/timeLimit';
import { trackOnForm } from '#/features/activation/formEvents';
import type { ResultOf } from '#/graphql/graphql';
import { MERCHANT_PAYMENT_HANDLE_QUERY } from '#/graphql/merchantDocuments';
import type { Outcome } from '#/shared/requests/sendRequest';

const LONGEST_WAIT_MS = 10_000;

export type HandleFinding = Outcome<ResultOf<typeof MERCHANT_PAYMENT_HANDLE_QUERY>, string>;

/** The slug that a merchant is given as its payments begin. The event says for whom it was looked for. */
export async function findPaymentHandle(
  client: ApolloClient,
  event: { activationStatus: unknown; tab?: string },
): Promise<HandleFinding> {
  try {
    const { data } = await withTimeLimit(
      // The cache may hold an answer from before the activation, when there was no handle.
      client.query({ query: MERCHANT_PAYMENT_HANDLE_QUERY, fetchPolicy: 'network-only' }),
      LONGEST_WAIT_MS,
    );
    const answer = data?.merchantPaymentHandle;
    const slug = answer && 'paymentHandle' in answer && answer.paymentHandle?.paymentHandleSlug;
    if (!slug) return { end: 'NOT_DONE', message: '' };
    trackOnForm('PH Fetch', 'Request', { ...event, paymentHandle: slug, result: 'success' });
    return { end: 'DONE', result: slug };
  } catch (error) {
    const message = formatApolloError((error as Error).message);
    trackOnForm('PH Fetch', 'Request', { ...event, result: 'failure', failureReason: message });
    return { end: 'NOT_DONE', message };
  }
}
