import { AppState, type AppStateStatus } from 'react-native';

/** Calls the listener when the app goes to the background or comes back; returns how to stop that. */
export function onAppStateChange(listener: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** Resolves once the app is in front, after all listeners have heard of that. */
export function whenInFront() {
  if (AppState.currentState !== 'background') return Promise.resolve();
  return new Promise<void>((resolve) => {
    const stopListening = onAppStateChange((state) => {
      if (state === 'background') return;
      stopListening();
      setTimeout(resolve);
    });
  });
}
