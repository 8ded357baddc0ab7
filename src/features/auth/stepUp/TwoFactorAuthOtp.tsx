/*
 * Sends a code to the user's phone on opening and exchanges the typed one for a pass. Two requests
 * share the state in `code`: `sending` records whether a code went out, `checking` records why one
 * was refused. While either is under way the page is busy. What follows a correct code is left to
 * `useStepUp`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { LOGIN_TWO_FACTOR_MUTATION, USER_SEND_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { useSentCode } from '#/shared/codes/useSentCode';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { TwoFactorCodePage } from './TwoFactorCodePage';
import { useFeaturePart } from './useFeaturePart';
import { useStepUp } from './useStepUp';

const track = createTracker(AppScreenNames.TWO_FACTOR_AUTH_OTP);

/** Before a sensitive change, whoever signs in by e-mail proves the phone. */
export function TwoFactorAuthOtp() {
  const { t } = useTranslation();
  const phone = useAuthContext().userData?.phone?.number ?? '';
  const featurePart = useFeaturePart();
  const { show } = useSnackbar();
  const code = useSentCode();
  // False until the first click on Resend, so the automatic sending shows no snackbar. As a ref it
  // can change without a render.
  const isAskedFor = useRef(false);

  const sending = useRequest(USER_SEND_OTP_MUTATION, {
    subject: null,
    // `sentText` is declared further down, which works because this runs only after the render has
    // finished.
    onSuccess() {
      code.handleSent();
      if (isAskedFor.current) show({ title: sentText });
    },
    // If the server answered, its own message is shown; without an answer there is only the
    // general text.
    onFailure: (failure) =>
      code.handleNotSent(
        failure,
        failure.answer ? failure.message : t('otp.otpResendUnsuccessful'),
      ),
  });
  // `onFailure` comes after the spread, so it would win over one from `useStepUp`.
  const checking = useRequest(LOGIN_TWO_FACTOR_MUTATION, {
    subject: null,
    ...useStepUp(track),
    onFailure: code.refuse,
  });
  const sentText = phone
    ? constructTranslatedSentence(t('login.otpSendSuccessful'), [phone])
    : t('twoFactorAuth.mobileOtpSent');

  // An effect event lets the effect below keep an empty dependency list, so that renders don't
  // send further codes.
  const sendFirstCode = useEffectEvent(() => sending.send({}));
  useEffect(() => {
    sendFirstCode();
  }, []);

  function handleResendClick() {
    track('2FA Resend OTP', 'Clicked', { type: 'mobile' });
    // Set before sending, so that the success handler already finds it.
    isAskedFor.current = true;
    sending.send({});
  }

  function handleSubmit(otp: string) {
    track('2FA Mobile OTP', 'Entered');
    track('2FA Login', 'Request');
    checking.send({ code: otp });
  }

  return (
    <TwoFactorCodePage
      title={t('twoFactorAuth.otpHeading')}
      subTitle={code.describe(
        constructTranslatedSentence(t('twoFactorAuth.otpSubHeading'), [phone, featurePart]),
        sending.isSending,
      )}
      code={code}
      isBusy={sending.isSending || checking.isSending}
      buttonText={t('twoFactorAuth.footerCTALabel')}
      onSubmit={handleSubmit}
      onResend={handleResendClick}
    />
  );
}
