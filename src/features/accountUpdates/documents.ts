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
