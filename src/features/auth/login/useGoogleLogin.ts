/*
 * Connects the Google account chooser to a login screen: a press starts the chooser, and what
 * comes of it returns through three callbacks. An answer goes straight to the caller's onAnswer,
 * which also has to track its result. A missing account and a failed request are tracked and told
 * to the user here, so the caller is left with its own state.
 */
import type { Tracker } from '#/core/analytics/createTracker';
import { formatApolloError } from '#/core/formats/text';
import { useGoogleOAuth } from '#/features/auth/components/useGoogleOAuth';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { useTranslation } from '#/i18n/i18n';
import { GoogleSignInError } from '#/platform/otherApps/googleAccount';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

type GoogleLoginOptions = {
  track: Tracker;
  onAnswer: (answer: AuthAnswer, email: string) => void;
  /** The server could not be asked; the failure has been told. */
  onFailure: () => void;
};

/** Signs in with the Google account that the user chooses. */
export function useGoogleLogin({ track, onAnswer, onFailure }: GoogleLoginOptions) {
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  const { chooseAccount, isBusy } = useGoogleOAuth({
    onAnswer,
    onNoAccount(error) {
      track('Login', 'Initiated', { type: 'GAuth', errorMessage: error.message });
      // A dismissed chooser is tracked with its message like the other errors, but shows no
      // snackbar, since the user closed it on purpose.
      const isUsersWish = error instanceof GoogleSignInError && error.reason === 'dismissed';
      if (!isUsersWish) showFailure(t('login.errorPlayServices'));
    },
    onFailure({ message }) {
      onFailure();
      const outcome = { status: 'failure', errorMessage: message };
      track('Login', 'Result', { ...outcome, type: 'GAuth', isReferral: false });
      showFailure(formatApolloError(message));
    },
  });

  function loginWithGoogle() {
    track('Login', 'Initiated', { type: 'GAuth' });
    track('Login', 'Request', { type: 'GAuth', isReferral: false });
    chooseAccount();
  }

  return { loginWithGoogle, isLoggingInWithGoogle: isBusy };
}
