/*
 * Lets components read and write single stored values as a pair like that of `useState`. Writing
 * goes straight to the store, whose subscription then brings the new value back to the components
 * reading it.
 */
import { useSyncExternalStore } from 'react';
import { appStore } from './appStore';
import type { StorageKey } from './storageKeys';

/** Older versions of the app stored booleans as texts. */
function readBoolean(key: StorageKey) {
  const text = appStore.getString(key);
  // A stored text takes precedence over a stored boolean, and any text but 'true' reads as false.
  return text === undefined ? appStore.getBoolean(key) : text === 'true';
}

export function useStorageBoolean(key: StorageKey, defaultValue: boolean) {
  const stored = useSyncExternalStore(appStore.subscribe, () => readBoolean(key));
  const store = (value: boolean) => appStore.set(key, value);
  // Only a missing value yields to the default: a stored false wins over a default of true.
  return [stored ?? defaultValue, store] as const;
}

export function useStorageString(
  key: StorageKey,
  defaultValue: string,
): readonly [string, (value: string) => void];
export function useStorageString(
  key: StorageKey,
): readonly [string | undefined, (value: string) => void];
export function useStorageString(key: StorageKey, defaultValue?: string) {
  const stored = useSyncExternalStore(appStore.subscribe, () => appStore.getString(key));
  const store = (value: string) => appStore.set(key, value);
  return [stored ?? defaultValue, store] as const;
}
