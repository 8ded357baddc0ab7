/*
 * Reduces the merchant's latest request and the GSTIN on file to one status. The request is asked
 * first, and the GSTIN counts only when no check on the request applies.
 */
import {
  isCustomerResponded,
  isNeedsClarification,
  isRequestUnderReview,
  isWorkFlowRejected,
  type SelfServeWorkflow,
} from '#/features/accountUpdates/selfServeWorkflow';

export const GstStatusEnum = {
  VERIFIED: 'VERIFIED',
  UNDER_REVIEW: 'UNDER_REVIEW',
  NEEDS_CLARIFICATION: 'NEEDS_CLARIFICATION',
  REJECTED: 'REJECTED',
  NOT_ADDED: 'NOT_ADDED',
} as const;
export type GstStatusEnum = keyof typeof GstStatusEnum;

/** An open question comes first, even if the merchant has answered an earlier one. */
export function getGstStatus(
  workflow: SelfServeWorkflow | null,
  gstin: string | null | undefined,
): GstStatusEnum {
  if (workflow) {
    // The checks below are all false during this validation, so without this line such a request
    // would pass for VERIFIED or NOT_ADDED.
    if (workflow.isRequestUnderBvsValidation) return 'UNDER_REVIEW';
    if (isNeedsClarification(workflow)) return 'NEEDS_CLARIFICATION';
    if (isWorkFlowRejected(workflow)) return 'REJECTED';
    if (isRequestUnderReview(workflow) || isCustomerResponded(workflow)) return 'UNDER_REVIEW';
  }
  // An EXECUTED request ends here too: with a GSTIN on file it gives VERIFIED.
  return gstin ? 'VERIFIED' : 'NOT_ADDED';
}
