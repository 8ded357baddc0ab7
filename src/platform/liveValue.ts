/*
 * Keeps a value in a closure and lets React components render again when it changes.
 */
import { useSyncExternalStore } from 'react';

/** A value that lives outside React, for `useLiveValue` to follow. */
export function createLiveValue<Value>(firstValue: Value) {
  const listeners = new Set<() => void>();
  let value = firstValue;
  return {
    read: () => value,
    change(nextValue: Value) {
      // The value is set before the listeners run, because React calls `read` again when notified.
      value = nextValue;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

type LiveValue<Value> = ReturnType<typeof createLiveValue<Value>>;

/**
 * The functions don't use `this`, so they can be taken out of the object.
 */
export function useLiveValue<Value>({ subscribe, read }: LiveValue<Value>) {
  return useSyncExternalStore(subscribe, read);
}
