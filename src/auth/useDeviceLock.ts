import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { AppStateStatus } from 'react-native';
import AuthStorage from '#/core/store/AuthStorage';
import type { NavigationContextValue } from '#/navigation/NavigationContext';
import { AppScreenNames } from '#/navigation/names/screenNames';
import { onAppStateChange } from '#/platform/appState';
import { askForPresence, type BiometryKind, getBiometryKind } from '#/platform/biometrics';
import { isWithinGracePeriod } from './lockGracePeriod';
import { createTracker } from './loginEvents';

const PROMPT_MESSAGE = 'Kestrane';

const BIOMETRY_ACTIONS: Record<BiometryKind, string> = {
  device: 'android-biometrics',
  face: 'Face ID',
  touch: 'Touch ID',
  none: 'other',
};

const track = createTracker(AppScreenNames.LOCK);

/** Opens the next grace period, in which the app asks for no proof of presence. */
export async function resetLockTimeout() {
  await AuthStorage.setItem('LAST_AUTHENTICATED_INTERACTION', new Date().toISOString());
}

/** Resolves once the user is known to be present; `onPrompt` runs before anything is asked. */
async function provePresence(onPrompt: () => void) {
  const lastInteraction = await AuthStorage.getItem('LAST_AUTHENTICATED_INTERACTION');
  if (isWithinGracePeriod(lastInteraction, Date.now())) return true;

  onPrompt();
  track('Lock', 'Clicked', { action: BIOMETRY_ACTIONS[await getBiometryKind()] });
  const isPresent = await askForPresence(PROMPT_MESSAGE);
  if (isPresent) track('Lock', 'Result', { status: 'success' });
  return isPresent;
}

/** A missed stamp only brings the next prompt sooner, and the store has reported it. */
function stampQuietly() {
  resetLockTimeout().catch(() => {});
}

/**
 * Asks a signed-in user to prove presence when the app starts or comes back after the
 * grace period, and switches to the lock screens when the proof fails.
 */
export function useDeviceLock({
  userAuthenticated,
  stack,
  setStack,
}: NavigationContextValue & { userAuthenticated: boolean }) {
  const [authenticated, setAuthenticated] = useState(false);
  const [authenticating, setAuthenticating] = useState(false);
  const recordedAppState = useRef<AppStateStatus>('active');

  const check = useEffectEvent(async () => {
    if (!userAuthenticated || authenticating || stack === 'lock') return;

    const isPresent = await provePresence(() => {
      setAuthenticating(true);
      setAuthenticated(false);
    }).catch(() => false);

    if (isPresent) {
      setAuthenticated(true);
    } else {
      track('Lock', 'Result', { status: 'failure' });
      setStack('lock');
    }
    setAuthenticating(false);
  });

  const handleAppStateChange = useEffectEvent((next: AppStateStatus) => {
    if (recordedAppState.current === 'background' && next === 'active') check();
    if (authenticated && next === 'background' && stack !== 'lock') stampQuietly();
    // The prompt itself sends the app away and back; those trips must not ask again.
    if (!authenticating) recordedAppState.current = next;
  });

  const handleUnmount = useEffectEvent(() => {
    if (authenticated) stampQuietly();
  });

  useEffect(() => {
    check();
  }, [userAuthenticated]);

  useEffect(() => {
    const stopListening = onAppStateChange((next) => handleAppStateChange(next));
    return () => {
      stopListening();
      handleUnmount();
    };
  }, []);

  return { authenticated, authenticating };
}
