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

/** Takes the proof of an account that could not be verified at once. */
export const BANK_DOCUMENT_UPLOAD = graphql(`
  mutation merchantBankAccountDocumentUpload($document: Upload!) {
    merchantBankAccountDocumentUpload(document: $document) {
      __typename
      ... on MerchantBankAccountDocumentUploadSuccessResponse {
        code
        success
        message
      }
      ... on MerchantBankAccountDocumentUploadFailureResponse {
        code
        success
        message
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
