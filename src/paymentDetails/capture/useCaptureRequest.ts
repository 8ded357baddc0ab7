/*
 * Sends the capture mutation through useMoneyRequest and hands that the `paymentCapture` part of
 * the answer, or undefined when no data came back; `onEnd` is passed on unchanged.
 */
import { useMutation } from '@apollo/client/react';
import type { VariablesOf } from '#/graphql/graphql';
import { PAYMENT_CAPTURE_MUTATION } from '#/paymentDetails/documents';
import { useMoneyRequest } from '#/paymentDetails/useMoneyRequest';

export type CaptureOrder = VariablesOf<typeof PAYMENT_CAPTURE_MUTATION>;

export function useCaptureRequest(onEnd: () => void) {
  const [capturePayment] = useMutation(PAYMENT_CAPTURE_MUTATION);
  return useMoneyRequest(async (variables: CaptureOrder) => {
    const { data } = await capturePayment({ variables });
    return data?.paymentCapture;
  }, onEnd);
}
