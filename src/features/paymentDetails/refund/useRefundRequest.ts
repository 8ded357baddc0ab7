/*
 * Sends the refund mutation through the shared money request hook, which gets a function that
 * turns an order into the mutation's result, along with the caller's `onEnd`.
 */
import { useMutation } from '@apollo/client/react';
import { PAYMENT_REFUND_MUTATION } from '#/features/paymentDetails/documents';
import {
  type MoneyRequestStatus,
  useMoneyRequest,
} from '#/features/paymentDetails/useMoneyRequest';
import type { PaymentRefundSpeedRequestedEnum } from '#/graphql/generated/enums';
import type { VariablesOf } from '#/graphql/graphql';

export type RefundOrder = VariablesOf<typeof PAYMENT_REFUND_MUTATION> & {
  /** The server reads it among the variables, although the mutation declares none for it. */
  speed: PaymentRefundSpeedRequestedEnum;
};

export function useRefundRequest(onEnd: (status: MoneyRequestStatus) => void) {
  const [refundPayment] = useMutation(PAYMENT_REFUND_MUTATION);
  return useMoneyRequest(async (variables: RefundOrder) => {
    const { data } = await refundPayment({ variables });
    // Missing data is passed on as undefined rather than thrown.
    return data?.paymentRefund;
  }, onEnd);
}
