import { Linking } from 'react-native';

/** Hands an address to the phone, which opens a browser, a store or another app. */
export async function openUrl(url: string) {
  await Linking.openURL(url);
}
