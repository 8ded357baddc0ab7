import { resolveAddress } from '../addresses';

export interface CheckoutOptions {
  description: string;
  /** The address of a logo. */
  image?: string;
  currency: string;
  /** The id of the merchant's API key. */
  key: string;
  /** In the currency's lowest unit. */
  amount: number;
  name: string;
  order_id: string;
  prefill: { email: string; contact: string; name: string };
}

export interface CheckoutFailure {
  /** A sentence; on Android a JSON text around one, as `error.description`. */
  description?: string;
}

export interface Checkout {
  /** Rejects with a `CheckoutFailure`, also when the person closes the checkout. */
  open: (options: CheckoutOptions) => Promise<{ kestrane_payment_id: string }>;
}

type Answer = { kestrane_payment_id: string } | CheckoutFailure;

const CHECKOUT_URL = resolveAddress(process.env.EXPO_PUBLIC_CHECKOUT_URL);

const FRAME_STYLE =
  'position: fixed; inset: 0; z-index: 10000; width: 100%; height: 100%; border: 0';

let openFrame: HTMLIFrameElement | undefined;

/** Hides the checkout without ending it, so that a payment in it can finish. */
export function hideCheckout() {
  if (openFrame) openFrame.hidden = true;
}

/** The company's own checkout runs on phones only; here a page may play its part. */
export const KestraneCheckout: Checkout = {
  async open(options) {
    if (!CHECKOUT_URL) throw { description: 'Adding funds is not available in a browser' };

    const frame = document.createElement('iframe');
    frame.title = 'Checkout';
    frame.style.cssText = FRAME_STYLE;
    // A frame's name reaches its page and, unlike an address, no log.
    frame.name = JSON.stringify(options);
    frame.src = CHECKOUT_URL;
    document.body.append(frame);
    openFrame = frame;

    const answer = await receiveAnswer(frame);
    frame.remove();
    if ('kestrane_payment_id' in answer) return answer;
    throw answer;
  },
};

function receiveAnswer(frame: HTMLIFrameElement) {
  return new Promise<Answer>((resolve) => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source !== frame.contentWindow) return;
      window.removeEventListener('message', listen);
      resolve(data);
    };
    window.addEventListener('message', listen);
  });
}
