import { useEffect } from 'react';
import {
  type CheckoutFailure,
  type CheckoutOptions,
  hideCheckout,
  KestraneCheckout,
} from '#/platform/otherApps/checkout';

interface CheckoutCallbacks {
  onSuccessCheckout: (paymentId: string) => void;
  onFailureCheckout: (error: CheckoutFailure) => void;
}

/** Has the merchant pay an order in the company's own checkout. */
export function useCheckout({ onSuccessCheckout, onFailureCheckout }: CheckoutCallbacks) {
  // The lock takes the screen away, and its checkout may not stay in front.
  useEffect(() => hideCheckout, []);

  return {
    openCheckout(options: CheckoutOptions) {
      KestraneCheckout.open(options)
        .then((payment) => {
          onSuccessCheckout(payment.kestrane_payment_id);
        })
        .catch(onFailureCheckout);
    },
  };
}
