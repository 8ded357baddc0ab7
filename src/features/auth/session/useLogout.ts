import { useApolloClient } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { formatApolloError } from '#/core/formats/text';
import { getSessionSignal } from '#/core/graphql/currentSession';
import AuthStorage from '#/core/store/AuthStorage';
import { withTimeLimit } from '#/core/timeLimit';
import { USER_LOGOUT_MUTATION } from '#/features/auth/landingDocuments';
import { useForgetStepUp } from '#/features/auth/stepUp/useForgetStepUp';
import { useTranslation } from '#/i18n/i18n';
import { restartApp } from '#/platform/lifecycle/restart';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useAuthContext } from './AuthContext';
import { clearSession } from './clearSession';

type LogoutOptions = {
  /** A server that can't be reached then leaves everything on the device as it is. */
  isBestEffort?: boolean;
};

/** After this the server counts as out of reach. */
const LONGEST_WAIT_MS = 15_000;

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

  function startAfresh(error: unknown) {
    const failureReasons = formatApolloError(error instanceof Error ? error.message : '');
    track('Logout', 'Result', { status: 'failure', failureReasons });
    showFailure(t('snackbars.logoutFailureText'));
    // What is stored goes at once; the cookies may take as long as the server does.
    AuthStorage.removeAuthCredentials();
    restartApp();
  }

  return async function logout({ isBestEffort = false }: LogoutOptions = {}) {
    const session = getSessionSignal();
    // A late answer would take away the cookie of whoever has signed in since.
    const context = { fetchOptions: { signal: session } };
    const answer = client.mutate({ mutation: USER_LOGOUT_MUTATION, context });
    try {
      await withTimeLimit(answer, LONGEST_WAIT_MS);
    } catch (error) {
      if (!isBestEffort && !session.aborted) startAfresh(error);
      return;
    }
    await clearSession(client, session, showSignedOut);
  };
}
