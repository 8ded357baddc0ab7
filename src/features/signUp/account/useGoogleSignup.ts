/*
 * Registers the Google account that somebody chooses, and falls back to signing in when the server
 * says that its address already has an account. If the login answers that the address is
 * unregistered, unknownEmail holds it until forgetUnknownEmail clears it. Both steps run through
 * useLogin, and their busy states and block modals are merged into one result.
 */
import { useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import AuthStorage from '#/core/store/AuthStorage';
import { useGoogleAccount } from '#/features/auth/components/useGoogleAccount';
import { LOGIN_OAUTH_MUTATION } from '#/features/auth/landingDocuments';
import { useLogin } from '#/features/auth/session/useLogin';
import { useLogout } from '#/features/auth/session/useLogout';
import { SIGNUP_OAUTH_MUTATION } from '#/features/signUp/documents';
import { useTranslation } from '#/i18n/i18n';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { trackAccountResult } from './signUpEvents';

const track = createTracker(AppScreenNames.SIGNUP);
const trackLogin = createTracker(AppScreenNames.LOGIN_LANDING);

/** Makes an account of somebody's Google account, or signs them in to the one that they have. */
export function useGoogleSignup() {
  const { t } = useTranslation();
  const logout = useLogout();
  const showFailure = useFailureSnackbar();
  const [unknownEmail, setUnknownEmail] = useState('');
  // Shared by both ways in, so a registration counts as a login as well as a new account.
  const trackSignedIn = () => trackLogin('Login', 'Result', { oAuth: true, status: 'success' });

  const login = useLogin(LOGIN_OAUTH_MUTATION, {
    track: trackLogin,
    onAccepted: trackSignedIn,
    onFailure({ answer, message }, { email }) {
      // Shows no snackbar and tracks nothing: the address in unknownEmail is the whole outcome.
      if (answer?.__typename === 'AuthUnregistered') return setUnknownEmail(email);
      showFailure(message);
      // An answer means that the server refused. Without one it is unclear whether a session was
      // opened, so the user is logged out.
      if (answer) return;
      logout({ isBestEffort: true });
      trackLogin('Login', 'Result', { status: 'failure', failureMessage: message, oAuth: true });
    },
  });

  const registration = useLogin(SIGNUP_OAUTH_MUTATION, {
    track: trackLogin,
    details: { isFromGoogleSignUp: true },
    onAccepted() {
      // Not awaited, and a failed write is ignored, so it can't hold up a registration that has
      // succeeded.
      AuthStorage.setItem('NEW_SIGNUP', 'true').catch(() => {});
      trackAccountResult(track, 'G Auth');
      trackSignedIn();
    },
    onFailure({ answer, message }, account) {
      if (answer?.__typename === 'RegisterOAuthEmailExist') {
        trackLogin('Login Button', 'Clicked', { oAuth: true });
        // Uses the account already chosen, so the user isn't asked again. The return keeps this
        // case from being shown or tracked as a failure.
        login.signIn(account);
        return;
      }
      const type = 'G Auth';
      if (answer) trackAccountResult(track, type, message);
      // Without an answer the event doesn't tell why.
      else track('Sign Up Create Account', 'Result', { status: 'failure', type, isReferral: 'No' });
      showFailure(message);
    },
  });

  const { chooseAccount, isChoosing } = useGoogleAccount({
    onChosen(chosen) {
      // 'Initiated' counts the press of the button, 'Request' only an account that was really
      // chosen.
      track('Sign Up Create Account', 'Request', { type: 'G Auth', isReferral: 'No' });
      registration.signIn(chosen);
    },
    onNoAccount: () => showFailure(t('login.errorPlayServices')),
  });

  function signUpWithGoogle() {
    track('Sign Up Create Account', 'Initiated', { type: 'G Auth' });
    chooseAccount();
  }

  // While the registration's modal is visible it goes first. Otherwise the login's is passed on,
  // visible or not.
  return {
    signUpWithGoogle,
    isBusy: isChoosing || registration.isSigningIn || login.isSigningIn,
    unknownEmail,
    forgetUnknownEmail: () => setUnknownEmail(''),
    blockModal: registration.blockModal.visible ? registration.blockModal : login.blockModal,
  };
}
