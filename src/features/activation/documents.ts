/*
 * Holds the GraphQL operations of the activation form: documents, Aadhaar checks, contact details,
 * coupons, business categories, bank branches, GSTINs and the e-mail code. Each constant is a
 * typed document for a caller to send, so a change to its variables or selected fields changes
 * what callers must pass and may read. The two document mutations also return the merchant, and
 * two operations answer with a union of success and failure.
 */
import { MerchantFragment } from '#/graphql/activationDocuments';
import { graphql } from '#/graphql/graphql';

/**
 * Asks for the merchant back, so the answer brings the record as it stands after the upload. The
 * spread only names the fragment; the array after the text supplies its definition, and both are
 * needed.
 */
export const MERCHANT_ACTIVATION_DOCUMENT_UPLOAD_MUTATION = graphql(
  `
  mutation merchantActivationDocumentUpload($name: String!, $file: Upload!) {
    merchantActivationDocumentUpload(name: $name, file: $file) {
      code
      success
      message
      merchant {
        ...MerchantFragment
      }
    }
  }
`,
  [MerchantFragment],
);

/**
 * A document is removed by its ID, not by the name under which it was uploaded.
 */
export const MERCHANT_ACTIVATION_DOCUMENT_DELETE_MUTATION = graphql(
  `
  mutation merchantActivationDocumentDelete($documentId: ID!) {
    merchantActivationDocumentDelete(documentId: $documentId) {
      code
      success
      message
      merchant {
        ...MerchantFragment
      }
    }
  }
`,
  [MerchantFragment],
);

/**
 * The answer is one of two types, told apart by __typename. The captcha and isSessionExpired exist
 * only on success, so callers must narrow the type before reading them.
 */
export const MERCHANT_ACTIVATION_AADHAAR_CAPTCHA_QUERY = graphql(`
  query aadhaarCaptchaV2 {
    aadhaarCaptchaV2 {
      __typename
      ... on AadhaarCaptchaV2SuccessResponse {
        code
        success
        message
        captcha
        isSessionExpired
      }
      ... on AadhaarCaptchaV2FailureResponse {
        code
        success
        message
      }
    }
  }
`);

export const MERCHANT_ACTIVATION_VERIFY_AADHAR_CAPTCHA__MUTATION = graphql(`
  mutation aadhaarCaptchaVerify($captcha: String!, $aadhaarNumber: String!) {
    aadhaarCaptchaVerify(captcha: $captcha, aadhaarNumber: $aadhaarNumber) {
      code
      success
      message
      errorCode
    }
  }
`);

/**
 * Needs the captcha again, together with the code and a file password. None of the three may be
 * null.
 */
export const MERCHANT_ACTIVATION_VERIFY_AADHAAR_OTP_MUTATION = graphql(`
  mutation aadhaarOtpVerify($otp: String!, $captcha: String!, $filePassword: String!) {
    aadhaarOtpVerify(otp: $otp, captcha: $captcha, filePassword: $filePassword) {
      code
      success
      message
      errorCode
    }
  }
`);

/**
 * The name is required, but the contact may be left out.
 */
export const USER_CONTACT_DETAILS_UPDATE_MUTATION = graphql(`
  mutation userContactDetailsUpdate($name: String!, $contact: PhoneInput) {
    userContactDetailsUpdate(name: $name, contact: $contact) {
      code
      success
      message
    }
  }
`);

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
 * Can run without a search text. Each subcategory carries two flows, one of them for businesses
 * that aren't registered.
 */
export const MERCHANT_BUSINESS_CATEGORIES_QUERY = graphql(`
  query merchantBusinessCategories($searchQuery: String) {
    merchantBusinessCategories(searchQuery: $searchQuery) {
      categoryName
      categoryValue
      subCategories {
        name
        value
        tags
        activationFlow
        nonRegisteredActivationFlow
      }
    }
  }
`);

/**
 * Selects no success flag or message, unlike the mutations, so a caller has only the branch data
 * or an error to go by.
 */
export const BANK_DETAILS_QUERY = graphql(`
  query bankDetails($ifsc: String!) {
    bankDetails(ifsc: $ifsc) {
      branchName
      city
    }
  }
`);

export const MERCHANT_GSTINS = graphql(`
  query merchantGstins {
    merchantGstins
  }
`);

/**
 * The token is optional going in, and the entry step sends the address alone. On success a token
 * comes back, which must later be sent along with the code to prove the address. The failure type
 * has none.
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
