/*
 * Sends a code to the account's e-mail address as soon as the screen opens, and again on request.
 * `useSentCode` holds what belongs to the code that was sent, and its token goes back to the
 * server with the typed digits. A verified code yields a new token, which the step for the phone
 * number receives as a route parameter.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { TwoFactorCodePage } from '#/features/auth/stepUp/TwoFactorCodePage';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useNextStep } from '#/routes/useNextStep';
import { useSentCode } from '#/shared/codes/useSentCode';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { SEND_TWO_FACTOR_OTP, VERIFY_TWO_FACTOR_EMAIL_OTP } from './documents';

const track = createTracker(AppScreenNames.TWO_FACTOR_SETUP_EMAIL_OTP);

/** Proves the e-mail address of an account without a phone, before it gets one. */
export function TwoFactorSetupEmailOtp() {
  const { t } = useTranslation();
  const goOn = useNextStep();
  const { show } = useSnackbar();
  const code = useSentCode();
  // False until the user taps resend, so the code sent on opening isn't announced. A ref is
  // enough, since nothing drawn depends on it.
  const isAskedFor = useRef(false);

  const sending = useRequest(SEND_TWO_FACTOR_OTP, {
    subject: null,
    pick: (answer) => ('token' in answer ? answer : undefined),
    onSuccess({ token }) {
      code.handleSent(token);
      if (isAskedFor.current) show({ title: t('twoFactorAuth.emailOtpSent') });
    },
    onFailure: (failure) => code.handleNotSent(failure, failure.message),
  });
  // The token in this answer is a different one from the token sent along: it goes on to the next
  // step.
  const verifying = useRequest(VERIFY_TWO_FACTOR_EMAIL_OTP, {
    subject: null,
    pick: (answer) => ('token' in answer ? answer : undefined),
    onSuccess: ({ token }) => goOn(RouteNames.TWO_FACTOR_SETUP_MOBILE, { token: token ?? '' }),
    onFailure: code.refuse,
  });

  const sendCode = () => sending.send({ action: 'USER_AUTHENTICATION', medium: 'EMAIL' });
  // Lets the effect below run once, with an empty dependency list, and still call the current
  // `sendCode`. With `sendCode` as a dependency it would send a code after each render.
  const sendFirstCode = useEffectEvent(sendCode);
  useEffect(() => {
    sendFirstCode();
  }, []);

  function handleResendClick() {
    track('2FA Resend OTP', 'Clicked', { type: 'email' });
    // Set before sending, because `onSuccess` reads it when the answer arrives.
    isAskedFor.current = true;
    sendCode();
  }

  function handleSubmit(otp: string) {
    track('2FA Email OTP', 'Entered');
    // The token is read at the moment of submitting, not when the screen was drawn.
    verifying.send({ otp, token: code.token.current, action: 'USER_AUTHENTICATION' });
  }

  return (
    <TwoFactorCodePage
      title={t('twoFactorAuth.otpHeading')}
      subTitle={code.describe(t('twoFactorAuth.emailOtpSubHeading'), sending.isSending)}
      code={code}
      isBusy={sending.isSending || verifying.isSending}
      buttonText={t('twoFactorAuth.submitOtp')}
      onSubmit={handleSubmit}
      onResend={handleResendClick}
    />
  );
}
