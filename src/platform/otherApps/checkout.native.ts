import { NativeModules } from 'react-native';
import { showSystemWindow } from '../windows/systemWindow';
import type { Checkout } from './checkout';

export const KestraneCheckout: Checkout = {
  open: (options) => showSystemWindow(async () => NativeModules.KestraneCheckout.open(options)),
};

/** The phone's checkout is a screen of its own, which the app can't hide. */
export function hideCheckout() {}
