import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

preventAutoHideAsync();

/** Takes the phone's launch picture away; with none left to hide, nothing happens. */
export function hideSplash() {
  hideAsync().catch(() => {});
}
