/*
 * Holds the GraphQL documents for payments, refunds and their overviews. The failed payments query
 * is the general payments query under another name: nothing in it asks for failures, so whoever
 * uses it must pass the status.
 */
import { graphql } from '#/graphql/graphql';
import { PaymentRow } from '#/graphql/paymentDocuments';

export { PAYMENTS_QUERY as FAILED_PAYMENTS_QUERY } from '#/graphql/paymentDocuments';

/**
 * The answer is one of two types, told apart by `__typename`. Only the success type has the four
 * groups, each with reasons and their counts; the failure type has just the code, flag and
 * message.
 */
export const FAILED_PAYMENTS_OVERVIEW_QUERY = graphql(`
  query failedPaymentsOverview(
    $entity: String!
    $fromDate: DateTime!
    $toDate: DateTime!
    $limit: PositiveInt!
  ) {
    failedPaymentsOverview(entity: $entity, fromDate: $fromDate, toDate: $toDate, limit: $limit) {
      ... on FailedPaymentsOverviewSuccessResponse {
        __typename
        code
        success
        message
        customer {
          reason
          count
        }
        bank {
          reason
          count
        }
        business {
          reason
          count
        }
        others {
          reason
          count
        }
      }
      ... on FailedPaymentsOverviewFailureResponse {
        __typename
        code
        success
        message
      }
    }
  }
`);

/**
 * Only `limit` and `offset` are required; a filter left out does not narrow the result. The row's
 * fields come from the `PaymentRow` fragment, which has to be listed as the second argument for
 * the spread to resolve.
 */
export const PAYMENTS_BY_NOTES_QUERY = graphql(
  `
  query payments(
    $customer: CustomerInput
    $fromDate: DateTime
    $toDate: DateTime
    $limit: PositiveInt!
    $offset: NonNegativeInt!
    $status: [PaymentStatusEnum!]
    $method: PaymentMethodEnum
    $notes: String
  ) {
    payments(
      customer: $customer
      fromDate: $fromDate
      toDate: $toDate
      limit: $limit
      offset: $offset
      status: $status
      method: $method
      notes: $notes
    ) {
      payments {
        ...PaymentRow
      }
      offset
      limit
      total
    }
  }
`,
  [PaymentRow],
);

/**
 * Paged like the payments, but `status` takes a single value here, not a list. `paymentId` narrows
 * the refunds to those of one payment.
 */
export const REFUNDS_QUERY = graphql(`
  query refunds(
    $limit: PositiveInt!
    $offset: NonNegativeInt!
    $toDate: DateTime
    $fromDate: DateTime
    $paymentId: ID
    $status: PaymentRefundStatusEnum
  ) {
    refunds(
      limit: $limit
      offset: $offset
      toDate: $toDate
      fromDate: $fromDate
      paymentId: $paymentId
      status: $status
    ) {
      refunds {
        id
        entity
        amount {
          currency {
            name
            code
          }
          value
        }
        paymentId
        notes
        acquirerData {
          rrn
        }
        batchId
        createdAt
        processedAt
        speed {
          processed
          requested
        }
        status
      }
      limit
      offset
      total
    }
  }
`);

/**
 * Selects the same fields as a row of `REFUNDS_QUERY`, so code that takes a refund can be given
 * either. A field added to one alone breaks that.
 */
export const REFUNDBY_ID_QUERY = graphql(`
  query refundById($id: ID!) {
    refundById(id: $id) {
      id
      entity
      amount {
        currency {
          name
          code
        }
        value
      }
      paymentId
      notes
      acquirerData {
        rrn
      }
      batchId
      createdAt
      processedAt
      speed {
        processed
        requested
      }
      status
    }
  }
`);

/**
 * Both dates are required. Each of the four groups gives a count and a sum, without the single
 * payments.
 */
export const PAYMENT_OVERVIEW_QUERY = graphql(`
  query paymentOverview($fromDate: DateTime!, $toDate: DateTime!) {
    paymentOverview(fromDate: $fromDate, toDate: $toDate) {
      paymentCollected {
        count
        sum
      }
      refundFailed {
        count
        sum
      }
      refundProcessed {
        count
        sum
      }
      refundProcessing {
        count
        sum
      }
    }
  }
`);
