import type { ApolloClient } from '@apollo/client';
import { writeMoney } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { forgetMoneyAnswers } from '#/core/graphql/forgetMoneyAnswers';
import { PAYMENT_CAPTURE_MUTATION } from '#/graphql/paymentDocuments';
import i18n from '#/i18n/i18n';
import type { CheckoutOptions } from '#/platform/otherApps/checkout';
import type { OrderKind, OrderOutcome } from '#/shared/orders/OrderKind';
import { sendRequest } from '#/shared/requests/sendRequest';
import { PAYMENT_CAPTURE_STATUS_QUERY } from './documents';

/** What the merchant has paid in the checkout. */
export type TopUp = { paymentId: string } & Pick<CheckoutOptions, 'amount' | 'currency'>;

const DONE = { end: 'DONE' as const, result: true };

async function loadPayment(client: ApolloClient, id: string) {
  const { data } = await client.query({
    query: PAYMENT_CAPTURE_STATUS_QUERY,
    variables: { id },
    fetchPolicy: 'network-only',
  });
  if (!data?.paymentById) throw new Error(i18n.t('common.somethingWentWrong'));
  return data.paymentById;
}

/** Paid money reaches the balance once it is captured, by the server itself or by this. */
async function complete(client: ApolloClient, { paymentId }: TopUp): Promise<OrderOutcome> {
  const { id, isCaptured, amount } = await loadPayment(client, paymentId);
  if (isCaptured) return DONE;
  const { value, currency } = amount.charged;
  const capture = await sendRequest(client, PAYMENT_CAPTURE_MUTATION, {
    id,
    amount: { value: Number(value), currency: { code: currency.code } },
  });
  if (capture.end === 'DONE') return DONE;
  // The server also refuses to capture a payment that was captured in the meantime.
  if ((await loadPayment(client, paymentId)).isCaptured) return DONE;
  return { end: capture.end, message: i18n.t('account.capturepaymentErrorMessage') };
}

/**
 * The merchant has already paid, so the app keeps trying to capture the payment, until the server
 * says no or has left it open too often.
 */
export const topUp: OrderKind<TopUp> = {
  name: 'topUp',
  describe: ({ amount, currency }) =>
    constructTranslatedSentence(i18n.t('account.fundsNews'), [
      writeMoney({ value: amount, currency: { code: currency } }),
    ]),
  listPresent: async () => [],
  send: complete,
  find: (client, { variables }) => complete(client, variables),
  // Also after a failure: the payment is there, and the merchant is asked to capture it.
  onEnd: (client) => forgetMoneyAnswers(client.cache),
};
