import { graphql } from '#/graphql/graphql';

export const MERCHANT_BANK_ACCOUNT_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      bank {
        accountNumber {
          value
        }
        ifsc {
          value
        }
      }
    }
  }
`);

/** An account that the bank refuses comes back as an error whose message begins with a code and a colon. */
export const UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION = graphql(`
  mutation merchantBankAccountUpdate(
    $ifscCode: String!
    $accountNumber: String!
    $beneficiaryName: String!
    $addressProofDocument: Upload
    $isSyncOnly: Boolean
  ) {
    merchantBankAccountUpdate(
      ifscCode: $ifscCode
      accountNumber: $accountNumber
      beneficiaryName: $beneficiaryName
      addressProofDocument: $addressProofDocument
      isSyncOnly: $isSyncOnly
    ) {
      __typename
      ... on MerchantBankAccountUpdateSuccessResponse {
        code
        success
        message
        isSyncFlow
        isWorkFlowCreated
        bankAccountDetails {
          ifscCode
          accountNumber
          beneficiaryName
        }
      }
      ... on MerchantBankAccountUpdateFailureResponse {
        code
        success
        message
      }
    }
  }
`);
