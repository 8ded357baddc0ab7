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

/** A question that the merchant has answered, and that is asked again, waits for the merchant. */
export function getGstStatus(
  workflow: SelfServeWorkflow | null,
  gstin: string | null | undefined,
): GstStatusEnum {
  if (workflow) {
    if (workflow.isRequestUnderBvsValidation) return 'UNDER_REVIEW';
    if (isNeedsClarification(workflow)) return 'NEEDS_CLARIFICATION';
    if (isWorkFlowRejected(workflow)) return 'REJECTED';
    if (isRequestUnderReview(workflow) || isCustomerResponded(workflow)) return 'UNDER_REVIEW';
  }
  return gstin ? 'VERIFIED' : 'NOT_ADDED';
}
