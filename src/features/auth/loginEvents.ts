import type { Tracker } from '#/core/analytics/createTracker';

export type LoginType = 'Email' | 'Mobile Number' | 'GAuth';

export type LoginAttempt = {
  credential: 'Login Password' | 'Login Verify OTP';
  type: LoginType;
};

type LoginResult = LoginAttempt & {
  /** Absent when the sign-in succeeded. */
  errorMessage?: string;
};

/** How a sign-in ended: once for what was entered, once for the sign-in itself. */
export function trackLoginResult(track: Tracker, { credential, type, errorMessage }: LoginResult) {
  const outcome =
    errorMessage === undefined ? { status: 'success' } : { status: 'failure', errorMessage };
  track(credential, 'Result', outcome);
  track('Login', 'Result', { ...outcome, type, isReferral: false });
}
