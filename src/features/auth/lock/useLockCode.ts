/*
 * Requests sign-in codes for the lock and keeps their state in useSentCode. The first code is sent
 * on mount through one mutation and later ones through another, but both end in handleSent or
 * handleNotSent. The caller reads the token from code.token and gets one isSending flag for the
 * two requests.
 */
import { useEffect, useEffectEvent } from 'react';
import { constructTranslatedSentence } from '#/core/formats/text';
import { LOGIN_OTP_MUTATION } from '#/features/auth/landingDocuments';
import { LOGIN_OTP_RESEND_MUTATION } from '#/features/auth/signInDocuments';
import { describeSendingFailure, readErrorCode } from '#/features/auth/verificationErrors';
import { useTranslation } from '#/i18n/i18n';
import { type CodeFailure, useSentCode } from '#/shared/codes/useSentCode';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { trackMissingCode } from './lockEvents';

/** Has a code sent to the locked user, at once and whenever they ask again. */
export function useLockCode(phone: string) {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const code = useSentCode();

  const sending = useRequest(LOGIN_OTP_MUTATION, {
    subject: null,
    // An answer without a token yields undefined, so onSuccess can rely on the field being there,
    // though its value may still be null.
    pick: (answer) => ('token' in answer ? answer : undefined),
    onSuccess: ({ token }) => handleSent(token, t('login.otpSendSuccessful')),
    onFailure(failure) {
      // A failure without an answer is shown to the user but not reported as a missing code.
      if (failure.answer) trackMissingCode(failure.message);
      handleNotSent(failure);
    },
  });
  const resending = useRequest(LOGIN_OTP_RESEND_MUTATION, {
    subject: null,
    pick: (answer) => ('token' in answer ? answer : undefined),
    onSuccess: ({ token }) => handleSent(token, t('login.otpResendSuccessful')),
    onFailure(failure) {
      // The last code still signs in, so reports count only the limit that lets no other through.
      if (readErrorCode(failure.answer) === 'BAD_REQUEST_MAXIMUM_SMS_LIMIT_REACHED') {
        trackMissingCode(failure.message);
      }
      handleNotSent(failure);
    },
  });

  // Without a stored number nothing is sent. As an effect event it reads the current phone without
  // making the effect depend on it.
  const sendFirst = useEffectEvent(() => {
    if (phone) sending.send({ phone: { number: phone } });
  });
  // The empty dependency list ties the first code to the mount. Adding dependencies could send
  // further messages on a later render.
  useEffect(() => {
    sendFirst();
  }, []);

  function handleSent(token: string | null, text: string) {
    // A null token becomes an empty string, which LockPhone's submit treats as having no code.
    code.handleSent(token ?? '');
    show({ title: constructTranslatedSentence(text, [phone]) });
  }

  function handleNotSent(failure: CodeFailure) {
    code.handleNotSent(failure, describeSendingFailure(failure, t));
  }

  function resendCode() {
    // The last token goes along with the request. An empty one is turned into undefined, so the
    // field counts as absent.
    resending.send({ phone: { number: phone }, token: code.token.current || undefined });
  }

  return { code, resendCode, isSending: sending.isSending || resending.isSending };
}
