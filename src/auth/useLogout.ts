/*
 * Signs the user out on the server first, and touches the device only once the outcome is known.
 * Success hands the Apollo client and the state reset to clearSession. Failure either removes the
 * credentials and restarts the app or, for a best-effort logout, does nothing.
 */
import { useApolloClient, useMutation } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';
import { useAuthContext } from '#/bootstrap/AuthContext';
import { formatApolloError } from '#/core/formats/text';
import AuthStorage from '#/core/store/AuthStorage';
import { AppScreenNames } from '#/navigation/names/screenNames';
import { restartApp } from '#/platform/restart';
import { clearSession } from './clearSession';
import { USER_LOGOUT_MUTATION } from './documents';
import { createTracker } from './loginEvents';
import { useForgetStepUp } from './stepUp/useForgetStepUp';
import { useFailureSnackbar } from './useFailureSnackbar';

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
  const [sendLogout] = useMutation(USER_LOGOUT_MUTATION);

  // Passed to clearSession as a callback rather than called here, so that function decides when
  // the screens learn of the logout.
  function showSignedOut() {
    authContext.setUserAuthenticated(false);
    authContext.setUserAuthenticating(false);
    forgetStepUp();
  }

  // Takes only the message from the mutation's error, for the failure event.
  async function startAfresh({ message }: { message: string }) {
    track('Logout', 'Result', { status: 'failure', failureReasons: formatApolloError(message) });
    showFailure(t('snackbars.logoutFailureText'));
    // Awaited so that the restarted app doesn't find the old credentials.
    await AuthStorage.removeAuthCredentials();
    restartApp();
  }

  return function logout({ isBestEffort = false }: LogoutOptions = {}) {
    sendLogout({
      onCompleted: () => clearSession(client, showSignedOut),
      onError: isBestEffort ? () => {} : startAfresh,
    });
  };
}
