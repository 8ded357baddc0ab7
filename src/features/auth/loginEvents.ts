import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';

type Properties = Record<string, unknown>;

export type LoginType = 'Email' | 'Mobile Number' | 'GAuth';

/** Sends a screen's events: what was acted on, then what happened to it. */
export function createTracker(screen: AppScreenName) {
  return (objectName: string, actionName: string, properties?: Properties) => {
    AnalyticsTracker.track({ objectName, actionName, screen, properties });
  };
}

export type Tracker = ReturnType<typeof createTracker>;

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
