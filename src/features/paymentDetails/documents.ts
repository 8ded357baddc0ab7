/*
 * GraphQL documents for refunding a payment, reading its known part from the cache and asking
 * which refund options apply. A field added to KnownPayment must also be loaded by the lists, or
 * useFragment reports their rows as incomplete.
 */
import { graphql } from '#/graphql/graphql';

export const PAYMENT_REFUND_MUTATION = graphql(`
  mutation paymentRefund($id: ID!, $amount: MoneyInput!, $comment: String) {
    paymentRefund(id: $id, amount: $amount, comment: $comment) {
      code
      success
      message
    }
  }
`);

/** What a row of any list has told about a payment. */
export const KNOWN_PAYMENT = graphql(`
  fragment KnownPayment on Payment {
    status
    amount {
      charged {
        value
        currency {
          code
        }
      }
    }
  }
`);

/**
 * Eligibility is asked for one amount, so a changed amount needs a new answer.
 */
export const PAYMENTS_INSTANT_REFUND_ELIGIBILITY = graphql(`
  query paymentInstantRefundEligibility($id: ID!, $amount: MoneyInput!) {
    paymentInstantRefundEligibility(id: $id, amount: $amount) {
      option
      isAllowed
      refund {
        fee
        tax
        amount {
          value
          currency {
            code
          }
        }
      }
      messages
    }
  }
`);
