/*
 * Reads a merchant outside the activation form: its details, its API keys and its payment handle.
 * The first two take the merchant's id, the last takes nothing.
 */
import { graphql } from './graphql';

/**
 * Asks for plain values without clarification reasons, so its answer is narrower than
 * ActivationData and cannot take its place.
 */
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

/**
 * The access flag comes with the keys, so a reader can tell a merchant without keys from one
 * without access.
 */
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

/**
 * With no variable, the server has to know the merchant from the request itself. Only the success
 * type has paymentHandle.
 */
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
