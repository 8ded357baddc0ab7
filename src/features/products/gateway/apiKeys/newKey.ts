import { useSyncExternalStore } from 'react';
import { appStore } from '#/core/store/appStore';
import { type Asker, isHere } from '#/core/store/asker';

/** A key that was just created. Its secret is missing if the server's answer was lost. */
type NewKey = { owner: Asker; id?: string; secret?: string };

/** Secrets are only kept in memory and never stored. */
let newKeys: readonly NewKey[] = [];
const listeners = new Set<() => void>();

function change(edit: (keys: readonly NewKey[]) => readonly NewKey[]) {
  newKeys = edit(newKeys);
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  const stopListening = appStore.subscribe(listener);
  return () => {
    listeners.delete(listener);
    stopListening();
  };
}

const find = () => newKeys.find(({ owner }) => isHere(owner));

/** Keeps a new key until its owner has saved the secret, also through a lock. */
export function keepNewKey(key: NewKey) {
  change((others) => [key, ...others]);
}

/** The current user's new key, until its secret is saved. */
export function useNewKey() {
  return useSyncExternalStore(subscribe, find);
}

export function forgetNewKey() {
  change((keys) => keys.filter(({ owner }) => !isHere(owner)));
}
