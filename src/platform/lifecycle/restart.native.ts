import { reloadAppAsync } from 'expo';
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

/** A release starts with its newest update; a build for development has none, and no way to ask. */
const reload = () => (process.env.NODE_ENV === 'development' ? reloadAppAsync() : reloadAsync());

/** Starts the app afresh from its entry. */
export async function restartApp() {
  store.set(IS_RESTARTING, true);
  try {
    await reload();
  } catch (error) {
    store.remove(IS_RESTARTING);
    throw error;
  }
}
