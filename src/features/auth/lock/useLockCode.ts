import { useMutation } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { constructTranslatedSentence, formatApolloError } from '#/core/formats/text';
import { LOGIN_OTP_MUTATION } from '#/features/auth/landingDocuments';
import { LOGIN_OTP_RESEND_MUTATION } from '#/features/auth/signInDocuments';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { trackMissingCode } from './lockEvents';

type LockCodeOptions = {
  phone: string;
  /** Something is wrong with the number itself. */
  onInputError: (errorText: string) => void;
};

/** Has a code sent to the locked user, at once and whenever they ask again. */
export function useLockCode({ phone, onInputError }: LockCodeOptions) {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  // A code is only good together with the token that came with it.
  const token = useRef('');
  const [sendOtp, { loading: isSending }] = useMutation(LOGIN_OTP_MUTATION);
  const [resendOtp, { loading: isResending }] = useMutation(LOGIN_OTP_RESEND_MUTATION);

  const sendCode = useEffectEvent(() => {
    if (!phone) return;
    sendOtp({
      variables: { phone: { number: phone } },
      onCompleted: (data) => handleSent(data.loginOtp),
      onError: ({ message }) => showFailure(formatApolloError(message)),
    });
  });

  useEffect(() => {
    sendCode();
  }, []);

  function handleSent(answer: ResultOf<typeof LOGIN_OTP_MUTATION>['loginOtp']) {
    if (!('errorCode' in answer)) {
      token.current = answer.token ?? '';
      showNotice(t('login.otpSendSuccessful'));
      return;
    }
    const errorMessage = formatApolloError(answer.message ?? '');
    dismissKeyboard();
    trackMissingCode(errorMessage);
    if (answer.errorCode === 'BAD_REQUEST_MOBILE_OTP_LOGIN_NOT_ALLOWED') {
      showFailure(errorMessage);
    } else if (answer.errorCode === 'BAD_REQUEST_MAXIMUM_SMS_LIMIT_REACHED') {
      showFailure(t('lock.maximumOtpLimitError'));
    } else {
      showFailure(t('login.somethingWentWrong'));
    }
  }

  function resendCode() {
    resendOtp({
      variables: { phone: { number: phone }, token: token.current || undefined },
      onCompleted: (data) => handleResent(data.loginOtpResend),
      onError: () => showFailure(t('login.somethingWentWrong')),
    });
  }

  function handleResent(answer: ResultOf<typeof LOGIN_OTP_RESEND_MUTATION>['loginOtpResend']) {
    if (!('errorCode' in answer)) {
      token.current = answer.token ?? '';
      showNotice(t('login.otpResendSuccessful'));
    } else if (answer.errorCode === 'BAD_REQUEST_MULTIPLE_ACCOUNTS_ASSOCIATED') {
      onInputError(t('login.errorMultipleAccountsAssociated'));
    } else if (answer.errorCode === 'BAD_REQUEST_MAXIMUM_SMS_LIMIT_REACHED') {
      trackMissingCode(formatApolloError(answer.message ?? ''));
      showFailure(t('lock.maximumOtpLimitError'));
    } else {
      showFailure(t('login.somethingWentWrong'));
    }
  }

  function showNotice(text: string) {
    show({ title: constructTranslatedSentence(text, [phone]) });
  }

  return { token, resendCode, isSending, isResending };
}
