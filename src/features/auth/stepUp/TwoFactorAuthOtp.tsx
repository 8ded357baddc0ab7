import { useMutation } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence, formatApolloError } from '#/core/formats/text';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { LOGIN_TWO_FACTOR_MUTATION, USER_SEND_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { TwoFactorOtpBase } from './TwoFactorOtpBase';
import { useFeaturePart } from './useFeaturePart';
import { useStepUpAnswer } from './useStepUpAnswer';

const track = createTracker(AppScreenNames.TWO_FACTOR_AUTH_OTP);

/** Before a sensitive change, whoever signs in by e-mail proves the phone. */
export function TwoFactorAuthOtp() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const phone = useAuthContext().userData?.phone?.number ?? '';
  const featurePart = useFeaturePart();
  const { handleAnswer, handleRefusal } = useStepUpAnswer(track);
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const [sendOtp, { loading: isSending }] = useMutation(USER_SEND_OTP_MUTATION);
  const [checkOtp, { loading: isChecking }] = useMutation(LOGIN_TWO_FACTOR_MUTATION);

  function sendCode(onSent: () => void) {
    sendOtp({
      onCompleted: ({ userOtp: { success, message } }) => {
        if (success) onSent();
        else showFailure(formatApolloError(message ?? ''));
      },
      onError: () => showFailure(t('otp.otpResendUnsuccessful')),
    });
  }

  const sendFirstCode = useEffectEvent(() => sendCode(() => {}));
  useEffect(() => {
    sendFirstCode();
  }, []);

  function handleResendClick() {
    track('2FA Resend OTP', 'Clicked', { type: 'mobile' });
    const title = phone
      ? constructTranslatedSentence(t('login.otpSendSuccessful'), [phone])
      : t('twoFactorAuth.mobileOtpSent');
    sendCode(() => show({ title }));
  }

  function handleSubmit(otp: string) {
    track('2FA Mobile OTP', 'Entered');
    track('2FA Login', 'Request');
    checkOtp({
      variables: { code: otp },
      onCompleted: (data) => handleAnswer(data.loginTwoFactor),
      onError: ({ message }) => handleRefusal(message),
    });
  }

  return (
    <TwoFactorOtpBase
      title={t('twoFactorAuth.otpHeading')}
      subTitle={constructTranslatedSentence(t('twoFactorAuth.otpSubHeading'), [phone, featurePart])}
      loading={isSending || isChecking}
      footerCTALabel={t('twoFactorAuth.footerCTALabel')}
      onClickFooterCTA={handleSubmit}
      onClickResend={handleResendClick}
      onClickBack={goBack}
    />
  );
}
