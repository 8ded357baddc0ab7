/*
 * Checks the code sent to a phone and, once it is accepted, asks for two-factor authentication to
 * be switched on. The route's verificationType picks the verify and resend requests from
 * phoneVerifications, so this page is the same for each kind of phone. Both requests share the
 * state kept by useSentCode: a refused code and the outcome of a resend are reported back to it.
 * The page counts as busy while a check, a resend or the final update is under way.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { TwoFactorCodePage } from '#/features/auth/stepUp/TwoFactorCodePage';
import { useTranslation } from '#/i18n/i18n';
import { useAppRoute } from '#/routes/useAppNavigation';
import { useSentCode } from '#/shared/codes/useSentCode';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useWork } from '#/shared/requests/useWork';
import { phoneVerifications } from './phoneVerifications';
import { useTwoFactorAuthUpdate } from './useTwoFactorAuthUpdate';

const screen = AppScreenNames.TWO_FACTOR_SETUP_OTP;
const track = createTracker(screen);

/** Proves the phone that becomes the second factor. */
export function TwoFactorSetupOtp() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { phone, token = '', verificationType } = useAppRoute<'TwoFactorSetupOtp'>().params;
  const { twoFactorAuthUpdate, isUpdating } = useTwoFactorAuthUpdate(screen);
  const { show } = useSnackbar();
  const code = useSentCode(token);
  const [isPhoneProved, setIsPhoneProved] = useState(false);
  const { verify, resend } = phoneVerifications[verificationType];
  // Reads the token from the ref when a request starts, not at render, so a check made after a
  // resend uses whatever token the ref holds by then.
  const getSentCode = () => ({ phone, token: code.token.current });

  const verifying = useWork((otp: string) => verify(client, { ...getSentCode(), otp }), {
    subject: null,
    onSuccess() {
      // Remembered before the update is requested: if that update fails, the next submit finds the
      // flag set and skips the check.
      setIsPhoneProved(true);
      enableTwoFactorAuth();
    },
    onFailure: code.refuse,
  });
  const resending = useWork(() => resend(client, getSentCode()), {
    subject: null,
    // The token can be undefined here: the resend for NEW_MOBILE selects none in its answer. An
    // empty message, like an absent one, gives way to the translated text.
    onSuccess(answer) {
      code.handleSent(answer.token);
      show({ title: answer.message || t('twoFactorAuth.mobileOtpSent') });
    },
    onFailure: (failure) => code.handleNotSent(failure, failure.message),
  });

  function handleSubmit(otp: string) {
    // A code can't be used twice, so if only the last step has failed, only that one is repeated.
    if (isPhoneProved) return enableTwoFactorAuth();
    track('2FA Mobile OTP', 'Entered');
    verifying.start(otp);
  }

  function enableTwoFactorAuth() {
    track('Enable 2FA', 'Request', { type: 'otp' });
    twoFactorAuthUpdate();
  }

  function handleResendClick() {
    track('2FA Resend OTP', 'Clicked', { type: 'mobile' });
    resending.start();
  }

  return (
    <TwoFactorCodePage
      title={t('twoFactorAuth.verifyOtpHeading')}
      subTitle={constructTranslatedSentence(t('twoFactorAuth.verifyOtpSubHeading'), [phone])}
      code={code}
      isBusy={verifying.isUnderWay || resending.isUnderWay || isUpdating}
      buttonText={t('twoFactorAuth.enableTwoStepVerification')}
      onSubmit={handleSubmit}
      onResend={handleResendClick}
    />
  );
}
