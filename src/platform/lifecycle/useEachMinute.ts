import { useSyncExternalStore } from 'react';
import { onAppStateChange } from './appState';

const MINUTE = 60 * 1000;

function onMinute(listener: () => void) {
  const timer = setInterval(listener, MINUTE);
  const stopListening = onAppStateChange(listener);
  return () => {
    clearInterval(timer);
    stopListening();
  };
}

/** What depends on the time, read anew each minute and as soon as the app comes back. */
export function useEachMinute<Answer extends boolean | number | string>(read: () => Answer) {
  return useSyncExternalStore(onMinute, read);
}

const readMinute = () => Math.floor(Date.now() / MINUTE) * MINUTE;

/** The start of the current minute, so that an open screen follows the time. */
export const useNow = () => useEachMinute(readMinute);
