/*
 * Sends a capture through the mutation and hands the paymentCapture part of the reply to the
 * shared request hook, or undefined when the reply has no data.
 */
import { useMutation } from '@apollo/client/react';
import { useMoneyRequest } from '#/features/paymentDetails/useMoneyRequest';
import type { VariablesOf } from '#/graphql/graphql';
import { PAYMENT_CAPTURE_MUTATION } from '#/graphql/paymentDocuments';

export type CaptureOrder = VariablesOf<typeof PAYMENT_CAPTURE_MUTATION>;

export function useCaptureRequest(onEnd: () => void) {
  const [capturePayment] = useMutation(PAYMENT_CAPTURE_MUTATION);
  return useMoneyRequest(async (variables: CaptureOrder) => {
    const { data } = await capturePayment({ variables });
    return data?.paymentCapture;
  }, onEnd);
}
