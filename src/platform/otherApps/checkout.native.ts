import { NativeModules } from 'react-native';
import type { Checkout } from './checkout';

export const KestraneCheckout: Checkout = {
  open: async (options) => NativeModules.KestraneCheckout.open(options),
};
