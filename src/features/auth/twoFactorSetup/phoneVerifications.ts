import type { ApolloClient } from '@apollo/client';
import { USER_SEND_OTP_MUTATION, USER_VERIFY_OTP_MUTATION } from '#/features/auth/signInDocuments';
import type { TwoFactorSetupOtpVerificationType } from '#/routes/routeTable';
import {
  SEND_TWO_FACTOR_ADD_MOBILE_OTP,
  SEND_TWO_FACTOR_OTP,
  VERIFY_TWO_FACTOR_ADD_MOBILE_OTP,
  VERIFY_UNVERIFIED_MOBILE_OTP_MUTATION,
} from './documents';

type Answer = { success: boolean | null; message: string | null; token?: string | null };

type PhoneVerification = {
  verify: (
    client: ApolloClient,
    code: { phone: string; token: string; otp: string },
  ) => Promise<Answer | undefined>;
  /** A token in the answer takes the place of the one before. */
  resend: (
    client: ApolloClient,
    code: { phone: string; token: string },
  ) => Promise<Answer | undefined>;
};

/** How the code that proves a phone is checked and sent again. */
export const phoneVerifications: Record<TwoFactorSetupOtpVerificationType, PhoneVerification> = {
  VERIFIED_MOBILE: {
    async verify(client, { otp }) {
      const { data } = await client.mutate({
        mutation: USER_VERIFY_OTP_MUTATION,
        variables: { otp },
      });
      return data?.userOtpVerify;
    },
    async resend(client) {
      const { data } = await client.mutate({ mutation: USER_SEND_OTP_MUTATION });
      return data?.userOtp;
    },
  },
  UNVERIFIED_MOBILE: {
    async verify(client, { otp, token }) {
      const { data } = await client.mutate({
        mutation: VERIFY_UNVERIFIED_MOBILE_OTP_MUTATION,
        variables: { otp, token },
      });
      return data?.twoFactorUnverifiedMobileVerify;
    },
    async resend(client) {
      const { data } = await client.mutate({
        mutation: SEND_TWO_FACTOR_OTP,
        variables: { action: 'VERIFY_CONTACT', medium: 'SMS' },
      });
      return data?.twoFactorOtp;
    },
  },
  NEW_MOBILE: {
    async verify(client, { otp, phone }) {
      const { data } = await client.mutate({
        mutation: VERIFY_TWO_FACTOR_ADD_MOBILE_OTP,
        variables: { otp, phone: { number: phone } },
      });
      return data?.twoFactorAddMobileOtpVerify;
    },
    async resend(client, { phone, token }) {
      const { data } = await client.mutate({
        mutation: SEND_TWO_FACTOR_ADD_MOBILE_OTP,
        variables: { phone: { number: phone }, token },
      });
      return data?.twoFactorAddMobileOtp;
    },
  },
};
