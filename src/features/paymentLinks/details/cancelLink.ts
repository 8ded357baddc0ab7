import type { ApolloClient } from '@apollo/client';
import { PAYMENT_LINK_BY_ID, PAYMENT_LINK_CANCEL } from '#/features/paymentLinks/documents';
import type { ResultOf, VariablesOf } from '#/graphql/graphql';
import { type Outcome, sendRequest } from '#/shared/requests/sendRequest';

type Answer = ResultOf<typeof PAYMENT_LINK_CANCEL>;

/**
 * Cancels the link on show. Without a yes the link itself has the last word: it may be cancelled
 * although the answer got lost, and the server then says no to whoever tries again.
 */
export async function cancelLink(
  client: ApolloClient,
  shownLink: VariablesOf<typeof PAYMENT_LINK_BY_ID>,
): Promise<Outcome<Answer, unknown>> {
  const outcome = await sendRequest(
    client,
    PAYMENT_LINK_CANCEL,
    { id: shownLink.id },
    { reload: ['paymentLinkById'] },
  );
  if (outcome.end === 'DONE') return outcome;

  const link = await client
    .query({ query: PAYMENT_LINK_BY_ID, variables: shownLink, fetchPolicy: 'network-only' })
    .then(({ data }) => data?.paymentLinkById)
    .catch(() => undefined);
  return link?.status === 'CANCELLED' ? { end: 'DONE', result: link } : outcome;
}
