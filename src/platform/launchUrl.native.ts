/*
 * Resolves to the link that opened the app, or to null if none did.
 */
import { Linking } from 'react-native';

export function takeLaunchUrl() {
  return Linking.getInitialURL();
}
