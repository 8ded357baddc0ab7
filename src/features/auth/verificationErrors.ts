import type { ResultOf } from '#/graphql/graphql';
import type { LOGIN_OTP_VERIFY_MUTATION } from './signInDocuments';

/** The server's answer once an account has asked for too many verification codes. */
export const TOO_MANY_CODES = 'BAD_REQUEST_EMAIL_VERIFICATION_OTP_SEND_THRESHOLD_EXHAUSTED';

export type OtpVerifyAnswer = ResultOf<typeof LOGIN_OTP_VERIFY_MUTATION>['loginOtpVerify'];

/** After too many wrong codes not even the right one counts, and its token is worth nothing. */
export function isCodeUsedUp(answer: OtpVerifyAnswer) {
  return (
    answer.__typename === 'AuthUnauthenticated' &&
    answer.errorCode === 'BAD_REQUEST_OTP_MAXIMUM_ATTEMPTS_REACHED'
  );
}
