import type { ApolloClient } from '@apollo/client';
import { PAYMENT_LINK_NOTIFY } from '#/features/paymentLinks/documents';
import type { PaymentLinkNotifyMedium } from '#/graphql/generated/enums';
import { sendRequest } from '#/shared/requests/sendRequest';

const NAMES: Record<PaymentLinkNotifyMedium, string> = { SMS: 'SMS', EMAIL: 'Email' };

/**
 * Sends a link again by all media at once. One that fails is a failure of the whole, and named;
 * the customer has the link all the same by those in `reached`.
 */
export async function notifyCustomer(
  client: ApolloClient,
  id: string,
  media: readonly PaymentLinkNotifyMedium[],
) {
  const sendings = await Promise.all(
    media.map(async (medium) => ({
      medium,
      outcome: await sendRequest(client, PAYMENT_LINK_NOTIFY, { id, medium }),
    })),
  );
  const reached = sendings
    .filter(({ outcome }) => outcome.end === 'DONE')
    .map(({ medium }) => medium);
  for (const { medium, outcome } of sendings) {
    if (outcome.end === 'DONE') continue;
    const message = `${NAMES[medium]}: ${outcome.message}`;
    return { reached, outcome: { end: outcome.end, message } };
  }
  return { reached, outcome: { end: 'DONE' as const, result: undefined } };
}
