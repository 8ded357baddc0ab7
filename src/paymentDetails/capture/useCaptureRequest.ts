import { useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import type { VariablesOf } from '#/graphql/graphql';
import { PAYMENT_CAPTURE_MUTATION } from '#/paymentDetails/documents';
import { forgetPaymentLists } from '#/paymentDetails/forgetPaymentLists';

/** How the last request to capture ended. */
export type PaymentCaptureStatus = 'SUCCESS' | 'FAILURE';

/** Sends one capture at a time. `onEnd` hears of every attempt, whatever came of it. */
export function useCaptureRequest(onEnd: () => void) {
  const [paymentCaptureStatus, setPaymentCaptureStatus] = useState<PaymentCaptureStatus>();
  const isSending = useRef(false);

  const end = (status: PaymentCaptureStatus) => {
    isSending.current = false;
    onEnd();
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setPaymentCaptureStatus(status);
  };

  const [capturePayment, { loading }] = useMutation(PAYMENT_CAPTURE_MUTATION, {
    update: forgetPaymentLists,
    onCompleted: ({ paymentCapture }) =>
      end(paymentCapture?.success === false ? 'FAILURE' : 'SUCCESS'),
    onError: () => end('FAILURE'),
  });

  const handleCapturePayment = (variables: VariablesOf<typeof PAYMENT_CAPTURE_MUTATION>) => {
    // A second press can come before the button is drawn disabled, and its refusal would hide the success.
    if (isSending.current) return;
    isSending.current = true;
    capturePayment({ variables });
  };

  return { paymentCaptureStatus, isPaymentCapturing: loading, handleCapturePayment };
}
