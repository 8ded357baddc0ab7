import { reloadAsync } from 'expo-updates';
import { openStore } from '../storage/keyValueStore';

const IS_RESTARTING = 'isRestarting';
const store = openStore('restart');

/**
 * Whether the app began this run itself. The phone tells every run which link, quick action
 * or message once opened the app, and only the first may follow it.
 */
export const isRestarted = store.getBoolean(IS_RESTARTING) ?? false;
store.remove(IS_RESTARTING);

/** Starts the app afresh from its entry. */
export async function restartApp() {
  store.set(IS_RESTARTING, true);
  try {
    await reloadAsync();
  } catch (error) {
    store.remove(IS_RESTARTING);
    throw error;
  }
}
