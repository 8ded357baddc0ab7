import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { OtpInput } from '#/features/auth/components/OtpInput';
import { ResendPrompt } from '#/features/auth/components/ResendPrompt';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { useAuth } from '#/features/auth/session/useAuth';
import { useRoleCheck } from '#/features/auth/session/useRoleCheck';
import {
  LOGIN_TWO_FACTOR_MUTATION,
  RESEND_TWO_FACTOR_LOGIN_OTP_MUTATION,
} from '#/features/auth/signInDocuments';
import { isValidOtp } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { testId } from '#/shared/theme/testIds';
import { useLoginRefusal } from './useLoginRefusal';

const track = createTracker(AppScreenNames.TWO_FACTOR_EMAIL);
const ATTEMPT: LoginAttempt = { credential: 'Login Verify OTP', type: 'Email' };

/** Follows a password: the second factor is a code sent to the user's phone. */
export function LoginTwoFactorEmail() {
  const { t } = useTranslation();
  const phone = useAppRoute<'LoginTwoFactorEmail'>().params?.phone ?? '';
  const { goBack } = useAppNavigation();
  const { login, merchantAnalyticsDataLoading } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track, onDismiss: goBack });
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const handleRefusal = useLoginRefusal(track, ATTEMPT);
  const [otp, setOtp] = useState('');
  const [errorText, setErrorText] = useState('');
  const [loginTwoFactor, { loading: isVerifying }] = useMutation(LOGIN_TWO_FACTOR_MUTATION, {
    onCompleted: (data) => handleAnswer(data.loginTwoFactor),
    onError: ({ message }) => handleRefusal(message),
  });
  const [resendOtp, { loading: isResending }] = useMutation(RESEND_TWO_FACTOR_LOGIN_OTP_MUTATION);
  const isLoggingIn = isVerifying || merchantAnalyticsDataLoading;

  function handleOtpChange(text: string) {
    setOtp(text);
    if (!isValidOtp(text)) return;
    dismissKeyboard();
    loginTwoFactor({ variables: { code: text } });
  }

  function handleConfirmClick() {
    dismissKeyboard();
    if (!isValidOtp(otp)) {
      setErrorText(t('otp.incorrectOtp'));
      return;
    }
    track('Login Verify OTP', 'Entered');
    track('Login', 'Request', { type: 'Email', isReferral: false });
    loginTwoFactor({ variables: { code: otp } });
  }

  function handleAnswer(answer: AuthAnswer) {
    if (answer.__typename !== 'AuthUser') return handleRefusal(answer.message);
    if (!isAllowed(answer.user)) return;
    trackLoginResult(track, ATTEMPT);
    login({ authResponse: answer, source: 'twoFactor' });
  }

  function handleResendClick() {
    if (isLoggingIn || isResending) return;
    resendOtp({
      onCompleted: ({ resendTwoFactorLoginOtp: { success } }) => {
        if (!success) return;
        const title = phone && constructTranslatedSentence(t('otp.otpResendSuccessful'), [phone]);
        show({ title });
      },
      onError: () => showFailure(t('otp.otpResendUnsuccessful')),
    });
  }

  return (
    <AuthBase>
      <AuthBase.Heading>{t('login.twoFactorVerification')}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>
        <Text>{constructTranslatedSentence(t('login.enterOtp'), [phone])}</Text>
      </AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <View margin={[0, 0, 3]}>
          <OtpInput
            value={otp}
            onChange={handleOtpChange}
            errorText={errorText}
            onFocus={() => setErrorText('')}
            onSubmit={handleConfirmClick}
          />
          <ResendPrompt
            onClick={handleResendClick}
            isResending={isResending}
            testID={testId('two-factor-otp-resend')}
          />
        </View>
        <Button
          size="large"
          block
          disabled={!isValidOtp(otp) || isLoggingIn}
          onClick={handleConfirmClick}
          testID={testId('otp-button')}
        >
          {isLoggingIn ? t('login.loadingLoginButton') : t('login.login')}
        </Button>
      </AuthBase.Body>
      <LoginBlockModal {...blockModal} />
    </AuthBase>
  );
}
