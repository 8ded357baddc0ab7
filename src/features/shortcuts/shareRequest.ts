import { useSyncExternalStore } from 'react';

/**
 * Whether a shortcut has asked for the sheet that shares the payment handle. Kept outside React,
 * because the card that opens the sheet may only be mounted later.
 */
let isRequested = false;
const listeners = new Set<() => void>();

function set(isRequestedNow: boolean) {
  isRequested = isRequestedNow;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const requestShare = () => set(true);
export const endShareRequest = () => set(false);

export function useShareRequest() {
  return useSyncExternalStore(subscribe, () => isRequested);
}
