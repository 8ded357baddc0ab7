import { useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { constructTranslatedSentence, formatApolloError } from '#/core/formats/text';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { useAuth } from '#/features/auth/session/useAuth';
import { useRoleCheck } from '#/features/auth/session/useRoleCheck';
import {
  RESEND_ACCOUNT_VERIFICATION_MUTATION,
  VERIFY_ACCOUNT_VERIFICATION_MUTATION,
} from '#/features/auth/signInDocuments';
import { TOO_MANY_CODES } from '#/features/auth/verificationErrors';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { OtpPage } from './OtpPage';
import { useEmailVerification } from './useEmailVerification';
import { useLoginRefusal } from './useLoginRefusal';

const track = createTracker(AppScreenNames.LOGIN_PHONE_VERIFY);
const ATTEMPT: LoginAttempt = { credential: 'Login Verify OTP', type: 'Mobile Number' };

export function LoginPhoneVerify() {
  const { t } = useTranslation();
  const {
    phone,
    password,
    countrySelected = India,
    ...route
  } = useAppRoute<'LoginPhoneVerify'>().params;
  const { goBack } = useAppNavigation();
  const { login, merchantAnalyticsDataLoading } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track });
  const { verifyEmail, isSendingEmailOtp } = useEmailVerification(countrySelected);
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const handleRefusal = useLoginRefusal(track, ATTEMPT);
  const token = useRef(route.token);
  const [errorText, setErrorText] = useState('');
  const [verifyAccount, { loading: isVerifying }] = useMutation(
    VERIFY_ACCOUNT_VERIFICATION_MUTATION,
  );
  const [resendOtp, { loading: isResending }] = useMutation(RESEND_ACCOUNT_VERIFICATION_MUTATION);

  function handleVerifyClick(otp: string) {
    track('Login Verify OTP', 'Entered');
    track('Login', 'Request', { type: 'Mobile Number', isReferral: false });
    verifyAccount({
      variables: { phone: { number: phone }, token: token.current, otp },
      onCompleted: (data) => handleAnswer(data.accountVerify),
      onError: ({ message }) => handleRefusal(message),
    });
  }

  function handleAnswer(answer: AuthAnswer) {
    if (answer.__typename !== 'AuthUser') return handleRefusal(answer.message);
    if (!isAllowed(answer.user)) return;
    if (!answer.user.isAccountVerified) return verifyEmail(answer.user.email ?? '');
    trackLoginResult(track, ATTEMPT);
    login({ authResponse: answer, phone, countrySelected });
  }

  function handleResendClick() {
    resendOtp({
      variables: { phone: { number: phone }, password, token: token.current },
      onCompleted: (data) => handleResent(data.accountVerificationOtpResend),
      onError: ({ message }) => {
        track('Login', 'Result', { status: 'failure', failureMessage: message });
        showFailure(formatApolloError(message));
      },
    });
  }

  type Resent = ResultOf<
    typeof RESEND_ACCOUNT_VERIFICATION_MUTATION
  >['accountVerificationOtpResend'];

  function handleResent(answer: Resent) {
    if (answer.success) {
      token.current = answer.token || token.current;
      const title = constructTranslatedSentence(t('login.otpResendSuccessful'), [phone]);
      show({ title });
    } else if (answer.errorCode === TOO_MANY_CODES) {
      showFailure(t('login.accountVerificationMaxAttempts'));
    } else if (answer.errorCode) {
      showFailure(t('login.loginErrorMessage'));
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
      buttonText={t('login.verificationButtonPhone')}
      isBusy={isVerifying || isResending || merchantAnalyticsDataLoading || isSendingEmailOtp}
      errorText={errorText}
      onErrorChange={setErrorText}
      onSubmit={handleVerifyClick}
      onResend={handleResendClick}
      track={track}
    >
      <LoginBlockModal {...blockModal} />
    </OtpPage>
  );
}
