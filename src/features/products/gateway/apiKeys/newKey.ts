import { useSyncExternalStore } from 'react';
import { appStore } from '#/core/store/appStore';
import { type Asker, isHere } from '#/core/store/asker';

/** Only the answer to its making names a key's secret. Without one, that answer was lost. */
type NewKey = { owner: Asker; id?: string; secret?: string };

/** Nothing of this may leave the memory. */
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

/** Waits for whoever has made it, also behind the lock, until they say that they have saved it. */
export function keepNewKey(key: NewKey) {
  change((others) => [key, ...others]);
}

/** The key whose secret the person who is here has yet to save, or has never got. */
export function useNewKey() {
  return useSyncExternalStore(subscribe, find);
}

export function forgetNewKey() {
  change((keys) => keys.filter(({ owner }) => !isHere(owner)));
}
