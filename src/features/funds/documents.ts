/*
 * Defines the GraphQL documents behind adding funds: creating the order, reading the reserve,
 * reading the user's details for the checkout, and reading a payment's state. The modal, the card
 * and topUp can read only the fields selected here.
 */
import { graphql } from '#/graphql/graphql';
import { PaymentSummary } from '#/graphql/paymentDocuments';

/**
 * The two response types are told apart by __typename, and only the success type carries an order.
 * Receipt and notes may be left out; the modal sends just the amount.
 */
export const CREATE_ORDER_ID_MUTATION = graphql(`
  mutation orderCreate($amount: MoneyInput!, $receipt: String, $notes: JSONObject) {
    orderCreate(amount: $amount, receipt: $receipt, notes: $notes) {
      __typename
      ... on OrderCreateSuccessResponse {
        code
        success
        message
        order {
          id
          amount {
            generated {
              value
              currency {
                code
              }
            }
            paid {
              value
              currency {
                code
              }
            }
            due {
              value
              currency {
                code
              }
            }
          }
          receipt
          status
          paymentAttempts
          notes
          dates {
            createdAt
          }
        }
      }
      ... on OrderCreateFailureResponse {
        code
        success
        message
      }
    }
  }
`);

/**
 * Only the type is required; Balance asks for RESERVE_PRIMARY and reads the first entry.
 */
export const MERCHANT_BANKING_ACCOUNT_BALANCE_QUERY = graphql(`
  query merchantBankingAccountsBalance($id: ID, $cached: Boolean, $type: String!) {
    merchantBankingAccountsBalance(id: $id, cached: $cached, type: $type) {
      __typename
      balances {
        id
        amount {
          __typename
          value
          currency {
            __typename
            name
            code
          }
        }
        lastCheckedAt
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

/**
 * The array supplies the definition of the fragment that the query spreads. topUp depends on its
 * isCaptured and charged amount.
 */
export const PAYMENT_CAPTURE_STATUS_QUERY = graphql(
  `
  query paymentById($id: ID!) {
    paymentById(id: $id) {
      ...PaymentSummary
    }
  }
`,
  [PaymentSummary],
);
