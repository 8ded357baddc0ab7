import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { AppStateStatus } from 'react-native';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { isUserPresent, setPresence } from '#/core/presence';
import AuthStorage from '#/core/store/AuthStorage';
import { askForPresence, type BiometryKind, getBiometryKind } from '#/platform/device/biometrics';
import { onAppStateChange } from '#/platform/lifecycle/appState';
import type { NavigationContextValue } from '#/routes/NavigationContext';
import { getLockTime, isWithinGracePeriod } from './lockGracePeriod';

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
  setPresence(Promise.resolve(true));
  const now = new Date(getLockTime()).toISOString();
  await AuthStorage.setItem('LAST_AUTHENTICATED_INTERACTION', now);
}

async function provePresence(onPrompt: () => void) {
  const lastInteraction = await AuthStorage.getItem('LAST_AUTHENTICATED_INTERACTION');
  if (isWithinGracePeriod(lastInteraction, getLockTime())) return true;

  onPrompt();
  // Removes the old time, since a clock set back to it would open the lock at the next start.
  await AuthStorage.removeItem('LAST_AUTHENTICATED_INTERACTION');
  track('Lock', 'Clicked', { action: BIOMETRY_ACTIONS[await getBiometryKind()] });
  const isPresent = await askForPresence(PROMPT_MESSAGE);
  if (isPresent) track('Lock', 'Result', { status: 'success' });
  return isPresent;
}

/** `onPrompt` runs before the user is asked for anything. */
function checkPresence(onPrompt: () => void) {
  setPresence(provePresence(onPrompt));
  return isUserPresent();
}

/** If the time can't be stored, the next prompt just comes earlier. */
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

    const isPresent = await checkPresence(() => {
      setAuthenticating(true);
      setAuthenticated(false);
    });
    if (!isPresent) {
      track('Lock', 'Result', { status: 'failure' });
      setStack('lock');
    }
    setAuthenticated(isPresent);
    setAuthenticating(false);
  });

  const handleAppStateChange = useEffectEvent((next: AppStateStatus) => {
    if (recordedAppState.current === 'background' && next === 'active') check();
    if (authenticated && next === 'background' && stack !== 'lock') stampQuietly();
    // The phone's own prompt also sends the app to the background, which must not cause another
    // prompt.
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
