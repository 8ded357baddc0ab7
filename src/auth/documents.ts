/*
 * Holds the GraphQL mutations for signing in, verifying an account, second factors, signing up and
 * a few account tasks around them. Each constant is only a document: nothing is sent until a
 * caller runs it with variables. Many flows come as a chain of send, resend and verify, where a
 * token from one answer is a variable of the next request, so the caller has to keep it in
 * between. Answers with several possible types are read through inline fragments, and a field
 * selected in just one fragment can be read only after the answer has been narrowed to that type.
 */
import { graphql } from '#/graphql/graphql';

/**
 * The answer is one of three types, and __typename is selected so that callers can tell them
 * apart. Only AuthUser brings a user; the other two bring nothing but a message. The captcha is
 * nullable, so a sign-in may be sent without one.
 */
export const LOGIN_EMAIL_MUTATION = graphql(`
  mutation loginEmail($password: String!, $captcha: String, $email: EmailAddress!) {
    loginEmail(password: $password, captcha: $captcha, email: $email) {
      __typename
      ... on AuthUser {
        code
        message
        success
        source
        user {
          id
          name
          email
          phone {
            number
          }
          isTwoFactorEnabled
          isAccountVerified
          roles {
            payments
            merchant {
              id
              activation {
                status
              }
            }
          }
          merchants {
            id
            name {
              registered
              display
              billing
            }
            activation {
              status
            }
            role
            isTwoFactorEnabled
          }
        }
      }
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`);

/**
 * All four variables are required, with the provider's idToken taking the place of a password. The
 * user selected here has no email and no isAccountVerified, unlike the one in loginEmail, so code
 * shared by both sign-ins can't count on those two fields.
 */
export const LOGIN_OAUTH_MUTATION = graphql(`
  mutation loginOAuth(
    $email: EmailAddress!
    $idToken: String!
    $provider: OAuthProviderEnum!
    $platform: ClientPlatformEnum!
  ) {
    loginOAuth(email: $email, idToken: $idToken, provider: $provider, platform: $platform) {
      __typename
      ... on AuthUser {
        code
        message
        success
        source
        user {
          id
          name
          phone {
            number
          }
          isTwoFactorEnabled
          roles {
            payments
            merchant {
              id
              activation {
                status
              }
            }
          }
          merchants {
            id
            name {
              registered
              display
              billing
            }
            activation {
              status
            }
            role
            isTwoFactorEnabled
          }
        }
      }
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`);

/**
 * Without __typename in the selection, callers tell the outcomes apart by success, which both
 * types share. The token comes only with success and the errorCode only with an error. Keep the
 * token, since loginOtpVerify requires it.
 */
export const LOGIN_OTP_MUTATION = graphql(`
  mutation loginOtp($phone: PhoneInput!) {
    loginOtp(phone: $phone) {
      ... on LoginOtpSuccess {
        code
        success
        message
        token
      }
      ... on LoginOtpError {
        code
        success
        message
        errorCode
      }
    }
  }
`);

/**
 * Here the token is nullable, while loginOtpVerify insists on one. A successful resend answers
 * with a token of its own, selected just as in loginOtp, so one handler can read both answers.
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
 * Completes the sign-in by code and selects the same user as loginEmail, so what follows a sign-in
 * can treat both alike. AuthUnauthenticated also yields an errorCode here, which lets a caller
 * distinguish refusals without comparing message texts.
 */
export const LOGIN_OTP_VERIFY_MUTATION = graphql(`
  mutation loginOtpVerify($phone: PhoneInput!, $otp: String!, $captcha: String, $token: String!) {
    loginOtpVerify(phone: $phone, otp: $otp, captcha: $captcha, token: $token) {
      __typename
      ... on AuthUser {
        code
        message
        success
        source
        user {
          id
          name
          email
          phone {
            number
          }
          isTwoFactorEnabled
          isAccountVerified
          roles {
            payments
            merchant {
              id
              activation {
                status
              }
            }
          }
          merchants {
            id
            name {
              registered
              display
              billing
            }
            activation {
              status
            }
            role
            isTwoFactorEnabled
          }
        }
      }
      ... on AuthUnauthenticated {
        message
        errorCode
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`);

/**
 * Email and phone are both nullable because the account can be named by either; the types don't
 * enforce that one is given, so the caller must see to it. There is a single answer type, so a
 * refusal shows in success and errorCode, not in a __typename.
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
 * Needs the password again as well as the token from the send step, so both have to be kept for as
 * long as the user may ask for another code.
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
 * The password isn't sent again at this step: the code and the token stand in for it. A correct
 * code answers with AuthUser and the same user fields as loginEmail, so verifying an account can
 * lead on as a sign-in does.
 */
