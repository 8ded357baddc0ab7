import { buildConfig } from '#/platform/buildConfig';
import { openStore } from '#/platform/storage/keyValueStore';

if (!buildConfig.MMKV_ENCRYPTION_KEY) {
  throw new Error(
    'This build has no key for its encrypted store. Set EXPO_PUBLIC_MMKV_ENCRYPTION_KEY and build again.',
  );
}

/** The encrypted store behind AuthStorage and the storage hooks. */
export const appStore = openStore('app-storage', buildConfig.MMKV_ENCRYPTION_KEY);
