/*
 * Holds the GraphQL operations on a payment handle, from suggesting and testing slugs to changing
 * or creating the handle and encrypting an amount. All of them ask for __typename, and all but the
 * suggestions split into a success and a failure branch. A caller must therefore narrow the answer
 * before it reads what success alone carries, such as paymentHandle.
 */
import { graphql } from '#/graphql/graphql';

/** How many slugs the server is asked to suggest. */
export const SUGGESTIONS_DEFAULT_COUNT = 4;

/**
 * The count is nullable, so the query is also valid without it.
 */
export const MERCHANT_PAYMENT_HANDLE_SUGGESTION_QUERY = graphql(`
  query merchantPaymentHandleSuggestions($suggestionsCountInput: PositiveInt) {
    merchantPaymentHandleSuggestions(suggestionsCountInput: $suggestionsCountInput) {
      __typename
      suggestions
    }
  }
`);

/**
 * The success branch alone has isPaymentHandleAvailable, so a failed check says nothing about the
 * name, which is not the same as a "no".
 */
export const MERCHANT_PAYMENT_HANDLE_AVAILABILITY_QUERY = graphql(`
  query merchantPaymentHandleAvailability($paymentHandleSlug: String!) {
    merchantPaymentHandleAvailability(paymentHandleSlug: $paymentHandleSlug) {
      ... on MerchantPaymentHandleAvailabilitySuccessResponse {
        __typename
        code
        success
        message
        isPaymentHandleAvailable
      }
      ... on MerchantPaymentHandleAvailabilityFailureResponse {
        __typename
        code
        success
        message
      }
    }
  }
`);

export const MERCHANT_PAYMENT_HANDLE_UPDATE_MUTATION = graphql(`
  mutation merchantPaymentHandleUpdate($paymentHandleSlug: String!) {
    merchantPaymentHandleUpdate(paymentHandleSlug: $paymentHandleSlug) {
      __typename
      ... on MerchantPaymentHandleUpdateSuccessResponse {
        paymentHandle {
          title
          paymentHandleSlug
          url
        }
        code
        success
        message
      }
      ... on MerchantPaymentHandleUpdateFailureResponse {
        code
        success
        message
      }
    }
  }
`);

/**
 * Takes no variables: the caller doesn't choose the slug but learns it from the answer.
 */
export const MERCHANT_PAYMENT_HANDLE_CREATE_MUTATION = graphql(`
  mutation merchantPaymentHandleCreate {
    merchantPaymentHandleCreate {
      __typename
      ... on MerchantPaymentHandleCreateSuccessResponse {
        paymentHandle {
          title
          paymentHandleSlug
          url
        }
        code
        success
        message
      }
      ... on MerchantPaymentHandleCreateFailureResponse {
        code
        success
        message
      }
    }
  }
`);

export const MERCHANT_PAYMENT_HANDLE_ENCRYPTED_AMOUNT_MUTATION = graphql(`
  mutation merchantPaymentHandleEncryptedAmount($amount: MoneyInput!) {
    merchantPaymentHandleEncryptedAmount(amount: $amount) {
      __typename
      ... on MerchantPaymentHandleEncryptedAmountSuccessResponse {
        code
        message
        success
        encryptedAmount
      }
      ... on MerchantPaymentHandleEncryptedAmountFailureResponse {
        code
        message
        success
      }
    }
  }
`);
