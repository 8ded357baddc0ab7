import type { ApolloClient } from '@apollo/client';
import { writeMoney } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { forgetMoneyAnswers } from '#/core/graphql/forgetMoneyAnswers';
import { PAYMENT_REFUND_MUTATION } from '#/features/paymentDetails/documents';
import { isOrdered, listRefundIds } from '#/features/paymentDetails/refund/refundRules';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import type { PaymentRefundSpeedRequestedEnum } from '#/graphql/generated/enums';
import type { VariablesOf } from '#/graphql/graphql';
import { PAYMENT_CAPTURE_MUTATION } from '#/graphql/paymentDocuments';
import i18n from '#/i18n/i18n';
import type { OrderKind } from '#/shared/orders/OrderKind';
import { sendRequest } from '#/shared/requests/sendRequest';
import { loadPayment } from './loadPayment';

export type CaptureVariables = VariablesOf<typeof PAYMENT_CAPTURE_MUTATION>;

export type RefundVariables = VariablesOf<typeof PAYMENT_REFUND_MUTATION> & {
  /** The server reads it among the variables, although the mutation declares none for it. */
  speed: PaymentRefundSpeedRequestedEnum;
};

/** Reloads the payment, also after a failure, because the merchant will look at it next. */
function showAnew(client: ApolloClient, paymentId: string) {
  forgetMoneyAnswers(client.cache);
  loadPayment(client, paymentId).catch(() => {});
}

/** A payment is captured once, so it doesn't matter by whom. */
async function findCapture(client: ApolloClient, { id }: CaptureVariables) {
  const { isCaptured } = await loadPayment(client, id);
  return isCaptured ? { end: 'DONE' as const, result: isCaptured } : undefined;
}

export const capture: OrderKind<CaptureVariables> = {
  name: 'capture',
  describe: ({ amount }) =>
    constructTranslatedSentence(i18n.t('capturePayment.news'), [writeMoney(amount)]),
  async listPresent(client, { id }) {
    await loadPayment(client, id);
    return [];
  },
  async send(client, variables) {
    const outcome = await sendRequest(client, PAYMENT_CAPTURE_MUTATION, variables);
    if (outcome.end !== 'NOT_DONE') return outcome;
    // The server also refuses a payment that a colleague has captured meanwhile.
    const found = await findCapture(client, variables).catch(() => undefined);
    return found ?? outcome;
  },
  find: (client, { variables }) => findCapture(client, variables),
  onEnd: (client, { variables }) => showAnew(client, variables.id),
};

export const refund: OrderKind<RefundVariables> = {
  name: 'refund',
  describe: ({ amount }) =>
    constructTranslatedSentence(i18n.t('issueRefund.news'), [writeMoney(amount)]),
  // With another comment or speed the money would go back all the same.
  identify: ({ id, amount }) => ({ id, amount }),
  listPresent: async (client, { id }) => listRefundIds((await loadPayment(client, id)).refunds),
  send: (client, variables) => sendRequest(client, PAYMENT_REFUND_MUTATION, variables),
  async find(client, { variables, earlier }) {
    const { refunds } = await loadPayment(client, variables.id);
    const result = refunds.find(
      (made) => !earlier.includes(made.id) && isOrdered(made, variables.amount),
    );
    return result && { end: 'DONE', result };
  },
  onEnd(client, { variables }, outcome) {
    showAnew(client, variables.id);
    if (outcome.end === 'DONE') addSuccessPoints(SuccessPoints.REFUND_SUCCESS);
  },
};
