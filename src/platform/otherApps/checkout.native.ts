import { NativeModules } from 'react-native';
import { showSystemWindow } from '../windows/systemWindow';
import type { Checkout } from './checkout';

export const KestraneCheckout: Checkout = {
  open: (options) => showSystemWindow(async () => NativeModules.KestraneCheckout.open(options)),
};
