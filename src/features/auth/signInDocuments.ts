/*
 * Holds the GraphQL operations that sign somebody in, verify an account, reset a password and
 * prove identity by a code or password. Operations that can end in a signed-in user select
 * `__typename` and spread one of two fragments, while the rest return a plain result. `useLogin`
 * goes by that `__typename`: `AuthUser` is let through to the role check, anything else becomes a
 * failure. Some answers carry a token that a later operation takes as a variable.
 */
import { graphql } from '#/graphql/graphql';
import { UserWithMerchants } from './landingDocuments';

/**
 * `useLogin` reads `isAccountVerified` to choose between verifying the e-mail address and entering
 * the app, so it has to stay selected. The array after the text supplies the fragment spread
 * inside it, and the two must change together.
 */
const SignedInUser = graphql(
  `
  fragment SignedInUser on AuthUser {
    code
    message
    success
    source
    ...UserWithMerchants
    user {
      email
      isAccountVerified
      merchants {
        isTwoFactorEnabled
      }
    }
  }
`,
  [UserWithMerchants],
);

/**
 * Spread by the two step-up mutations. It doesn't itself ask for `isAccountVerified`, which
 * `useLogin` relies on, so it can't simply take the place of `SignedInUser`.
 */
const FullySignedInUser = graphql(
  `
  fragment FullySignedInUser on AuthUser {
    source
    ...UserWithMerchants
    user {
      email
      isTwoFactorEnforced
      isAccountLocked
    }
  }
`,
  [UserWithMerchants],
);

/**
 * The captcha is nullable and may be left out; e-mail address and password may not.
 */
export const LOGIN_EMAIL_MUTATION = graphql(
  `
  mutation loginEmail($password: String!, $captcha: String, $email: EmailAddress!) {
    loginEmail(password: $password, captcha: $captcha, email: $email) {
      __typename
      ...SignedInUser
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`,
  [SignedInUser],
);

/**
 * The token may be missing here, but `loginOtpVerify` requires one. Success returns a token; the
 * error branch returns an `errorCode` instead.
 */
export const LOGIN_OTP_RESEND_MUTATION = graphql(`
  mutation loginOtpResend($phone: PhoneInput!, $token: String) {
    loginOtpResend(phone: $phone, token: $token) {
      ... on LoginOtpResendSuccess {
        code
        success
        message
        token
      }
      ... on LoginOtpResendError {
        code
        success
        message
        errorCode
      }
    }
  }
`);

/**
 * Unlike the login by e-mail, a refusal here also selects `errorCode`, so a caller can tell
 * refusals apart without comparing messages.
 */
export const LOGIN_OTP_VERIFY_MUTATION = graphql(
  `
  mutation loginOtpVerify($phone: PhoneInput!, $otp: String!, $captcha: String, $token: String!) {
    loginOtpVerify(phone: $phone, otp: $otp, captcha: $captcha, token: $token) {
      __typename
      ...SignedInUser
      ... on AuthUnauthenticated {
        message
        errorCode
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`,
  [SignedInUser],
);

/**
 * There is no `success` field in this answer; `emailSent` tells the outcome.
 */
export const RESET_PASSWORD_EMAIL_MUTATION = graphql(`
  mutation resetPasswordEmail($email: EmailAddress!) {
    resetPasswordEmail(email: $email) {
      emailSent
      message
    }
  }
`);

/**
 * Both contacts are nullable, so one document serves accounts known by e-mail address and by
 * phone. The types accept a call with neither.
 */
export const SEND_ACCOUNT_VERIFICATION_MUTATION = graphql(`
  mutation accountVerificationOtp($email: EmailAddress, $phone: PhoneInput, $password: String!) {
    accountVerificationOtp(email: $email, phone: $phone, password: $password) {
      code
      success
      message
      token
      errorCode
    }
  }
`);

/**
 * Differs from the first sending in that a token is required.
 */
export const RESEND_ACCOUNT_VERIFICATION_MUTATION = graphql(`
  mutation accountVerificationOtpResend(
    $email: EmailAddress
    $phone: PhoneInput
    $password: String!
    $token: String!
  ) {
    accountVerificationOtpResend(email: $email, phone: $phone, password: $password, token: $token) {
      code
      success
      message
      token
      errorCode
    }
  }
`);

/**
 * Success brings a whole `SignedInUser`, so the answer can be handled like that of a login.
 */
export const VERIFY_ACCOUNT_VERIFICATION_MUTATION = graphql(
  `
  mutation accountVerify(
    $email: EmailAddress
    $phone: PhoneInput
    $otp: String!
    $captcha: String
    $token: String!
  ) {
    accountVerify(email: $email, phone: $phone, otp: $otp, captcha: $captcha, token: $token) {
      __typename
      ...SignedInUser
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`,
  [SignedInUser],
);

/**
 * The variables name no contact. Through `useLogin`, `email` and `phone` therefore stay undefined
 * unless `details` provides them.
 */
export const LOGIN_EMAIL_VERIFY_MUTATION = graphql(
  `
  mutation loginEmailVerify($otp: String!, $token: String!) {
    loginEmailVerify(otp: $otp, token: $token) {
      __typename
      ...SignedInUser
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`,
  [SignedInUser],
);

export const RESEND_EMAIL_OTP_MUTATION = graphql(`
  mutation resendEmailOtp($token: String!) {
    resendEmailOtp(token: $token) {
      token
      code
      success
      message
    }
  }
`);

/**
 * Carries only the code, not whose it is. `TwoFactorAuthOtp` sends it after `userOtp`.
 */
export const LOGIN_TWO_FACTOR_MUTATION = graphql(
  `
  mutation loginTwoFactor($code: String!) {
    loginTwoFactor(code: $code) {
      __typename
      ...FullySignedInUser
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`,
  [FullySignedInUser],
);

/**
 * Selects the same fields as `loginTwoFactor`, so both step-up pages can share the handlers of
 * `useStepUp`.
 */
export const LOGIN_TWO_FACTOR_PASSWORD_MUTATION = graphql(
  `
  mutation loginTwoFactorPassword($password: String!) {
    loginTwoFactorPassword(password: $password) {
      __typename
      ...FullySignedInUser
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`,
  [FullySignedInUser],
);

export const RESEND_TWO_FACTOR_LOGIN_OTP_MUTATION = graphql(`
  mutation resendTwoFactorLoginOtp {
    resendTwoFactorLoginOtp {
      code
      success
      message
    }
  }
`);

/**
 * Takes no variables; `TwoFactorAuthOtp` uses it for the first code and for each resend.
 */
export const USER_SEND_OTP_MUTATION = graphql(`
  mutation userOtp {
    userOtp {
      code
      success
      message
    }
  }
`);

/**
 * Returns a plain result without a user, unlike `loginTwoFactor`.
 */
export const USER_VERIFY_OTP_MUTATION = graphql(`
  mutation userOtpVerify($otp: String!) {
    userOtpVerify(otp: $otp) {
      code
      success
      message
      errorCode
    }
  }
`);
