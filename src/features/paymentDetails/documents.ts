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
