import { graphql } from './graphql';

export const MERCHANT_DETAILS_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      name {
        registered
        display
        billing
      }
      contactPerson {
        name {
          value
        }
        email {
          value
        }
        phone {
          value {
            number
          }
        }
      }
      logo
      bank {
        accountNumber {
          value
        }
        ifsc {
          value
        }
        accountName {
          value
        }
      }
      role
      business {
        websites {
          value
        }
        name {
          value
        }
        type {
          value
        }
        category {
          value
        }
        model {
          value
        }
        gstin {
          value
        }
      }
      activation {
        status
        paymentsActivatedAt
        documentsSubmittedAt
      }
      createdAt
    }
  }
`);

export const MERCHANT_NAME_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      name {
        registered
        display
        billing
      }
    }
  }
`);

export const GET_USER_DETAILS_QUERY = graphql(`
  query userById($id: ID!) {
    userById(id: $id) {
      id
      email
      phone {
        number
        __typename
        countryCode
      }
      merchants {
        id
        name {
          registered
          display
          billing
        }
        logo
      }
    }
  }
`);

export const MERCHANT_BANK_ACCOUNT_DETAILS = graphql(`
  query merchantBankDetails {
    merchantBankDetails {
      ... on MerchantBankDetailsSuccessResponse {
        __typename
        code
        bank {
          bankAccountId
          ifsc
          accountNumber
          accountName
          bankName
          updatedAt
        }
      }
    }
  }
`);

export const MERCHANT_GET_API_KEY_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      hasApiKeyAccess
      apiKeys {
        id
        createdAt
        expiredAt
      }
    }
  }
`);

export const MERCHANT_PAYMENT_HANDLE_QUERY = graphql(`
  query merchantPaymentHandle {
    merchantPaymentHandle {
      __typename
      ... on MerchantPaymentHandleSuccessResponse {
        paymentHandle {
          title
          paymentHandleSlug
          url
        }
        code
        success
        message
      }
      ... on MerchantPaymentHandleFailureResponse {
        code
        success
        message
      }
    }
  }
`);
