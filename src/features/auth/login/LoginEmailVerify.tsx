import { useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { formatApolloError } from '#/core/formats/text';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { trackLoginResult } from '#/features/auth/loginEvents';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { useAuth } from '#/features/auth/session/useAuth';
import {
  LOGIN_EMAIL_VERIFY_MUTATION,
  RESEND_EMAIL_OTP_MUTATION,
} from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { OtpPage } from './OtpPage';

const track = createTracker(AppScreenNames.LOGIN_EMAIL_VERIFY);

/** The password screen has checked this user's roles already. */
export function LoginEmailVerify() {
  const { t } = useTranslation();
  const { email, countrySelected = India, ...route } = useAppRoute<'LoginEmailVerify'>().params;
  const { goBack } = useAppNavigation();
  const { login, merchantAnalyticsDataLoading } = useAuth();
  const { show, close } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const token = useRef(route.token);
  const [errorText, setErrorText] = useState('');
  const [verifyEmail, { loading: isVerifying }] = useMutation(LOGIN_EMAIL_VERIFY_MUTATION);
  const [resendOtp, { loading: isResending }] = useMutation(RESEND_EMAIL_OTP_MUTATION);

  function handleVerifyClick(otp: string) {
    setErrorText('');
    track('Login Verify OTP', 'Entered');
    track('Login', 'Request', { type: 'Email', isReferral: false });
    verifyEmail({
      variables: { token: token.current, otp },
      onCompleted: (data) => handleAnswer(data.loginEmailVerify),
      onError: ({ message }) => {
        const title = trackFailure(message);
        show({ title, variant: 'negative', onClose: close });
      },
    });
  }

  function handleAnswer(answer: AuthAnswer) {
    if (answer.__typename === 'AuthUser') {
      trackLoginResult(track, { credential: 'Login Verify OTP', type: 'Email' });
      login({ authResponse: answer, email, countrySelected });
    } else {
      showFailure(trackFailure(answer.message));
    }
  }

  function trackFailure(message: string | null) {
    const errorMessage = formatApolloError(message ?? '');
    trackLoginResult(track, { credential: 'Login Verify OTP', type: 'Email', errorMessage });
    return errorMessage;
  }

  function handleResendClick() {
    setErrorText('');
    resendOtp({
      variables: { token: token.current },
      onCompleted: ({ resendEmailOtp: answer }) => {
        if (answer.success) token.current = answer.token ?? '';
        else showFailure(t('login.loginOtpSendFailure'));
      },
      onError: ({ message }) => {
        track('Login', 'Result', { status: 'failure', failureMessage: message });
        showFailure(formatApolloError(message));
      },
    });
  }

  return (
    <OtpPage
      heading={t('login.verifyYourMail')}
      subtitle={
        <>
          <Text>{t('login.verificationSubHeadingEmail')}</Text>
          <ChangeableText text={email} onChange={goBack} />
        </>
      }
      buttonText={t('login.verificationButtonEmail')}
      isBusy={isVerifying || isResending || merchantAnalyticsDataLoading}
      errorText={errorText}
      onErrorChange={setErrorText}
      onSubmit={handleVerifyClick}
      onResend={handleResendClick}
      track={track}
    />
  );
}
