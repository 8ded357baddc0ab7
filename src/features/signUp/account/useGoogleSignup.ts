import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { formatApolloError } from '#/core/formats/text';
import AuthStorage from '#/core/store/AuthStorage';
import { describeAccount } from '#/features/auth/components/useGoogleOAuth';
import { LOGIN_OAUTH_MUTATION } from '#/features/auth/landingDocuments';
import type { AuthAnswer, SignedInAnswer } from '#/features/auth/session/authAnswer';
import { useAuth } from '#/features/auth/session/useAuth';
import { useRoleCheck } from '#/features/auth/session/useRoleCheck';
import { SIGNUP_OAUTH_MUTATION } from '#/features/signUp/documents';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import type { GoogleAccount } from '#/platform/otherApps/googleAccount';
import { signInWithGoogle } from '#/platform/otherApps/googleSignIn';
import { useNavigationContext } from '#/routes/NavigationContext';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { trackAccountResult } from './signUpEvents';

const track = createTracker(AppScreenNames.SIGNUP);
const trackLogin = createTracker(AppScreenNames.LOGIN_LANDING);

type Registration = ResultOf<typeof SIGNUP_OAUTH_MUTATION>['registerOAuth'];

/** Makes an account of somebody's Google account, or signs them in to the one that they have. */
export function useGoogleSignup() {
  const { t } = useTranslation();
  const { setStack } = useNavigationContext();
  const { login, logout, merchantAnalyticsDataLoading } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track: trackLogin });
  const showFailure = useFailureSnackbar();
  const [isChoosingAccount, setIsChoosingAccount] = useState(false);
  const [unknownEmail, setUnknownEmail] = useState('');
  const [registerOAuth, registration] = useMutation(SIGNUP_OAUTH_MUTATION);
  const [loginOAuth, signIn] = useMutation(LOGIN_OAUTH_MUTATION);

  async function signUpWithGoogle() {
    track('Sign Up Create Account', 'Initiated', { type: 'G Auth' });
    setIsChoosingAccount(true);
    try {
      register(await signInWithGoogle());
    } catch {
      showFailure(t('login.errorPlayServices'));
    }
    setIsChoosingAccount(false);
  }

  function register(account: GoogleAccount) {
    track('Sign Up Create Account', 'Request', { type: 'G Auth', isReferral: 'No' });
    registerOAuth({
      variables: describeAccount(account),
      onCompleted: (data) => handleRegisterOAuthSuccess(data.registerOAuth, account),
      onError({ message }) {
        // There is no answer that tells why.
        track('Sign Up Create Account', 'Result', {
          status: 'failure',
          type: 'G Auth',
          isReferral: 'No',
        });
        showFailure(formatApolloError(message));
      },
    });
  }

  async function handleRegisterOAuthSuccess(answer: Registration, account: GoogleAccount) {
    if (answer.__typename === 'AuthUser') {
      await AuthStorage.setItem('NEW_SIGNUP', 'true').catch(() => {});
      trackAccountResult(track, 'G Auth');
      handleSetLogin(answer, account.email, true);
    } else if (answer.__typename === 'RegisterOAuthEmailExist') {
      signInInstead(account);
    } else {
      trackAccountResult(track, 'G Auth', answer.message ?? '');
      showFailure(formatApolloError(answer.message ?? ''));
    }
  }

  function signInInstead(account: GoogleAccount) {
    trackLogin('Login Button', 'Clicked', { oAuth: true });
    loginOAuth({
      variables: describeAccount(account),
      onCompleted: (data) => handleSignedIn(data.loginOAuth, account.email),
      onError({ message }) {
        logout({ isBestEffort: true });
        trackLogin('Login', 'Result', { status: 'failure', failureMessage: message, oAuth: true });
        showFailure(formatApolloError(message));
      },
    });
  }

  function handleSignedIn(answer: AuthAnswer, email: string) {
    if (answer.__typename === 'AuthUser') handleSetLogin(answer, email, false);
    else if (answer.__typename === 'AuthUnregistered') setUnknownEmail(email);
    else showFailure(formatApolloError(answer.message ?? ''));
  }

  function handleSetLogin(answer: SignedInAnswer, email: string, isFromGoogleSignUp: boolean) {
    if (!isAllowed(answer.user)) return;
    trackLogin('Login', 'Result', { oAuth: true, status: 'success' });
    // Only there a second factor can be given.
    if (answer.user.isTwoFactorEnabled) setStack('login');
    login({ authResponse: answer, email, isFromGoogleSignUp });
  }

  return {
    signUpWithGoogle,
    isBusy:
      isChoosingAccount || registration.loading || signIn.loading || merchantAnalyticsDataLoading,
    unknownEmail,
    forgetUnknownEmail: () => setUnknownEmail(''),
    blockModal,
  };
}
