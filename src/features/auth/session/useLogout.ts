import { useApolloClient } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { beginSession } from '#/core/graphql/currentSession';
import AuthStorage from '#/core/store/AuthStorage';
import { useForgetStepUp } from '#/features/auth/stepUp/useForgetStepUp';
import { useTranslation } from '#/i18n/i18n';
import { restartApp } from '#/platform/lifecycle/restart';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useAuthContext } from './AuthContext';
import { clearSession } from './clearSession';
import { signOutAtServer } from './signOutAtServer';

type LogoutOptions = {
  /** A server that can't be reached then leaves everything on the device as it is. */
  isBestEffort?: boolean;
};

const track = createTracker(AppScreenNames.LOGOUT);

export function useLogout() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const authContext = useAuthContext();
  const forgetStepUp = useForgetStepUp();
  const showFailure = useFailureSnackbar();

  function showSignedOut() {
    authContext.setUserAuthenticated(false);
    authContext.setUserAuthenticating(false);
    forgetStepUp();
  }

  function startAfresh(failureReasons: string) {
    track('Logout', 'Result', { status: 'failure', failureReasons });
    showFailure(t('snackbars.logoutFailureText'));
    // What is stored goes at once; the cookies may take as long as the server does.
    AuthStorage.removeAuthCredentials();
    restartApp();
  }

  return async function logout({ isBestEffort = false }: LogoutOptions = {}) {
    // A late answer would take away the cookie of whoever has signed in since.
    const session = beginSession();
    const hasAlerts = authContext.userAuthenticated;
    const outcome = await signOutAtServer(client, { hasAlerts, signal: session });
    if (session.aborted) return;
    // What the server refuses it can be asked again, while its user is out all the same.
    if (!outcome || outcome.end === 'DONE' || outcome.answer) {
      await clearSession(client, session, showSignedOut);
    } else if (!isBestEffort) {
      startAfresh(outcome.message);
    }
  };
}
