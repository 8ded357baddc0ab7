import { useEffect } from 'react';
import {
  type CheckoutFailure,
  type CheckoutOptions,
  hideCheckout,
  KestraneCheckout,
} from '#/platform/otherApps/checkout';
import type { TopUp } from './topUp';

export interface CheckoutCallbacks {
  onSuccessCheckout: (paid: TopUp) => void;
  onFailureCheckout: (error: CheckoutFailure) => void;
}

/** Has the merchant pay an order in the company's own checkout. */
export function useCheckout({ onSuccessCheckout, onFailureCheckout }: CheckoutCallbacks) {
  // The lock takes the screen away, and its checkout may not stay in front.
  useEffect(() => hideCheckout, []);

  return {
    openCheckout(options: CheckoutOptions) {
      const { amount, currency } = options;
      KestraneCheckout.open(options).then(
        ({ kestrane_payment_id: paymentId }) => onSuccessCheckout({ paymentId, amount, currency }),
        onFailureCheckout,
      );
    },
  };
}
