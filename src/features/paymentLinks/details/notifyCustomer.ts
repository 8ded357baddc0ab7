import type { ApolloClient } from '@apollo/client';
import { PAYMENT_LINK_NOTIFY } from '#/features/paymentLinks/documents';
import type { PaymentLinkNotifyMedium } from '#/graphql/generated/enums';
import { sendRequest } from '#/shared/requests/sendRequest';

export type Media = [PaymentLinkNotifyMedium, ...PaymentLinkNotifyMedium[]];

/** Sends a link again by all media at once; one that fails is a failure of the whole. */
export async function notifyCustomer(client: ApolloClient, id: string, [first, ...others]: Media) {
  const notify = (medium: PaymentLinkNotifyMedium) =>
    sendRequest(client, PAYMENT_LINK_NOTIFY, { id, medium });

  const firstOutcome = notify(first);
  const otherOutcomes = await Promise.all(others.map(notify));
  return otherOutcomes.find(({ end }) => end !== 'DONE') ?? firstOutcome;
}
