import { useApolloClient, useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import type { CurrencyCodeEnum, PaymentRefundSpeedRequestedEnum } from '#/graphql/generated/enums';
import { PAYMENT_REFUND_MUTATION } from '#/paymentDetails/documents';
import { forgetPaymentLists } from '#/paymentDetails/forgetPaymentLists';
import { addSuccessPoints, SuccessPoints } from '#/rating/successPoints';

/** How the last request to refund ended. */
export type RefundStatus = 'SUCCESS' | 'FAILURE';

type RefundOrder = {
  id: string;
  amount: { value: number; currency: { code: CurrencyCodeEnum } };
  comment?: string;
  /** The server reads it among the variables, although the mutation declares none for it. */
  speed: PaymentRefundSpeedRequestedEnum;
};

/** Sends one refund at a time. `onEnd` hears of every attempt, whatever came of it. */
export function useRefundRequest(onEnd: () => void) {
  const client = useApolloClient();
  const [refundStatus, setRefundStatus] = useState<RefundStatus>();
  const isSending = useRef(false);

  const end = (status: RefundStatus) => {
    isSending.current = false;
    onEnd();
    forgetPaymentLists(client.cache);
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setRefundStatus(status);
  };

  const [refundPayment, { loading }] = useMutation(PAYMENT_REFUND_MUTATION, {
    onCompleted: ({ paymentRefund }) => {
      if (paymentRefund?.success === false) return end('FAILURE');
      addSuccessPoints(SuccessPoints.REFUND_SUCCESS);
      end('SUCCESS');
    },
    onError: () => end('FAILURE'),
  });

  const sendRefund = (order: RefundOrder) => {
    // A second press can come before the button is drawn disabled, and would send the money twice.
    if (isSending.current) return;
    isSending.current = true;
    refundPayment({ variables: order });
  };

  return {
    refundStatus,
    isRefunding: loading,
    sendRefund,
    forgetStatus: () => setRefundStatus(undefined),
  };
}
