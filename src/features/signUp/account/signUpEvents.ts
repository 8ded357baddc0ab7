import type { Tracker } from '#/core/analytics/createTracker';

export const SIGN_UP_FIELD = {
  fieldType: 'Text',
  elementType: 'Form',
  location: 'Sign up',
  mandatory: 'Yes',
};

/** Tells of a field that somebody goes into and leaves. */
export function createFieldEvents(track: Tracker, fieldName: string) {
  const properties = { fieldName, ...SIGN_UP_FIELD };
  return {
    trackFocus: () => track('Form Field', 'Focus', properties),
    trackBlur: () => track('Form Details', 'Filled', properties),
  };
}

type SignUpType = 'Email' | 'Mobile Number' | 'G Auth';

/** How the creation of an account ended. */
export function trackAccountResult(track: Tracker, type: SignUpType, errorMessage?: string) {
  const outcome =
    errorMessage === undefined ? { status: 'success' } : { status: 'failure', errorMessage };
  track('Sign Up Create Account', 'Result', { ...outcome, type, isReferral: 'No' });
}
