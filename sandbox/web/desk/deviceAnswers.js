// @ts-check

/**
 * What a person can choose for each ability that a browser lacks: the words, and what the app is
 * answered then.
 * @type {Record<string, Record<string, object>>}
 */
export const deviceChoices = {
  'Fingerprint, face or screen lock': {
    'Recognises you': { biometryKind: 'device', biometricPrompt: true },
    'Does not recognise you': { biometryKind: 'device', biometricPrompt: false },
    'This phone has none': { biometryKind: 'none', biometricPrompt: false },
  },
  Camera: {
    'Takes a picture': { cameraFailure: '' },
    'You refuse it': { cameraFailure: 'permission' },
    'This phone has none': { cameraFailure: 'camera_unavailable' },
  },
  'Share sheet': {
    'You close it': { share: false },
    'You share': { share: true },
  },
  Notifications: {
    'You refuse them': { pushAllowed: false, pushQuestion: false, pushToken: '' },
    'You allow them': { pushAllowed: true, pushQuestion: true, pushToken: 'sandbox-phone' },
  },
  'Store’s rating sheet': {
    'Does not open': { reviewSheet: false },
    Opens: { reviewSheet: true },
  },
};

/** @param {string} email */
export function chooseGoogleAccount(email) {
  return {
    googleSignIn: email
      ? { email, idToken: 'sandbox' }
      : { reason: 'dismissed', message: 'Nobody chose an account' },
  };
}
