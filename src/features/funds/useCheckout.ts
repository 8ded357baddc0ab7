import {
  type CheckoutFailure,
  type CheckoutOptions,
  KestraneCheckout,
} from '#/platform/otherApps/checkout';

interface CheckoutCallbacks {
  onSuccessCheckout: (paymentId: string) => void;
  onFailureCheckout: (error: CheckoutFailure) => void;
}

/** Has the merchant pay an order in the company's own checkout. */
export function useCheckout({ onSuccessCheckout, onFailureCheckout }: CheckoutCallbacks) {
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
