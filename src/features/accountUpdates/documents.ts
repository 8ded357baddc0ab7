import { graphql } from '#/graphql/graphql';

/** Where a merchant's request for a change stands. */
export const MERCHANT_SELF_SERVE_WORKFLOW_QUERY = graphql(`
  query merchantSelfServeWorkflowStatus($workflow: MerchantSelfServeWorkflowEnum!) {
    merchantSelfServeWorkflowStatus(workflow: $workflow) {
      __typename
      ... on MerchantSelfServeWorkflowStatusSuccessResponse {
        code
        message
        success
        selfServeWorkflow {
          bankAccountId
          isWorkflowExits
          workflowStatus
          permission
          isRequestUnderBvsValidation
          rejectionReason
          needsClarificationMessage
          customerActions
          createdAt
          rejectedAt
        }
      }
      ... on MerchantSelfServeWorkflowStatusFailureResponse {
        code
        message
        success
      }
    }
  }
`);

export const MERCHANT_GSTIN_UPDATE_MUTATION = graphql(`
  mutation merchantGstinUpdate($gstin: String!, $gstinCertificate: Upload!) {
    merchantGstinUpdate(gstin: $gstin, gstinCertificate: $gstinCertificate) {
      __typename
      ... on MerchantGstinUpdateInSyncFlowResponse {
        code
        success
        message
        gstinUpdate {
          isSyncFlow
          isWorkFlowCreated
          gstin
        }
      }
      ... on MerchantGstinUpdateInSyncWorkFlowCreatedResponse {
        code
        success
        message
        gstinUpdate {
          isSyncFlow
          isWorkFlowCreated
          gstin
        }
      }
      ... on MerchantGstinUpdateAsyncFlowSuccessResponse {
        code
        success
        message
        gstinUpdate {
          isSyncFlow
          isWorkFlowCreated
          gstin
        }
      }
      ... on MerchantGstinUpdateFailureResponse {
        code
        success
        message
      }
    }
  }
`);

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
