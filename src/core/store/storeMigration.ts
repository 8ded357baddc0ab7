import { useSyncExternalStore } from 'react';
import { openStore } from '#/platform/storage/keyValueStore';

/** Where installations older than the encrypted store kept their values. */
const oldStore = openStore('previous-storage');

export const previousStore = {
  async getItem(key: string) {
    return oldStore.getString(key);
  },
  async removeItem(key: string) {
    oldStore.remove(key);
  },
};

/** This store isn't encrypted, so it can be read before the encryption key is known. */
const defaultStore = openStore('mmkv.default');

const MIGRATION_DONE = 'migrationDone';

export function useMigrationDone() {
  const migrationDone = useSyncExternalStore(
    defaultStore.subscribe,
    () => defaultStore.getBoolean(MIGRATION_DONE) ?? false,
  );
  const setMigrationDone = (done: boolean) => defaultStore.set(MIGRATION_DONE, done);
  return [migrationDone, setMigrationDone] as const;
}