export const VERIFY_ACCOUNT_VERIFICATION_MUTATION = graphql(`
  mutation accountVerify(
    $email: EmailAddress
    $phone: PhoneInput
    $otp: String!
    $captcha: String
    $token: String!
  ) {
    accountVerify(email: $email, phone: $phone, otp: $otp, captcha: $captcha, token: $token) {
      __typename
      ... on AuthUser {
        code
        message
        success
        source
        user {
          id
          name
          email
          phone {
            number
          }
          isTwoFactorEnabled
          isAccountVerified
          roles {
            payments
            merchant {
              id
              activation {
                status
              }
            }
          }
          merchants {
            id
            name {
              registered
              display
              billing
            }
            activation {
              status
            }
            role
            isTwoFactorEnabled
          }
        }
      }
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`);

/**
 * No email is passed, so the token alone ties the code to the sign-in it belongs to. The selection
 * matches loginEmail, which lets the same handling take either answer.
 */
export const LOGIN_EMAIL_VERIFY_MUTATION = graphql(`
  mutation loginEmailVerify($otp: String!, $token: String!) {
    loginEmailVerify(otp: $otp, token: $token) {
      __typename
      ... on AuthUser {
        code
        message
        success
        source
        user {
          id
          name
          email
          phone {
            number
          }
          isTwoFactorEnabled
          isAccountVerified
          roles {
            payments
            merchant {
              id
              activation {
                status
              }
            }
          }
          merchants {
            id
            name {
              registered
              display
              billing
            }
            activation {
              status
            }
            role
            isTwoFactorEnabled
          }
        }
      }
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`);

/**
 * Takes a token and selects one in return, so the caller can carry the answer's token into
 * loginEmailVerify. There is no errorCode here; a failure can be told only by success, code and
 * message.
 */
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
 * The $code variable is what the user typed, not the status field called code in other answers.
 * AuthUser selects neither success nor message here, so __typename has to decide the outcome. The
 * user adds isTwoFactorEnforced and isAccountLocked, but its merchants lack the isTwoFactorEnabled
 * that loginEmail selects.
 */
export const LOGIN_TWO_FACTOR_MUTATION = graphql(`
  mutation loginTwoFactor($code: String!) {
    loginTwoFactor(code: $code) {
      __typename
      ... on AuthUser {
        source
        user {
          id
          name
          email
          phone {
            number
          }
          isTwoFactorEnabled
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
          merchants {
            id
            name {
              registered
              display
              billing
            }
            activation {
              status
            }
            role
          }
        }
      }
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`);

/**
 * Takes a password where loginTwoFactor takes a code, but selects exactly the same fields. Keep
 * the two selections in step, so that one handler can go on taking both answers.
 */
export const LOGIN_TWO_FACTOR_PASSWORD_MUTATION = graphql(`
  mutation loginTwoFactorPassword($password: String!) {
    loginTwoFactorPassword(password: $password) {
      __typename
      ... on AuthUser {
        source
        user {
          id
          name
          email
          phone {
            number
          }
          isTwoFactorEnabled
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
          merchants {
            id
            name {
              registered
              display
              billing
            }
            activation {
              status
            }
            role
          }
        }
      }
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`);

/**
 * With no variables and no token in the answer, nothing has to be carried over from an earlier
 * step. The pending sign-in must be known to the server from the request itself.
 */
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
 * Names no recipient, so the server has to work out the user from the request's session. No token
 * comes back either, which is why userOtpVerify takes the code alone.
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
 * Selects errorCode, which userOtp doesn't, so a caller can react to the kind of failure without
 * reading the message.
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

/**
 * Both entries of the password are sent, so the server can compare them too. Success returns the
 * user with an id and the current two-factor flags, which by default lets Apollo's cache merge
 * them into a user it already holds. Roles and merchants aren't selected, so this user can't
 * replace one from a sign-in as a whole.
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
 * The new setting comes back beside success, not inside a user. A user already in Apollo's cache
 * therefore isn't changed by this answer alone, and the caller has to carry the value over. It is
 * missing on failure, so check success before reading it.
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
 * Action and medium are enums, so a value outside the schema is rejected before any code is sent.
 * The token is there only on success and is needed by twoFactorEmailOtpVerify, which takes an
 * action as well.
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
 * Takes a token and, on success, hands one back. A caller going on to a step that requires a
 * token, as twoFactorAddMobileOtp does, must check success first, since the failure type selects
 * none.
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
 * Requires a token but returns the phone instead of another token. The verify step asks for the
 * phone again, so the caller has to hold on to the number the code was sent to.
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
 * The code is matched by phone rather than by token, so send the same number as in
 * twoFactorAddMobileOtp. The user on success has the same fields as in twoFactorPasswordCreate, so
 * both can update the stored user in the same way.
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
 * Unlike twoFactorAddMobileOtpVerify, this takes a token and no phone, and returns no user.
 * Whoever shows the number's verified state has to update it separately after success.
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

/**
 * No variable says whose session ends, so the request itself must carry the session. Send it
 * before the credentials are dropped, or keep them for it.
 */
