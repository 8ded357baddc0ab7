/*
 * Offers Google as a second way through the lock, below the password. A click is reported, then
 * chooseAccount starts the sign-in, which ends in one of the three callbacks given to
 * useGoogleLogin. An address without an account is kept in google.unknownEmail, which opens the
 * modal until forgetUnknownEmail clears it.
 */
import { AccountNotFoundModal } from '#/features/auth/components/AccountNotFoundModal';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { GoogleSignInButton } from '#/features/auth/components/GoogleSignInButton';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { OrDivider } from '#/features/auth/components/OrDivider';
import { useGoogleLogin } from '#/features/auth/components/useGoogleLogin';
import { useLogout } from '#/features/auth/session/useLogout';
import { useTranslation } from '#/i18n/i18n';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { trackLock, trackLockRequest, trackLockResult } from './lockEvents';

/** Opens the lock for whichever Google account is chosen, which may be somebody else's. */
export function LockGoogleLogin({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  const logout = useLogout();
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const google = useGoogleLogin({
    track: trackLock,
    onAccepted: () => trackLockResult('GAuth'),
    // Reports get the original message, while the user sees a fixed translated text. The user
    // stays on the lock.
    onNoAccount({ message }) {
      trackLockResult('GAuth', message);
      showFailure(t('login.errorPlayServices'));
    },
    onFailure({ answer, message }) {
      // Without an answer the optional chain gives undefined, which differs from
      // 'AuthUnauthenticated', so that failure is reported too.
      if (answer?.__typename !== 'AuthUnauthenticated') trackLockResult('GAuth', message);
      // A failure with an answer ends here, with the session still locked. One without an answer
      // goes on to the sign-out below.
      if (answer) return showFailure(message);
      logout();
      // The sign-out opens the login, where this message still has to show.
      show({ variant: 'negative', title: message, outlivesScreen: true });
    },
  });

  function handleClick() {
    // Comes before the choice of account, so requests count clicks and not chosen accounts.
    trackLockRequest('GAuth');
    google.chooseAccount();
  }

  return (
    <AuthBase.Footer>
      <OrDivider />
      <GoogleSignInButton onClick={handleClick} disabled={disabled || google.isBusy} />
      <AccountNotFoundModal
        visible={Boolean(google.unknownEmail)}
        email={google.unknownEmail}
        advice={t('login.errorAccountNotFoundVisitText')}
        onClose={google.forgetUnknownEmail}
      />
      <LoginBlockModal {...google.blockModal} />
    </AuthBase.Footer>
  );
}
