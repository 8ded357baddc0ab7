import { graphql } from '#/graphql/graphql';

export const PAYMENTS_QUERY = graphql(`
  query payments(
    $customer: CustomerInput
    $fromDate: DateTime
    $toDate: DateTime
    $limit: PositiveInt!
    $offset: NonNegativeInt!
    $status: [PaymentStatusEnum!]
    $method: PaymentMethodEnum
  ) {
    payments(
      customer: $customer
      fromDate: $fromDate
      toDate: $toDate
      limit: $limit
      offset: $offset
      status: $status
      method: $method
    ) {
      payments {
        id
        amount {
          converted {
            value
            currency {
              code
            }
          }
          charged {
            value
            currency {
              code
            }
          }
        }
        customer {
          email
        }
        refunds {
          id
        }
        status
        createdAt
        method {
          ... on PaymentMethodCard {
            name
          }
          ... on PaymentMethodBankTransfer {
            id
            mode
            bankReference
          }
          ... on PaymentMethodUPITransfer {
            vpa
          }
          ... on PaymentMethodNetBanking {
            bankName
          }
          ... on PaymentMethodWallet {
            wallet
          }
          ... on PaymentMethodEmandate {
            emandate
          }
          ... on PaymentMethodCardlessEmi {
            cardlessEmi
          }
          ... on PaymentMethodPayLater {
            payLater
          }
        }
      }
      offset
      limit
      total
    }
  }
`);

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

export const PAYMENT_REFUND_QUERY = graphql(`
  query paymentRefundQuery($id: ID!) {
    paymentById(id: $id) {
      id
      amount {
        charged {
          value
          currency {
            code
          }
        }
        fee
        tax
      }
      refunds {
        amount {
          value
          currency {
            code
          }
        }
      }
    }
  }
`);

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
