/*
 * Holds the GraphQL queries behind the transaction limits and credits cards.
 */
import { graphql } from '#/graphql/graphql';

/**
 * The id is selected so that Apollo's cache can identify the merchant's record. The limits card
 * runs this with cache-only, so a field added here stays missing until something else has fetched
 * it.
 */
export const MERCHANT_GET_TRANSACTION_LIMITS_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      domesticLimit
      internationalLimit
    }
  }
`);

/**
 * Only the success branch selects balanceDetails; the credits card relies on that to tell it from
 * a failure.
 */
export const MERCHANT_CREDIT_BALANCE_QUERY = graphql(`
  query merchantCreditBalance {
    merchantCreditBalance {
      ... on MerchantCreditBalanceSuccessResponse {
        code
        success
        message
        balanceDetails {
          balanceId
          amountCredits {
            value
            currency {
              name
              code
            }
          }
          feeCredits {
            value
            currency {
              name
              code
            }
          }
          refundCredits {
            value
            currency {
              name
              code
            }
          }
          updatedAt
        }
      }
      ... on MerchantCreditBalanceFailureResponse {
        code
        success
        message
      }
    }
  }
`);
