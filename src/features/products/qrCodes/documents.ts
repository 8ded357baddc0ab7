/*
 * Holds the GraphQL mutation that makes a QR code and the query that lists codes. `newQrCode`
 * takes the variables of the first and the entries of the second as its types, so changes here
 * reach its checks.
 */
import { graphql } from '#/graphql/graphql';

/**
 * The answer is either a success with the code or a failure with only `code`, `success` and
 * `message`. The fields chosen under `qrCode` are the same as in the list below and should change
 * together, since `newQrCode` treats a code from either as one type.
 */
export const CREATE_QR_CODE_MUTATION = graphql(`
  mutation qrCodeCreate(
    $type: QRCodeTypeEnum!
    $isFixedAmount: Boolean!
    $name: String
    $description: String
    $usage: QRCodeUsageEnum!
    $amount: MoneyInput
  ) {
    qrCodeCreate(
      type: $type
      isFixedAmount: $isFixedAmount
      name: $name
      description: $description
      usage: $usage
      amount: $amount
    ) {
      ... on QRCodeCreateSuccessResponse {
        __typename
        code
        success
        message
        qrCode {
          id
          imageURL
          description
          type
          usage
          status
          paymentDetails {
            paymentAmount {
              value
              currency {
                code
              }
            }
            paymentAmountReceived {
              value
              currency {
                code
              }
            }
            paymentsReceivedCount
          }
          name
          isFixedAmount
          dates {
            createdAt
          }
        }
      }
      ... on QRCodeCreateFailureResponse {
        __typename
        code
        success
        message
      }
    }
  }
`);

/**
 * `newQrCode` passes the name `qrCodes` to `reloadQueries`, so renaming the operation means
 * changing it there too.
 */
export const GET_QR_CODES = graphql(`
  query qrCodes(
    $fromDate: DateTime
    $toDate: DateTime
    $limit: PositiveInt
    $offset: NonNegativeInt
  ) {
    qrCodes(fromDate: $fromDate, toDate: $toDate, limit: $limit, offset: $offset) {
      limit
      offset
      total
      qrCodes {
        id
        name
        usage
        type
        imageURL
        status
        dates {
          createdAt
        }
        paymentDetails {
          paymentAmount {
            value
            currency {
              code
            }
          }
          paymentsReceivedCount
          paymentAmountReceived {
            value
            currency {
              code
            }
          }
        }
        description
        isFixedAmount
      }
    }
  }
`);
