import { useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { addAnalyticsTraces } from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { constructTranslatedSentence } from '#/core/formats/text';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import { useAuth } from '#/features/auth/session/useAuth';
import { useRoleCheck } from '#/features/auth/session/useRoleCheck';
import {
  LOGIN_OTP_RESEND_MUTATION,
  LOGIN_OTP_VERIFY_MUTATION,
} from '#/features/auth/signInDocuments';
import { isCodeUsedUp, type OtpVerifyAnswer } from '#/features/auth/verificationErrors';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { OtpPage } from './OtpPage';
import { useEmailVerification } from './useEmailVerification';
import { useLoginRefusal } from './useLoginRefusal';

const track = createTracker(AppScreenNames.LOGIN_PHONE);
const ATTEMPT: LoginAttempt = { credential: 'Login Verify OTP', type: 'Mobile Number' };

export function LoginPhone() {
  const { t } = useTranslation();
  const { phone, token: firstToken, countrySelected = India } = useAppRoute<'LoginPhone'>().params;
  const { goBack } = useAppNavigation();
  const { login, merchantAnalyticsDataLoading } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track });
  const { verifyEmail, isSendingEmailOtp } = useEmailVerification(countrySelected);
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const handleRefusal = useLoginRefusal(track, ATTEMPT);
  const token = useRef(firstToken);
  const [errorText, setErrorText] = useState('');
  const [verifyOtp, { loading: isVerifying }] = useMutation(LOGIN_OTP_VERIFY_MUTATION);
  const [resendOtp, { loading: isResending }] = useMutation(LOGIN_OTP_RESEND_MUTATION);
  const isLoggingIn = isVerifying || merchantAnalyticsDataLoading;

  function handleLoginClick(otp: string) {
    track('Login Verify OTP', 'Entered');
    track('Login', 'Request', { type: 'Mobile Number', isReferral: false });
    verifyOtp({
      variables: { phone: { number: phone }, token: token.current, otp },
      onCompleted: (data) => handleAnswer(data.loginOtpVerify),
      onError: ({ message }) => handleRefusal(message),
    });
  }

  function handleAnswer(answer: OtpVerifyAnswer) {
    if (answer.__typename === 'AuthUser') {
      if (!isAllowed(answer.user)) return;
      if (!answer.user.isAccountVerified) return verifyEmail(answer.user.email ?? '');
      trackLoginResult(track, ATTEMPT);
      addAnalyticsTraces('Login', 'Login Phone Successful', 'info');
      login({ authResponse: answer, phone, countrySelected });
      return;
    }
    if (isCodeUsedUp(answer)) token.current = '';
    handleRefusal(answer.message);
  }

  function handleResendClick() {
    resendOtp({
      variables: { phone: { number: phone }, token: token.current || undefined },
      onCompleted: (data) => handleResent(data.loginOtpResend),
      onError: () => showFailure(t('login.somethingWentWrong')),
    });
  }

  function handleResent(answer: ResultOf<typeof LOGIN_OTP_RESEND_MUTATION>['loginOtpResend']) {
    if (answer.success) {
      const title = constructTranslatedSentence(t('login.otpResendSuccessful'), [phone]);
      show({ title });
      if ('token' in answer) token.current = answer.token ?? '';
    } else if (
      'errorCode' in answer &&
      answer.errorCode === 'BAD_REQUEST_MULTIPLE_ACCOUNTS_ASSOCIATED'
    ) {
      setErrorText(t('login.errorMultipleAccountsAssociated'));
    }
  }

  return (
    <OtpPage
      heading={t('login.heading')}
      subtitle={
        <ChangeableText
          text={constructTranslatedSentence(t('login.enterOtp'), [phone])}
          onChange={goBack}
        />
      }
      buttonText={isLoggingIn ? t('login.loadingLoginButton') : t('login.login')}
      isBusy={isLoggingIn || isResending || isSendingEmailOtp}
      errorText={errorText}
      onErrorChange={setErrorText}
      onSubmit={handleLoginClick}
      onResend={handleResendClick}
      track={track}
    >
      <LoginBlockModal {...blockModal} />
    </OtpPage>
  );
}
