import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { formatApolloError } from '#/core/formats/text';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { ForgotPasswordLink } from '#/features/auth/components/ForgotPasswordLink';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { PasswordInput } from '#/features/auth/components/PasswordInput';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { useAuth } from '#/features/auth/session/useAuth';
import { useRoleCheck } from '#/features/auth/session/useRoleCheck';
import { LOGIN_EMAIL_MUTATION } from '#/features/auth/signInDocuments';
import { isValidPassword } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { testId } from '#/shared/theme/testIds';
import { LockGoogleLogin } from './LockGoogleLogin';
import { LockPage } from './LockPage';
import { trackLock, trackLockRequest, trackLockResult } from './lockEvents';
import { useLockedUser } from './useLockedUser';

export function LockEmail() {
  const { t } = useTranslation();
  const { email } = useLockedUser();
  const { login, merchantAnalyticsDataLoading } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track: trackLock });
  const showFailure = useFailureSnackbar();
  const [password, setPassword] = useState('');
  const [errorText, setErrorText] = useState('');
  const [loginEmail, { loading }] = useMutation(LOGIN_EMAIL_MUTATION);
  const isLoggingIn = loading || merchantAnalyticsDataLoading;

  function handleContinueClick() {
    trackLockRequest('Email');
    if (!isValidPassword(password)) {
      setErrorText(t('lock.invalidPassword'));
      return;
    }
    dismissKeyboard();
    setErrorText('');
    loginEmail({
      variables: { email, password },
      onCompleted: (data) => handleAnswer(data.loginEmail),
      onError: ({ message }) => {
        const errorMessage = formatApolloError(message);
        trackLockResult('Email', errorMessage);
        showFailure(errorMessage);
      },
    });
  }

  function handleAnswer(answer: AuthAnswer) {
    const isUser = answer.__typename === 'AuthUser';
    if (isUser && !isAllowed(answer.user)) return;
    login({ authResponse: answer, email });
    if (isUser) trackLockResult('Email');
  }

  return (
    <LockPage
      heading={t('login.passwordHeading')}
      subtitle={t('login.passwordSubHeading')}
      identity={email}
    >
      <AuthBase.Body>
        <View margin={[0, 0, 3]}>
          <PasswordInput
            value={password}
            onChange={setPassword}
            errorText={errorText}
            onFocus={() => setErrorText('')}
            onSubmit={handleContinueClick}
          />
          <ForgotPasswordLink track={trackLock} email={email} testID={testId('forgotPassword')} />
        </View>
        <Button
          size="large"
          block
          disabled={!password || isLoggingIn}
          onClick={handleContinueClick}
        >
          {isLoggingIn ? t('lock.loadingLoginButton') : t('lock.continue')}
        </Button>
      </AuthBase.Body>
      <LockGoogleLogin />
      <LoginBlockModal {...blockModal} />
    </LockPage>
  );
}
