import type { ApolloClient } from '@apollo/client';
import { writeMoney } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { forgetMoneyAnswers } from '#/core/graphql/forgetMoneyAnswers';
import { PAYMENT_REFUND_MUTATION } from '#/features/paymentDetails/documents';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import type { PaymentRefundSpeedRequestedEnum } from '#/graphql/generated/enums';
import type { VariablesOf } from '#/graphql/graphql';
import type { PaymentRefund } from '#/graphql/Payment';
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

export const capture: OrderKind<CaptureVariables> = {
  name: 'capture',
  describe: ({ amount }) =>
    constructTranslatedSentence(i18n.t('capturePayment.news'), [writeMoney(amount)]),
  async listPresent(client, { id }) {
    await loadPayment(client, id);
    return [];
  },
  send: (client, variables) => sendRequest(client, PAYMENT_CAPTURE_MUTATION, variables),
  async find(client, { variables }) {
    const { isCaptured } = await loadPayment(client, variables.id);
    return isCaptured ? { end: 'DONE', result: isCaptured } : undefined;
  },
  onEnd: (client, { variables }) => showAnew(client, variables.id),
};

const isOrdered = ({ status, ...refund }: PaymentRefund, { amount, speed }: RefundVariables) =>
  status !== 'FAILED' &&
  Number(refund.amount.value) === amount.value &&
  refund.amount.currency.code === amount.currency.code &&
  (refund.speed?.requested ?? speed) === speed;

export const refund: OrderKind<RefundVariables> = {
  name: 'refund',
  describe: ({ amount }) =>
    constructTranslatedSentence(i18n.t('issueRefund.news'), [writeMoney(amount)]),
  // With another comment or speed the money would go back all the same.
  identify: ({ id, amount }) => ({ id, amount }),
  listPresent: async (client, { id }) =>
    (await loadPayment(client, id)).refunds.map((earlier) => earlier.id),
  send: (client, variables) => sendRequest(client, PAYMENT_REFUND_MUTATION, variables),
  async find(client, { variables, earlier }) {
    const { refunds } = await loadPayment(client, variables.id);
    const result = refunds.find((made) => !earlier.includes(made.id) && isOrdered(made, variables));
    return result && { end: 'DONE', result };
  },
  onEnd(client, { variables }, outcome) {
    showAnew(client, variables.id);
    if (outcome.end === 'DONE') addSuccessPoints(SuccessPoints.REFUND_SUCCESS);
  },
};
