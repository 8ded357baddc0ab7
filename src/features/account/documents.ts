/*
 * Asks for the merchant's bank account, and selects its fields from a success response alone, so a
 * different answer brings none of them.
 */
import { graphql } from '#/graphql/graphql';

export const MERCHANT_BANK_ACCOUNT_DETAILS = graphql(`
  query merchantBankDetails {
    merchantBankDetails {
      ... on MerchantBankDetailsSuccessResponse {
        __typename
        code
        bank {
          bankAccountId
          ifsc
          accountNumber
          accountName
          bankName
          updatedAt
        }
      }
    }
  }
`);
