import { useApolloClient } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { beginSession } from '#/core/graphql/currentSession';
import AuthStorage from '#/core/store/AuthStorage';
import { emptyJar } from '#/core/store/cookieJar';
import { useForgetStepUp } from '#/features/auth/stepUp/useForgetStepUp';
import { useTranslation } from '#/i18n/i18n';
import { restartApp } from '#/platform/lifecycle/restart';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useAuthContext } from './AuthContext';
import { clearSession } from './clearSession';
import { signOutAtServer } from './signOutAtServer';

type LogoutOptions = {
  /** With this, an unreachable server changes nothing on the device but the session's cookies. */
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
    // The stored session is removed at once, while removing the cookies may take a request.
    AuthStorage.removeAuthCredentials();
    restartApp();
  }

  return async function logout({ isBestEffort = false }: LogoutOptions = {}) {
    // Ends with the next sign-in, because a late answer would remove the new session's cookie.
    const session = beginSession();
    const hasAlerts = authContext.userAuthenticated;
    const outcome = await signOutAtServer(client, { hasAlerts, signal: session });
    if (session.aborted) return;
    if (outcome.end === 'DONE' || outcome.isSignedOut) {
      await clearSession(client, session, showSignedOut);
    } else if (isBestEffort) {
      // If this fails, whatever is sent next tries it again first.
      await emptyJar().catch(() => {});
    } else {
      startAfresh(outcome.message);
    }
  };
}
