/*
 * Holds the two mutations behind a clarification: the first stores a file and returns its id, the
 * second sends that id along with the comment. A refusal comes back as a response type of its own
 * with a message, not as a GraphQL error.
 */
import { graphql } from '#/graphql/graphql';

/**
 * A mutation, whatever its name says. Only the success type has documentUpload, so an id can be
 * read only after __typename has been told apart.
 */
export const MERCHANT_DOCUMENT_UPLOAD_QUERY = graphql(`
  mutation merchantDocumentUpload(
    $purpose: MerchantDocumentUploadPurposeEnum!
    $document: Upload!
  ) {
    merchantDocumentUpload(purpose: $purpose, document: $document) {
      __typename
      ... on MerchantDocumentUploadSuccessResponse {
        code
        success
        message
        documentUpload {
          id
        }
      }
      ... on MerchantDocumentUploadFailureResponse {
        code
        success
        message
      }
    }
  }
`);

/** Answers a reviewer's question. */
export const MERCHANT_SUBMIT_NEEDS_CLARIFICATION_MUTATION = graphql(`
  mutation merchantWorkflowClarificationSubmit(
    $clarificationReason: String!
    $documentIds: [ID]!
    $workflow: MerchantSelfServeWorkflowEnum!
  ) {
    merchantWorkflowClarificationSubmit(
      clarificationReason: $clarificationReason
      documentIds: $documentIds
      workflow: $workflow
    ) {
      __typename
      ... on MerchantWorkflowClarificationSubmitSuccessResponse {
        code
        success
        message
      }
      ... on MerchantWorkflowClarificationSubmitFailureResponse {
        code
        success
        message
      }
    }
  }
`);
