import { reloadAsync } from 'expo-updates';

/** Starts the app afresh from its entry. */
export function restartApp() {
  return reloadAsync();
}
