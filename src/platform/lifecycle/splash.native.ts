import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

const ignore = () => {};

export function keepSplash() {
  preventAutoHideAsync().catch(ignore);
}

/** With no picture left to hide, nothing happens. */
export function hideSplash() {
  hideAsync().catch(ignore);
}
