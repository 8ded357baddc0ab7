import type { Translate } from '#/i18n/i18n';

/** The server's answer once an account has asked for too many verification codes. */
export const TOO_MANY_CODES = 'BAD_REQUEST_EMAIL_VERIFICATION_OTP_SEND_THRESHOLD_EXHAUSTED';

type SendingFailure = { message: string; answer?: object };

export function readErrorCode(answer: object | undefined) {
  return answer && 'errorCode' in answer ? answer.errorCode : undefined;
}

/** After too many wrong codes not even the right one counts, and its token is worth nothing. */
export function isCodeUsedUp(answer: object | undefined) {
  return readErrorCode(answer) === 'BAD_REQUEST_OTP_MAXIMUM_ATTEMPTS_REACHED';
}

/** Why no code has gone to a phone. */
export function describeSendingFailure({ answer, message }: SendingFailure, t: Translate) {
  if (!answer) return message;
  switch (readErrorCode(answer)) {
    case 'BAD_REQUEST_MULTIPLE_ACCOUNTS_ASSOCIATED':
      return t('login.errorMultipleAccountsAssociated');
    case 'BAD_REQUEST_MAXIMUM_SMS_LIMIT_REACHED':
      return t('lock.maximumOtpLimitError');
    case 'BAD_REQUEST_MOBILE_OTP_LOGIN_NOT_ALLOWED':
      return message;
    default:
      return t('login.somethingWentWrong');
  }
}
