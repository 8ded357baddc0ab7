import { reloadAsync } from 'expo-updates';
import { openStore } from '../storage/keyValueStore';

const IS_RESTARTING = 'isRestarting';
const store = openStore('restart');

/**
 * Whether the app has restarted itself. The phone reports the link, shortcut or message that first
 * opened the app at every start, and it must be followed only once.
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
