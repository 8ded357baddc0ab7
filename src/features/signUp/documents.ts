/*
 * Holds the mutations for signing up by e-mail, Google or mobile number, and the one that allows
 * WhatsApp messages. For e-mail and mobile numbers there are two steps: the first answers with a
 * token, and the second takes that token together with the code. The sign-up answers are unions,
 * told apart by __typename or by a field that only one member selects. The screens derive their
 * types from these documents with ResultOf, so a field removed here also disappears from the types
 * they work with.
 */
import { UserWithMerchants } from '#/features/auth/landingDocuments';
import { graphql } from '#/graphql/graphql';

/**
 * The first step by e-mail. The token is selected only on success; the error brings a message
 * instead.
 */
export const EMAIL_REGISTER_MUTATION = graphql(`
  mutation registerEmail(
    $email: EmailAddress!
    $password: String!
    $confirmPassword: String!
    $captcha: String
    $partnerIntent: Boolean
    $verificationMethod: RegisterEmailVerificationMethodEnum!
    $captchaMode: CaptchaModeEnum
  ) {
    registerEmail(
      email: $email
      password: $password
      confirmPassword: $confirmPassword
      captcha: $captcha
      partnerIntent: $partnerIntent
      verificationMethod: $verificationMethod
      captchaMode: $captchaMode
    ) {
      __typename
      ... on RegisterEmailSuccess {
        email
        userId
        merchantId
        token
        code
        success
      }
      ... on RegisterEmailError {
        code
        success
        message
      }
    }
  }
`);

/**
 * The token and the code are enough here, while the mobile counterpart also needs the number and a
 * captcha. Of the user, takeIn needs the email and the merchant id of the first role, and
 * storeAccount reads payments from that same role.
 */
export const EMAIL_VERIFY_MUTATION = graphql(`
  mutation registerEmailVerify($token: String!, $otp: String!) {
    registerEmailVerify(token: $token, otp: $otp) {
      __typename
      ... on RegisterEmailVerifyResponseSuccess {
        code
        success
        message
        user {
          id
          name
          phone {
            number
          }
          isTwoFactorEnabled
          isAccountVerified
          isTwoFactorEnforced
          isAccountLocked
          roles {
            payments
            merchant {
              id
              activation {
                status
              }
            }
          }
          email
        }
      }
      ... on RegisterEmailVerifyResponseFailure {
        code
        message
      }
    }
  }
`);

/**
 * The fragment is spread in the text and also passed in the array at the end; the two have to stay
 * together. RegisterOAuthEmailExist is the answer that makes useGoogleSignup turn to the login, so
 * its __typename has to be selected.
 */
export const SIGNUP_OAUTH_MUTATION = graphql(
  `
  mutation registerOAuth(
    $email: EmailAddress!
    $idToken: String!
    $provider: OAuthProviderEnum!
    $platform: ClientPlatformEnum!
  ) {
    registerOAuth(email: $email, idToken: $idToken, provider: $provider, platform: $platform) {
      __typename
      ... on AuthUser {
        code
        message
        success
        ...UserWithMerchants
        user {
          merchants {
            isTwoFactorEnabled
          }
        }
      }
      ... on RegisterOAuthInvalidTokenError {
        message
      }
      ... on RegisterOAuthEmailExist {
        message
      }
      ... on RegisterOAuthEmailError {
        message
      }
    }
  }
`,
  [UserWithMerchants],
);

/**
 * Also serves the resend, which leaves the optional token out when it has none. Only the success
 * selects token, and pickSentCode relies on that: selecting a token on the failure as well would
 * let a refusal pass as a sent code.
 */
export const SEND_OTP_MOBILE_REGISTER_MUTATION = graphql(`
  mutation registerMerchant($contact: PhoneInput!, $token: String) {
    registerMerchant(contact: $contact, token: $token) {
      __typename
      ... on RegisterMerchantResponseSuccess {
        code
        success
        message
        token
      }
      ... on RegisterMerchantResponseFailure {
        code
        success
        message
      }
    }
  }
`);

/**
 * The only mutation here that requires a captcha. The user is selected with a phone number but
 * without an email, so the contact that takeIn stores comes from phone.
 */
export const VERIFY_MOBILE_OTP_REGISTER_MUTATION = graphql(`
  mutation registerMobileVerify(
    $contact: PhoneInput!
    $otp: String!
    $token: String!
    $captcha: String!
    $captchaMode: CaptchaModeEnum
    $signupCampaign: UserSignupCampaignEnum
  ) {
    registerMobileVerify(
      contact: $contact
      otp: $otp
      token: $token
      captcha: $captcha
      captchaMode: $captchaMode
      signupCampaign: $signupCampaign
    ) {
      __typename
      ... on RegisterMobileVerifyResponseSuccess {
        code
        success
        message
        user {
          id
          name
          phone {
            number
          }
          isTwoFactorEnabled
          isAccountVerified
          isTwoFactorEnforced
          isAccountLocked
          roles {
            payments
            merchant {
              id
              activation {
                status
              }
            }
          }
        }
      }
      ... on RegisterMobileVerifyResponseFailure {
        errorCode
        code
        success
        message
      }
    }
  }
`);

/**
 * Answers with a plain object instead of a union, so there is no __typename to tell cases apart.
 */
export const NOTIFICATION_WHATSAPP_OPT_IN_MUTATION = graphql(`
  mutation notificationWhatsAppOptIn($source: String!) {
    notificationWhatsAppOptIn(source: $source) {
      code
      success
      message
    }
  }
`);
