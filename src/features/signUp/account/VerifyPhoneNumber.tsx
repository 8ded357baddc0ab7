import { useRef, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { captureError } from '#/core/errors/ErrorReporter';
import { makePhoneNumber } from '#/core/formats/phoneNumbers';
import { constructTranslatedSentence } from '#/core/formats/text';
import { useDeviceAnalytics } from '#/features/auth/session/useDeviceAnalytics';
import {
  SEND_OTP_MOBILE_REGISTER_MUTATION,
  VERIFY_MOBILE_OTP_REGISTER_MUTATION,
} from '#/features/signUp/documents';
import { isValidOtp } from '#/features/signUp/isValidOtp';
import { NOTIFICATION_WHATSAPP_OPT_IN_MUTATION } from '#/graphql/activationFormDocuments';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { useNavigationContext } from '#/routes/NavigationContext';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { WhatsAppCheckbox } from '#/shared/components/inputs/WhatsAppCheckbox';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import type { Failure, SuccessOf } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { CodePage } from './CodePage';
import { getFailureText } from './getFailureText';
import { InvisibleCaptcha } from './InvisibleCaptcha';
import { pickSentCode } from './pickSentCode';
import { createFieldEvents, trackAccountResult } from './signUpEvents';
import { useNewAccount } from './useNewAccount';

const screen = AppScreenNames.VERIFY_PHONE_NUMBER;
const track = createTracker(screen);
const { trackFocus, trackBlur } = createFieldEvents(track, 'OTP');

type Verification = ResultOf<typeof VERIFY_MOBILE_OTP_REGISTER_MUTATION>;

function trackFailure(errorMessage: string) {
  track('Sign Up Verify OTP', 'Result', { status: 'failure', errorMessage });
  trackAccountResult(track, 'Mobile Number', errorMessage);
}

/** Creates the account of whoever proves the mobile number, and goes on with their business. */
export function VerifyPhoneNumber() {
  const { t } = useTranslation();
  const { phoneNumber, ...route } = useAppRoute<'VerifyPhoneNumber'>().params;
  const { goBack, navigate } = useAppNavigation();
  const { setStack } = useNavigationContext();
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const { sendDeviceId } = useDeviceAnalytics({ screen });
  const { storeAccount, enterApp, isOpeningApp } = useNewAccount(screen);
  /** Ties the code to the number. Empty once the code has been tried too often. */
  const token = useRef(route.token);
  const [errorText, setErrorText] = useState('');
  const [wantsWhatsApp, setWantsWhatsApp] = useState(true);
  const [checkedOtp, setCheckedOtp] = useState<string>();
  const whatsAppOptIn = useRequest(NOTIFICATION_WHATSAPP_OPT_IN_MUTATION, {});

  const verification = useRequest(VERIFY_MOBILE_OTP_REGISTER_MUTATION, {
    onSuccess: handleVerified,
    onFailure: handleVerificationFailure,
  });
  const resend = useRequest(SEND_OTP_MOBILE_REGISTER_MUTATION, {
    pick: pickSentCode,
    onSuccess(answer) {
      token.current = answer.token ?? '';
      const sent = constructTranslatedSentence(t('login.otpResendSuccessful'), [phoneNumber]);
      show({ title: answer.message || sent });
    },
    onFailure: showRefusal,
  });
  const isVerifying = verification.isSending || isOpeningApp;

  function handleVerifyClick(otp: string) {
    setErrorText('');
    setCheckedOtp(otp);
  }

  function handleVerifyCaptcha(captcha: string) {
    setCheckedOtp(undefined);
    track('Sign Up Create Account', 'Request', { type: 'Mobile Number' });
    verification.send({
      contact: { number: phoneNumber },
      otp: checkedOtp ?? '',
      token: token.current,
      captcha,
      captchaMode: 'INVISIBLE',
      signupCampaign: 'EASY_ONBOARDING',
    });
  }

  function handleCaptchaError() {
    setCheckedOtp(undefined);
    showFailure(t('signup.captchaError'));
    trackAccountResult(track, 'Mobile Number', t('signup.captchaError'));
  }

  async function handleVerified({ user, message }: SuccessOf<Verification>) {
    track('Dev-Signup Verify Otp', 'Success');
    const merchantId = user?.roles[0]?.merchant.id;
    try {
      if (!user || !merchantId) throw new Error('The new user has no merchant.');
      const number = user.phone?.number;
      const phone = number ? makePhoneNumber({ number }) : phoneNumber;
      AnalyticsTracker.identify({ id: user.id, properties: { merchantId, phone } });
      sendDeviceId();
      await storeAccount({ user, merchantId, source: 'PHONE', contact: number });
    } catch (error) {
      trackFailure(message ?? '');
      showFailure(t('signup.registerSuccessClientErrorMessage'));
      captureError(error, { tags: { from: 'VerifyPhoneNumber' } });
      setStack('login');
      return;
    }
    track('Sign Up Verify OTP', 'Result', { status: 'success' });
    trackAccountResult(track, 'Mobile Number');
    if (wantsWhatsApp) whatsAppOptIn.send({ source: 'pg.onboarding.presignup' });
    await enterApp({ user, merchantId });
    navigate(RouteNames.ONBOARDING_WEBVIEW);
  }

  function handleVerificationFailure(failure: Failure<Verification>) {
    const { answer, message } = failure;
    const errorCode = answer && 'errorCode' in answer && answer.errorCode;
    if (errorCode === 'BAD_REQUEST_OTP_MAXIMUM_ATTEMPTS_REACHED') token.current = '';
    trackFailure(message);
    showRefusal(failure);
  }

  function showRefusal(failure: { message: string; answer?: object }) {
    if (failure.answer) setErrorText(getFailureText(failure, t('signup.tryAgain')));
    else showFailure(failure.message);
  }

  function handleResendClick() {
    setErrorText('');
    resend.send({ contact: { number: phoneNumber }, token: token.current || undefined });
  }

  return (
    <>
      <CodePage
        heading={t('verifyNumber.heading')}
        sentTo={phoneNumber}
        onChangeContact={goBack}
        question={t('verifyNumber.didNotReceiveOtp')}
        isValidCode={isValidOtp}
        errorText={errorText}
        onFocus={() => {
          setErrorText('');
          trackFocus();
        }}
        onBlur={trackBlur}
        isBusy={checkedOtp !== undefined || resend.isSending || isVerifying}
        isVerifying={isVerifying}
        onSubmit={handleVerifyClick}
        isResending={resend.isSending}
        onResend={handleResendClick}
        testID={testId('verify-phone-number-otp-input')}
      >
        <WhatsAppCheckbox checked={wantsWhatsApp} onChange={setWantsWhatsApp} />
      </CodePage>
      {checkedOtp !== undefined && (
        <InvisibleCaptcha
          onToken={handleVerifyCaptcha}
          onError={handleCaptchaError}
          onClose={() => setCheckedOtp(undefined)}
        />
      )}
    </>
  );
}
