import { NativeModules } from 'react-native';
import { showSystemWindow } from '../windows/systemWindow';
import type { Checkout } from './checkout';

export const KestraneCheckout: Checkout = {
  open: (options) => showSystemWindow(async () => NativeModules.KestraneCheckout.open(options)),
};

/** On phones it lies outside of the app, which can't reach it. */
export function hideCheckout() {}
