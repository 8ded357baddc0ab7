import type { ApolloClient } from '@apollo/client';
import { PAYMENT_LINK_NOTIFY } from '#/features/paymentLinks/documents';
import type { PaymentLinkNotifyMedium } from '#/graphql/generated/enums';
import { sendRequest } from '#/shared/requests/sendRequest';

const NAMES: Record<PaymentLinkNotifyMedium, string> = { SMS: 'SMS', EMAIL: 'Email' };

/**
 * Sends a link again by all media at once. One that fails is a failure of the whole, and named;
 * `onReached` learns by which others the customer has the link all the same.
 */
export async function notifyCustomer(
  client: ApolloClient,
  id: string,
  media: readonly PaymentLinkNotifyMedium[],
  onReached: (media: PaymentLinkNotifyMedium[]) => void,
) {
  const sendings = await Promise.all(
    media.map(async (medium) => ({
      medium,
      outcome: await sendRequest(client, PAYMENT_LINK_NOTIFY, { id, medium }),
    })),
  );
  onReached(sendings.filter(({ outcome }) => outcome.end === 'DONE').map(({ medium }) => medium));
  for (const { medium, outcome } of sendings) {
    if (outcome.end === 'DONE') continue;
    return { end: outcome.end, message: `${NAMES[medium]}: ${outcome.message}` };
  }
  return { end: 'DONE' as const, result: undefined };
}
