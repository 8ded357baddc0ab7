import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import type { LoginType } from '#/features/auth/loginEvents';

export const trackLock = createTracker(AppScreenNames.LOCK);

export function trackLockRequest(type: LoginType) {
  trackLock('Login', 'Request', { type, isReferral: false });
}

/** Without an error message the sign-in succeeded. */
export function trackLockResult(type: LoginType, errorMessage?: string | null) {
  const outcome =
    errorMessage === undefined ? { status: 'success' } : { status: 'failure', errorMessage };
  trackLock('Login', 'Result', { ...outcome, type, isReferral: false });
}

/** The sign-in by phone can't begin: no code has reached the user. */
export function trackMissingCode(errorMessage: string) {
  trackLock('Login', 'Initiated', { type: 'Mobile Number', errorMessage });
}
