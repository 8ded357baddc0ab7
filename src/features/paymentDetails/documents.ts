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
