import { AppState, type AppStateStatus } from 'react-native';

/** Calls the listener when the app goes to the background or comes back; returns how to stop that. */
export function onAppStateChange(listener: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