export const USER_LOGOUT_MUTATION = graphql(`
  mutation userLogout {
    userLogout {
      isLoggedOut
    }
  }
`);

/**
 * Everything travels in one required input object, so new analytics fields are added to
 * DeviceAnalyticsDataInput and leave this document as it is. The answer is a bare status with
 * nothing to store.
 */
export const USER_DEVICE_ANALYTICS_UPDATE_MUTATION = graphql(`
  mutation userDeviceAnalyticsUpdate($analyticsData: DeviceAnalyticsDataInput!) {
    userDeviceAnalyticsUpdate(analyticsData: $analyticsData) {
      code
      success
      message
    }
  }
`);

/**
 * Starts a sign-up by email and returns the token that registerEmailVerify requires. The
 * verification method must be chosen, while captcha, captchaMode and partnerIntent may be left
 * out. Only the error type selects a message, so narrow by __typename before reading it.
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
 * The failure type selects no success field, so after a wrong code success is undefined rather
 * than false. Test whether it is truthy; a comparison with false would miss the failure. The user
 * comes with roles but without the merchants that a sign-in returns.
 */
export const EMAIL_VERIFY_MUTATION = graphql(`
  mutation registerEmailVerify($token: String!, $otp: String!) {
    registerEmailVerify(token: $token, otp: $otp) {
      ... on RegisterEmailVerifyResponseSuccess {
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
          isAccountVerified
          isTwoFactorEnabled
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
      ... on RegisterEmailVerifyResponseFailure {
        code
        message
      }
    }
  }
`);

/**
 * Takes the same four variables as loginOAuth and selects the same user fields, so a sign-up can
 * continue like a sign-in. It leaves out source, and has three refusal types of its own. An
 * existing email is one of them, which lets a caller treat that case apart from a bad token.
 */
export const SIGNUP_OAUTH_MUTATION = graphql(`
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
        user {
          id
          name
          phone {
            number
          }
          isTwoFactorEnabled
          roles {
            payments
            merchant {
              id
              activation {
                status
              }
            }
          }
          merchants {
            id
            name {
              registered
              display
              billing
            }
            activation {
              status
            }
            role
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
`);

/**
 * The number is called contact here, not phone as in the login mutations, though both are a
 * PhoneInput. The token is nullable, so a first request can go without one; the token from a
 * successful answer is what registerMobileVerify requires.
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
 * The captcha is required here, while loginOtpVerify lets it be null, so a caller must have one
 * before sending the code. Only the failure type selects an errorCode. The user on success has no
 * email and no merchants, so code shared with the sign-in answers must allow for their absence.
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
 * Business type, name and contact are required; the transaction volume and both promotional codes
 * may be left out. The answer is only a status, so the registered business has to be loaded
 * separately where it is needed.
 */
export const BUSINESS_REGISTER_MUTATION = graphql(`
  mutation registerBusiness(
    $businessType: MerchantBusinessTypeEnum!
    $name: String!
    $contact: PhoneInput!
    $transactionVolume: MerchantMonthlyRevenueEnum
    $referralCode: String
    $couponCode: String
  ) {
    registerBusiness(
      businessType: $businessType
      name: $name
      contact: $contact
      transactionVolume: $transactionVolume
      referralCode: $referralCode
      couponCode: $couponCode
    ) {
      success
      code
      message
    }
  }
`);

/**
 * The source is a plain String and not an enum, so the schema accepts any text and won't catch a
 * misspelt one.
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

/**
 * The $code variable is the coupon to check, typed as an ID, and is separate from the code
 * selected in the answer. Look at success before using expiryDays or credits.
 */
export const VALIDATE_COUPON_MUTATION = graphql(`
  mutation couponValidate($code: ID!) {
    couponValidate(code: $code) {
      success
      message
      code
      expiryDays
      credits
    }
  }
`);

/**
 * The token is optional on the way in and selected on success under the same name, so a repeated
 * request can pass on the one from the answer before.
 */
export const MERCHANT_CONTACT_EMAIL_OTP_SEND = graphql(`
  mutation merchantContactEmailOtpSend($email: EmailAddress!, $otpVerificationToken: String) {
    merchantContactEmailOtpSend(email: $email, otpVerificationToken: $otpVerificationToken) {
      __typename
      ... on MerchantContactEmailOtpSendSuccessResponse {
        code
        success
        message
        otpVerificationToken
      }
      ... on MerchantContactEmailOtpSendFailureResponse {
        code
        success
        message
      }
    }
  }
`);

/**
 * There is no success or code to test here: emailSent tells whether the mail went out, and message
 * goes with it.
 */
export const RESET_PASSWORD_EMAIL_MUTATION = graphql(`
  mutation resetPasswordEmail($email: EmailAddress!) {
    resetPasswordEmail(email: $email) {
      emailSent
      message
    }
  }
`);
