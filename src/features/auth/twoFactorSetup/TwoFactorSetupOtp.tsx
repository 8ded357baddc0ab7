import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { TwoFactorOtpBase } from '#/features/auth/stepUp/TwoFactorOtpBase';
import { useRefusalSnackbar } from '#/features/auth/stepUp/useRefusalSnackbar';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { phoneVerifications } from './phoneVerifications';
import { useTwoFactorAuthUpdate } from './useTwoFactorAuthUpdate';

const track = createTracker(AppScreenNames.TWO_FACTOR_SETUP_OTP);

/** Proves the phone that becomes the second factor. */
export function TwoFactorSetupOtp() {
  const { t } = useTranslation();
  const { phone, token: firstToken, verificationType } = useAppRoute<'TwoFactorSetupOtp'>().params;
  const { goBack } = useAppNavigation();
  const client = useApolloClient();
  const { twoFactorAuthUpdate, isUpdating } = useTwoFactorAuthUpdate(
    AppScreenNames.TWO_FACTOR_SETUP_OTP,
  );
  const { show } = useSnackbar();
  const showRefusal = useRefusalSnackbar();
  const token = useRef(firstToken ?? '');
  const isPhoneProved = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const { verify, resend } = phoneVerifications[verificationType];

  async function handleSubmit(otp: string) {
    // A code counts only once. When what follows has failed, that alone is tried again.
    if (isPhoneProved.current) return enableTwoFactorAuth();
    track('2FA Mobile OTP', 'Entered');
    setIsBusy(true);
    try {
      const answer = await verify(client, { phone, token: token.current, otp });
      isPhoneProved.current = Boolean(answer?.success);
      if (isPhoneProved.current) enableTwoFactorAuth();
      else showRefusal(answer?.message);
    } catch (error) {
      showRefusal((error as Error).message);
    }
    setIsBusy(false);
  }

  function enableTwoFactorAuth() {
    track('Enable 2FA', 'Request', { type: 'otp' });
    twoFactorAuthUpdate();
  }

  async function handleResendClick() {
    track('2FA Resend OTP', 'Clicked', { type: 'mobile' });
    setIsBusy(true);
    try {
      const answer = await resend(client, { phone, token: token.current });
      if (answer?.success) {
        token.current = answer.token ?? token.current;
        show({ title: answer.message || t('twoFactorAuth.mobileOtpSent') });
      } else {
        showRefusal(answer?.message);
      }
    } catch (error) {
      showRefusal((error as Error).message);
    }
    setIsBusy(false);
  }

  return (
    <TwoFactorOtpBase
      title={t('twoFactorAuth.verifyOtpHeading')}
      subTitle={constructTranslatedSentence(t('twoFactorAuth.verifyOtpSubHeading'), [phone])}
      loading={isBusy || isUpdating}
      footerCTALabel={t('twoFactorAuth.enableTwoStepVerification')}
      onClickFooterCTA={handleSubmit}
      onClickResend={handleResendClick}
      onClickBack={goBack}
    />
  );
}
