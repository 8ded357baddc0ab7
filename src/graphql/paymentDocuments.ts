/*
 * Builds the documents for listing payments, showing one in full and capturing one. PaymentRow
 * feeds the list and PaymentSummary the details, so the two can change apart. They differ in how a
 * method is recognised: a row does not select __typename there, so its typed result is told apart
 * by the fields present, such as vpa or bankName, while the details can switch on __typename. EMI
 * and app methods have fields in the details only.
 */
import { graphql } from './graphql';

/** A payment as the lists have it. */
export const PaymentRow = graphql(`
  fragment PaymentRow on Payment {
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
`);

/**
 * Pages by offset: a limit of 25 with an offset of 50 skips the first 50 payments and asks for the
 * next 25. Both are required, and their types refuse a limit of 0 but allow an offset of 0. The
 * total tells whether more follow: at 60, 50 + 25 is past the end. The filters may be left out;
 * status takes several values, method just one.
 */
export const PAYMENTS_QUERY = graphql(
  `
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
 * Selects only the charged amount, while a row has the converted one too, so code that shows a
 * converted amount cannot work from this fragment.
 */
export const PaymentSummary = graphql(`
  fragment PaymentSummary on Payment {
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
`);

/**
 * Payment, PaymentRefund and PaymentMethod are all derived from this answer, so a field removed
 * here stops compiling wherever they are used to read it. A card's fields lie directly on a card
 * method but under card on an EMI one, and the two selections are written out separately, so a new
 * card field has to be added to both. Payment leaves out null, which the answer itself may hold.
 */
export const PAYMENT_BY_ID_QUERY = graphql(
  `
  query paymentById($id: ID!) {
    paymentById(id: $id) {
      ...PaymentSummary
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
`,
  [PaymentSummary],
);

/**
 * The answer brings no payment back, so by itself it changes neither status nor isCaptured in data
 * already loaded; for those the payment has to be asked for again.
 */
export const PAYMENT_CAPTURE_MUTATION = graphql(`
  mutation paymentCapture($id: ID!, $amount: MoneyInput!) {
    paymentCapture(id: $id, amount: $amount) {
      code
      success
      message
    }
  }
`);
