import { useState } from 'react';
import { formatApolloError } from '#/core/formats/text';
import { AccountNotFoundModal } from '#/features/auth/components/AccountNotFoundModal';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { GoogleSignInButton } from '#/features/auth/components/GoogleSignInButton';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { OrDivider } from '#/features/auth/components/OrDivider';
import { useGoogleOAuth } from '#/features/auth/components/useGoogleOAuth';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { useAuth } from '#/features/auth/session/useAuth';
import { useRoleCheck } from '#/features/auth/session/useRoleCheck';
import { useTranslation } from '#/i18n/i18n';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { trackLock, trackLockRequest, trackLockResult } from './lockEvents';

/** Opens the lock for whichever Google account is chosen, which may be somebody else's. */
export function LockGoogleLogin() {
  const { t } = useTranslation();
  const { login, logout, merchantAnalyticsDataLoading } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track: trackLock });
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const [unknownEmail, setUnknownEmail] = useState('');
  const { chooseAccount, isBusy } = useGoogleOAuth({
    onAnswer: handleAnswer,
    onNoAccount({ message }) {
      trackLockResult('GAuth', message);
      showFailure(t('login.errorPlayServices'));
    },
    onFailure({ message }) {
      logout();
      const errorMessage = formatApolloError(message);
      trackLockResult('GAuth', errorMessage);
      // Read at the login, where the sign-out leads.
      show({ variant: 'negative', title: errorMessage, outlivesScreen: true });
    },
  });

  function handleClick() {
    trackLockRequest('GAuth');
    chooseAccount();
  }

  function handleAnswer(answer: AuthAnswer, email: string) {
    if (answer.__typename === 'AuthUser') {
      if (!isAllowed(answer.user)) return;
      trackLockResult('GAuth');
    }
    if (answer.__typename === 'AuthUnregistered') {
      trackLockResult('GAuth', answer.message);
      setUnknownEmail(email);
    }
    login({ authResponse: answer, email });
  }

  return (
    <AuthBase.Footer>
      <OrDivider />
      <GoogleSignInButton onClick={handleClick} disabled={isBusy || merchantAnalyticsDataLoading} />
      <AccountNotFoundModal
        visible={Boolean(unknownEmail)}
        email={unknownEmail}
        advice={t('login.errorAccountNotFoundVisitText')}
        onClose={() => setUnknownEmail('')}
      />
      <LoginBlockModal {...blockModal} />
    </AuthBase.Footer>
  );
}
