import type { SEND_OTP_MOBILE_REGISTER_MUTATION } from '#/features/signUp/documents';
import type { ResultOf } from '#/graphql/graphql';
import type { SuccessOf } from '#/shared/requests/sendRequest';

type Answer = SuccessOf<ResultOf<typeof SEND_OTP_MOBILE_REGISTER_MUTATION>>;

/** The server could also let a number in without a code, which this app has no use for. */
export function pickSentCode(answer: Answer) {
  return 'token' in answer ? answer : undefined;
}
