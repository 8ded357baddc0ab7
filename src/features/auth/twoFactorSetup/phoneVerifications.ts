/*
 * Maps each kind of phone verification to the two requests it needs, so that the page can call
 * verify and resend without knowing which mutation runs. Callers always pass the phone and the
 * token, and each entry sends on only what its mutation takes. The two checks that make a phone
 * verified also pass their outcome through lookForProof, which can turn an unknown end into a
 * success by reading the user's record.
 */
import type { ApolloClient } from '@apollo/client';
import { appStore } from '#/core/store/appStore';
import { USER_SEND_OTP_MUTATION, USER_VERIFY_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { TWO_FACTOR_AUTH_USER_QUERY } from '#/features/auth/stepUp/documents';
import type { TwoFactorSetupOtpVerificationType } from '#/routes/routeTable';
import { type Outcome, sendRequest } from '#/shared/requests/sendRequest';
import {
  SEND_TWO_FACTOR_ADD_MOBILE_OTP,
  SEND_TWO_FACTOR_OTP,
  VERIFY_TWO_FACTOR_ADD_MOBILE_OTP,
  VERIFY_UNVERIFIED_MOBILE_OTP_MUTATION,
} from './documents';

/**
 * Both fields are optional because the mutations select different ones, and an outcome confirmed
 * by lookForProof has neither.
 */
type Answer = { message?: string | null; token?: string | null };
type AnswerOutcome = Outcome<Record<string, Answer>, Answer>;

type SentTo = { phone: string; token: string };

type PhoneVerification = {
  verify: (client: ApolloClient, code: SentTo & { otp: string }) => Promise<AnswerOutcome>;
  /** Sends another code, whose answer may contain a new token. */
  resend: (client: ApolloClient, code: SentTo) => Promise<AnswerOutcome>;
};

/** Looks whether the phone is verified by now, in case only the server's answer was lost. */
async function lookForProof(client: ApolloClient, phone: string, outcome: AnswerOutcome) {
  // A clear success or refusal stands as it is; only an end that nobody knows is worth a second
  // request.
  if (outcome.end !== 'UNKNOWN') return outcome;
  const id = appStore.getString('USER_ID') ?? '';
  // A look-up that fails must not hide the first outcome: the catch gives undefined, isProved is
  // then falsy and the UNKNOWN outcome is returned.
  const record = await client
    .query({ query: TWO_FACTOR_AUTH_USER_QUERY, variables: { id }, fetchPolicy: 'network-only' })
    .catch(() => undefined);
  const user = record?.data?.userById;
  // The flag alone isn't enough, as it may belong to another number. If 9000000001 is on record as
  // verified while 9000000002 is being added, the comparison keeps this from counting as proof.
  const isProved = user?.isContactNumberVerified && user.phone?.number === phone;
  return isProved ? { end: 'DONE' as const, result: {} } : outcome;
}

/** How the code that proves a phone is checked and sent again. */
export const phoneVerifications: Record<TwoFactorSetupOtpVerificationType, PhoneVerification> = {
  VERIFIED_MOBILE: {
    // Sends the code alone, without phone or token, and returns an unknown end without looking
    // further.
    verify: (client, { otp }) => sendRequest(client, USER_VERIFY_OTP_MUTATION, { otp }),
    resend: (client) => sendRequest(client, USER_SEND_OTP_MUTATION, {}),
  },
  UNVERIFIED_MOBILE: {
    async verify(client, { phone, otp, token }) {
      const code = { otp, token };
      const outcome = await sendRequest(client, VERIFY_UNVERIFIED_MOBILE_OTP_MUTATION, code);
      return lookForProof(client, phone, outcome);
    },
    resend: (client) =>
      sendRequest(client, SEND_TWO_FACTOR_OTP, { action: 'VERIFY_CONTACT', medium: 'SMS' }),
  },
  NEW_MOBILE: {
    async verify(client, { phone, otp }) {
      const code = { otp, phone: { number: phone } };
      const outcome = await sendRequest(client, VERIFY_TWO_FACTOR_ADD_MOBILE_OTP, code);
      return lookForProof(client, phone, outcome);
    },
    // The one resend that passes on the token the page already holds.
    resend: (client, { phone, token }) =>
      sendRequest(client, SEND_TWO_FACTOR_ADD_MOBILE_OTP, { phone: { number: phone }, token }),
  },
};
