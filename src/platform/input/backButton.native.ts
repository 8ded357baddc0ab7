/*
 * Passes the handler to React Native, which asks the newest handler first and stops at the first
 * that returns true.
 */
import { BackHandler } from 'react-native';

export function onBackPress(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
