import { useMutation } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { TwoFactorOtpBase } from '#/features/auth/stepUp/TwoFactorOtpBase';
import { useRefusalSnackbar } from '#/features/auth/stepUp/useRefusalSnackbar';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useNextStep } from '#/routes/useNextStep';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { SEND_TWO_FACTOR_OTP, VERIFY_TWO_FACTOR_EMAIL_OTP } from './documents';

const track = createTracker(AppScreenNames.TWO_FACTOR_SETUP_EMAIL_OTP);

/** Proves the e-mail address of an account without a phone, before it gets one. */
export function TwoFactorSetupEmailOtp() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const goOn = useNextStep();
  const { show } = useSnackbar();
  const showRefusal = useRefusalSnackbar();
  const token = useRef('');
  const [sendOtp, { loading: isSending }] = useMutation(SEND_TWO_FACTOR_OTP);
  const [verifyOtp, { loading: isVerifying }] = useMutation(VERIFY_TWO_FACTOR_EMAIL_OTP);

  function sendCode(onSent: () => void) {
    sendOtp({
      variables: { action: 'USER_AUTHENTICATION', medium: 'EMAIL' },
      onCompleted: ({ twoFactorOtp: answer }) => {
        if (!('token' in answer)) return showRefusal(answer.message);
        token.current = answer.token ?? '';
        onSent();
      },
      onError: ({ message }) => showRefusal(message),
    });
  }

  const sendFirstCode = useEffectEvent(() => sendCode(() => {}));
  useEffect(() => {
    sendFirstCode();
  }, []);

  function handleResendClick() {
    track('2FA Resend OTP', 'Clicked', { type: 'email' });
    sendCode(() => show({ title: t('twoFactorAuth.emailOtpSent') }));
  }

  function handleSubmit(otp: string) {
    track('2FA Email OTP', 'Entered');
    verifyOtp({
      variables: { otp, token: token.current, action: 'USER_AUTHENTICATION' },
      onCompleted: ({ twoFactorEmailOtpVerify: answer }) => {
        if (!('token' in answer)) return showRefusal(answer.message);
        goOn(RouteNames.TWO_FACTOR_SETUP_MOBILE, { token: answer.token ?? '' });
      },
      onError: ({ message }) => showRefusal(message),
    });
  }

  return (
    <TwoFactorOtpBase
      title={t('twoFactorAuth.otpHeading')}
      subTitle={t('twoFactorAuth.emailOtpSubHeading')}
      loading={isSending || isVerifying}
      footerCTALabel={t('twoFactorAuth.submitOtp')}
      onClickFooterCTA={handleSubmit}
      onClickResend={handleResendClick}
      onClickBack={goBack}
    />
  );
}
