/*
 * Holds the GraphQL documents for payment links: lists, one link, and the requests to create,
 * cancel and resend. The lists and the search share the fragment PaymentLinkRow, so the cache can
 * serve a row to a screen that knows just the id. The full query adds the rest, and its payments
 * are left out when the flag is false. Documents that spread the fragment also pass it as the
 * second argument, because their text merely names it.
 */
import { graphql } from '#/graphql/graphql';

/** No list of links goes further back. */
export const MOST_PAYMENT_LINKS = 5000;

/** A payment link as the lists have it. */
export const PaymentLinkRow = graphql(`
  fragment PaymentLinkRow on PaymentLink {
    id
    status
    amount {
      generated {
        value
        currency {
          code
        }
      }
    }
    customer {
      email
    }
    dates {
      createdAt
    }
  }
`);

/**
 * Reads one page of links; `limit` and `offset` are required, the filters are not. The answer
 * repeats both but has no total. The operation is named like its field, and the cancel on the
 * details screen uses that name to have the lists read again, so a new name would have to be
 * changed there too.
 */
export const PAYMENT_LINKS_QUERY = graphql(
  `
  query paymentLinks(
    $customer: CustomerInput
    $fromDate: DateTime
    $toDate: DateTime
    $limit: PositiveInt!
    $offset: NonNegativeInt!
    $status: [PaymentLinkStatusEnum!]
  ) {
    paymentLinks(
      customer: $customer
      fromDate: $fromDate
      toDate: $toDate
      limit: $limit
      offset: $offset
      status: $status
    ) {
      paymentLinks {
        ...PaymentLinkRow
      }
      limit
      offset
    }
  }
`,
  [PaymentLinkRow],
);

/**
 * Differs from the query above by the `notes` filter alone. It keeps the same operation name and
 * field, so a reload asked for by that name concerns it as well.
 */
export const PAYMENT_LINKS_BY_NOTES_QUERY = graphql(
  `
  query paymentLinks(
    $customer: CustomerInput
    $fromDate: DateTime
    $toDate: DateTime
    $limit: PositiveInt!
    $offset: NonNegativeInt!
    $status: [PaymentLinkStatusEnum!]
    $notes: String
  ) {
    paymentLinks(
      customer: $customer
      fromDate: $fromDate
      toDate: $toDate
      limit: $limit
      offset: $offset
      status: $status
      notes: $notes
    ) {
      paymentLinks {
        ...PaymentLinkRow
      }
      limit
      offset
    }
  }
`,
  [PaymentLinkRow],
);

/** Finds the link that a search names, as the lists have it. */
export const PAYMENT_LINKS_BY_ID_QUERY = graphql(
  `
  query paymentLinkById($id: ID!) {
    paymentLinkById(id: $id) {
      ...PaymentLinkRow
    }
  }
`,
  [PaymentLinkRow],
);

/** All about one link. Its payments are for those who may see payments. */
export const PAYMENT_LINK_BY_ID = graphql(`
  query paymentLinkById($id: ID!, $fetchPaymentDetails: Boolean! = true) {
    paymentLinkById(id: $id) {
      id
      referenceId
      customer {
        email
        name
        phone {
          countryCode
          number
        }
      }
      status
      isPartiallyPayable
      amount {
        generated {
          value
          currency {
            name
            code
          }
        }
        paid {
          value
          currency {
            name
            code
          }
        }
        firstMinimumPartialAmount {
          value
          currency {
            name
            code
          }
        }
        due {
          value
          currency {
            name
            code
          }
        }
      }
      notes
      description
      url
      dates {
        createdAt
        cancelledAt
        expireBy
        expiredAt
        deletedAt
        updatedAt
      }
      notifyBy {
        sms
        email
      }
      orderId
      reminder {
        isEnabled
        status
      }
      payments @include(if: $fetchPaymentDetails) {
        id
        createdAt
        amount {
          charged {
            value
            currency {
              name
              code
            }
          }
          converted {
            value
            currency {
              name
              code
            }
          }
        }
      }
      user {
        id
        name
        email
      }
    }
  }
`);

/**
 * Only the amount is required. The answer brings the new link with the fields of a list row, and
 * its address, description and notification choices on top. A refusal can come as an ordinary
 * answer, so `success` has to be checked before the link is used.
 */
export const PAYMENT_LINK_CREATE = graphql(
  `
  mutation paymentLinkCreate(
    $amount: MoneyInput!
    $description: String
    $customer: CustomerInput
    $referenceId: String
    $autoReminder: Boolean
    $expireBy: DateTime
    $notifyBy: PaymentLinkNotifyByInput
    $notes: JSONObject
    $isPartiallyPayable: Boolean
  ) {
    paymentLinkCreate(
      amount: $amount
      description: $description
      customer: $customer
      referenceId: $referenceId
      autoReminder: $autoReminder
      expireBy: $expireBy
      notifyBy: $notifyBy
      notes: $notes
      isPartiallyPayable: $isPartiallyPayable
    ) {
      code
      success
      message
      paymentLink {
        ...PaymentLinkRow
        url
        description
        notifyBy {
          sms
          email
        }
      }
    }
  }
`,
  [PaymentLinkRow],
);

/**
 * The answer doesn't contain the link, so the cache still has the old status afterwards. That is
 * why the details screen drops its cached answer and reads again, and why cancelLink goes by
 * `success`.
 */
export const PAYMENT_LINK_CANCEL = graphql(`
  mutation paymentLinkCancel($id: ID!) {
    paymentLinkCancel(id: $id) {
      code
      success
      message
    }
  }
`);

/** Sends the link to the customer again. */
export const PAYMENT_LINK_NOTIFY = graphql(`
  mutation paymentLinkNotify($id: ID!, $medium: PaymentLinkNotifyMedium!) {
    paymentLinkNotify(id: $id, medium: $medium) {
      success
      message
      code
    }
  }
`);

/**
 * Asking for the `id` along with the names lets the cache keep the merchant as an entry of its
 * own.
 */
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
