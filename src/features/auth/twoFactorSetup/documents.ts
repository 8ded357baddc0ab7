/*
 * Holds the GraphQL mutations for setting up a second factor: creating a password, sending and
 * checking codes, and the final switch. Most answers are unions, read through one fragment for
 * success and one for failure, and both fragments carry code, success and message. Data such as a
 * token or the user is selected only on the success side, so callers must expect it to be absent
 * after a refusal.
 */
import { graphql } from '#/graphql/graphql';

/**
 * Takes the password twice; TwoFactorSetupPassword has a single field and sends the same text for
 * both. The user's id is selected along with the flags, which lets a normalising cache match them
 * to a user it already holds.
 */
export const TWO_FACTOR_CREATE_PASSWORD = graphql(`
  mutation twoFactorPasswordCreate($password: String!, $confirmPassword: String!) {
    twoFactorPasswordCreate(password: $password, confirmPassword: $confirmPassword) {
      __typename
      ... on TwoFactorPasswordCreateSuccessResponse {
        code
        success
        message
        user {
          id
          name
          email
          phone {
            number
          }
          isTwoFactorEnabled
          isTwoFactorEnforced
          isEmailVerified
          isContactNumberVerified
          isSignUpViaEmail
        }
      }
      ... on TwoFactorPasswordCreateErrorResponse {
        code
        success
        message
      }
    }
  }
`);

/**
 * The success answer has the new flag but no user id, so it can't be matched to a cached user.
 * That is why useTwoFactorAuthUpdate writes the flag to the cache itself.
 */
export const UPDATE_TWO_FACTOR_AUTH_MUTATION = graphql(`
  mutation twoFactorAuthUpdate($isTwoFactorEnabled: Boolean!) {
    twoFactorAuthUpdate(isTwoFactorEnabled: $isTwoFactorEnabled) {
      ... on TwoFactorAuthUpdateSuccessResponse {
        success
        message
        code
        isTwoFactorEnabled
      }
      ... on TwoFactorAuthUpdateFailureResponse {
        success
        message
        code
      }
    }
  }
`);

/**
 * The token in the success answer belongs with the code that was sent, and the check of that code
 * needs both. phoneVerifications uses this with VERIFY_CONTACT and SMS.
 */
export const SEND_TWO_FACTOR_OTP = graphql(`
  mutation twoFactorOtp($action: TwoFactorActionTypeEnum!, $medium: TwoFactorOtpMediumEnum!) {
    twoFactorOtp(action: $action, medium: $medium) {
      ... on TwoFactorOtpSuccessResponse {
        success
        message
        code
        token
      }
      ... on TwoFactorOtpFailureResponse {
        success
        message
        code
      }
    }
  }
`);

/**
 * Needs the code, its token and the action, and answers with a token of its own when the code is
 * accepted.
 */
export const VERIFY_TWO_FACTOR_EMAIL_OTP = graphql(`
  mutation twoFactorEmailOtpVerify(
    $otp: String!
    $token: String!
    $action: TwoFactorActionTypeEnum!
  ) {
    twoFactorEmailOtpVerify(otp: $otp, token: $token, action: $action) {
      ... on TwoFactorEmailOtpVerifySuccessResponse {
        success
        message
        code
        token
      }
      ... on TwoFactorEmailOtpVerifyFailureResponse {
        success
        message
        code
      }
    }
  }
`);

/**
 * Needs a token to send the code but selects none in return. The check that follows goes by phone
 * number instead.
 */
export const SEND_TWO_FACTOR_ADD_MOBILE_OTP = graphql(`
  mutation twoFactorAddMobileOtp($phone: PhoneInput!, $token: String!) {
    twoFactorAddMobileOtp(phone: $phone, token: $token) {
      __typename
      ... on TwoFactorAddMobileOtpSuccessResponse {
        code
        success
        message
        phone {
          number
        }
      }
      ... on TwoFactorAddMobileOtpErrorResponse {
        code
        success
        message
      }
    }
  }
`);

/**
 * Takes the same phone number to which the code was sent, in place of a token. The user in its
 * success answer shows the number and whether it is verified.
 */
export const VERIFY_TWO_FACTOR_ADD_MOBILE_OTP = graphql(`
  mutation twoFactorAddMobileOtpVerify($otp: String!, $phone: PhoneInput!) {
    twoFactorAddMobileOtpVerify(otp: $otp, phone: $phone) {
      __typename
      ... on TwoFactorAddMobileOtpVerifySuccessResponse {
        code
        success
        message
        user {
          id
          name
          email
          phone {
            number
          }
          isTwoFactorEnabled
          isTwoFactorEnforced
          isEmailVerified
          isContactNumberVerified
          isSignUpViaEmail
        }
      }
      ... on TwoFactorAddMobileOtpVerifyErrorResponse {
        code
        success
        message
      }
    }
  }
`);

/**
 * This answer isn't a union: the same three fields are selected whatever the result, so success
 * has to be read to tell an accepted code from a refused one.
 */
export const VERIFY_UNVERIFIED_MOBILE_OTP_MUTATION = graphql(`
  mutation twoFactorUnverifiedMobileVerify($otp: String!, $token: String!) {
    twoFactorUnverifiedMobileVerify(otp: $otp, token: $token) {
      success
      message
      code
    }
  }
`);
