import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { constructTranslatedSentence, formatApolloError } from '#/core/formats/text';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { OtpInput } from '#/features/auth/components/OtpInput';
import { ResendPrompt } from '#/features/auth/components/ResendPrompt';
import { useAuth } from '#/features/auth/session/useAuth';
import { useRoleCheck } from '#/features/auth/session/useRoleCheck';
import { LOGIN_OTP_VERIFY_MUTATION } from '#/features/auth/signInDocuments';
import { isValidOtp } from '#/features/auth/validators';
import { isCodeUsedUp, type OtpVerifyAnswer } from '#/features/auth/verificationErrors';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { testId } from '#/shared/theme/testIds';
import { LockPage } from './LockPage';
import { trackLock, trackLockRequest, trackLockResult, trackMissingCode } from './lockEvents';
import { useLockCode } from './useLockCode';
import { useLockedUser } from './useLockedUser';

export function LockPhone() {
  const { t } = useTranslation();
  const { phone } = useLockedUser();
  const { login, merchantAnalyticsDataLoading } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track: trackLock });
  const showFailure = useFailureSnackbar();
  const [otp, setOtp] = useState('');
  const [errorText, setErrorText] = useState('');
  const { token, resendCode, isSending, isResending } = useLockCode({
    phone,
    onInputError: setErrorText,
  });
  const [verifyOtp, { loading: isVerifying }] = useMutation(LOGIN_OTP_VERIFY_MUTATION);
  const isBusy = isSending || isResending || isVerifying || merchantAnalyticsDataLoading;

  function handleLoginClick() {
    dismissKeyboard();
    setErrorText('');
    if (isSending) return;
    if (!token.current) {
      trackMissingCode('Token Not Available');
      showFailure(t('login.somethingWentWrong'));
      return;
    }
    if (!isValidOtp(otp)) {
      setErrorText(t('lock.incorrectOtp'));
      return;
    }
    trackLockRequest('Mobile Number');
    verifyOtp({
      variables: { phone: { number: phone }, token: token.current, otp },
      onCompleted: (data) => handleAnswer(data.loginOtpVerify),
      onError: ({ message }) => handleRefusal(message),
    });
  }

  function handleAnswer(answer: OtpVerifyAnswer) {
    if (answer.__typename === 'AuthUser') {
      if (!isAllowed(answer.user)) return;
      trackLockResult('Mobile Number');
      login({ authResponse: answer });
      return;
    }
    if (isCodeUsedUp(answer)) token.current = '';
    handleRefusal(answer.message);
  }

  function handleRefusal(message: string | null) {
    const errorMessage = formatApolloError(message ?? '');
    trackLockResult('Mobile Number', errorMessage);
    showFailure(errorMessage);
  }

  return (
    <LockPage
      heading={t('login.heading')}
      identity={constructTranslatedSentence(t('login.enterOtp'), [phone])}
    >
      <AuthBase.Body>
        <View margin={[0, 0, 3]}>
          <OtpInput
            value={otp}
            onChange={setOtp}
            errorText={errorText}
            onFocus={() => setErrorText('')}
            onSubmit={handleLoginClick}
            testID={testId('lock-otp-input')}
          />
          <ResendPrompt onClick={resendCode} />
        </View>
        <Button
          size="large"
          block
          disabled={!isValidOtp(otp) || isBusy}
          onClick={handleLoginClick}
          testID={testId('lock-otp-button')}
        >
          {t('login.loginButton')}
        </Button>
      </AuthBase.Body>
      <LoginBlockModal {...blockModal} />
    </LockPage>
  );
}
