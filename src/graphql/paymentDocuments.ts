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

export const PAYMENT_BY_ID_QUERY = graphql(`
  query paymentById($id: ID!) {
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
      customer {
        phone {
          number
          countryCode
        }
        email
      }
      refunds {
        amount {
          currency {
            code
          }
          value
        }
        id
        notes
        status
        createdAt
        speed {
          processed
          requested
        }
      }
      error {
        code
        description
      }
      status
      isCaptured
      notes
      description
      createdAt
      method {
        __typename
        ... on PaymentMethodCard {
          id
          name
          lastFourDigits
          network
          type
          issuer
          isInternational
          isEmi
          expiry {
            month
            year
          }
          category
        }
        ... on PaymentMethodUPITransfer {
          vpa
        }
        ... on PaymentMethodEmi {
          card {
            id
            name
            lastFourDigits
            network
            type
            issuer
            isInternational
            isEmi
            expiry {
              month
              year
            }
            category
          }
          emi {
            duration
            rate
            amount {
              value
              currency {
                code
              }
            }
          }
        }
        ... on PaymentMethodBankTransfer {
          id
          mode
          bankReference
          amount {
            value
            currency {
              code
            }
          }
          payerBankAccount {
            id
            name
            ifsc
            bankName
            accountNumber
          }
          virtualAccount {
            id
            name
            status
            description
            amount {
              paid {
                value
                currency {
                  code
                }
              }
              expected {
                value
                currency {
                  code
                }
              }
            }
            notes
            customer {
              id
            }
            dates {
              closeBy
              closedAt
              createdAt
            }
          }
        }
        ... on PaymentMethodPayLater {
          payLater
        }
        ... on PaymentMethodCardlessEmi {
          cardlessEmi
        }
        ... on PaymentMethodEmandate {
          emandate
        }
        ... on PaymentMethodWallet {
          wallet
        }
        ... on PaymentMethodNetBanking {
          bankName
        }
        ... on PaymentMethodApp {
          provider
        }
      }
      feeBearer
    }
  }
`);

export const PAYMENT_CAPTURE_STATUS_QUERY = graphql(`
  query paymentById($id: ID!) {
    paymentById(id: $id) {
      id
      status
      isCaptured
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
      customer {
        phone {
          number
          countryCode
        }
        email
      }
    }
  }
`);
