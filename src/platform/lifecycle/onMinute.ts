import { onAppStateChange } from './appState';

const MINUTE = 60 * 1000;

/** Calls the listener each minute, and as soon as the app comes back; returns how to stop that. */
export function onMinute(listener: () => void) {
  const timer = setInterval(listener, MINUTE);
  const stopListening = onAppStateChange(listener);
  return () => {
    clearInterval(timer);
    stopListening();
  };
}
