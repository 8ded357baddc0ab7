import type { PAYMENT_REFUND_MUTATION } from '#/features/paymentDetails/documents';
import type { PaymentRefundSpeedRequestedEnum } from '#/graphql/generated/enums';
import type { VariablesOf } from '#/graphql/graphql';
import type { Payment } from '#/graphql/Payment';
import type { PAYMENT_CAPTURE_MUTATION } from '#/graphql/paymentDocuments';

export type CaptureOrder = {
  kind: 'capture';
  variables: VariablesOf<typeof PAYMENT_CAPTURE_MUTATION>;
};

export type RefundOrder = {
  kind: 'refund';
  variables: VariablesOf<typeof PAYMENT_REFUND_MUTATION> & {
    /** The server reads it among the variables, although the mutation declares none for it. */
    speed: PaymentRefundSpeedRequestedEnum;
  };
  /** Ids of the refunds that the payment had before. */
  earlierRefunds: string[];
};

/** Money that a merchant asks to be moved. */
export type MoneyOrder = CaptureOrder | RefundOrder;

/** So long after it was sent, an order can still be carried out, whatever has become of its answer. */
const LONGEST_WORK_MS = 120_000;
const SHORTEST_DOUBT_MS = 10_000;

/**
 * Until when an order may still be carried out. A server that has kept the app waiting
 * may need as long again; an error that came at once is its last word.
 */
export function getEndOfDoubt(sentAt: number, failure?: { at: number; isAnswered: boolean }) {
  if (!failure) return sentAt + LONGEST_WORK_MS;
  const waited = failure.at - sentAt;
  const isLastWord = failure.isAnswered && waited < SHORTEST_DOUBT_MS;
  return isLastWord ? failure.at : failure.at + Math.max(waited, SHORTEST_DOUBT_MS);
}

/** Whether the payment shows what was ordered. */
export function isCarriedOut(order: MoneyOrder, { status, refunds }: Payment) {
  if (order.kind === 'capture') return status === 'CAPTURED' || status === 'REFUNDED';
  return refunds.some(
    (refund) =>
      !order.earlierRefunds.includes(refund.id) &&
      refund.status !== 'FAILED' &&
      Number(refund.amount.value) === order.variables.amount.value,
  );
}
