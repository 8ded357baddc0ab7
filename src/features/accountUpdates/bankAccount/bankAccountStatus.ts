/*
 * Boils a bank account request and the presence of an account down to one status. The workflow is
 * asked first and its tests run in a fixed order, so the earliest match wins.
 */
import {
  isCustomerResponded,
  isNeedsClarification,
  isRequestUnderReview,
  isWorkFlowRejected,
  type SelfServeWorkflow,
} from '#/features/accountUpdates/selfServeWorkflow';

export const BankAccountStatusEnum = {
  VERIFIED: 'VERIFIED',
  UNDER_REVIEW: 'UNDER_REVIEW',
  NEEDS_CLARIFICATION: 'NEEDS_CLARIFICATION',
  REJECTED: 'REJECTED',
} as const;
export type BankAccountStatusEnum = keyof typeof BankAccountStatusEnum;

/** A question that the merchant has answered is under review, even while it still waits for an answer. */
export function getBankAccountStatus(
  workflow: SelfServeWorkflow | null,
  isAccountOnFile: boolean,
): BankAccountStatusEnum | undefined {
  if (workflow) {
    if (
      workflow.isRequestUnderBvsValidation ||
      isRequestUnderReview(workflow) ||
      isCustomerResponded(workflow)
    ) {
      return 'UNDER_REVIEW';
    }
    if (isNeedsClarification(workflow)) return 'NEEDS_CLARIFICATION';
    if (isWorkFlowRejected(workflow)) return 'REJECTED';
  }
  // Reached without a workflow, or with one that matched no test above: an account on file then
  // gives VERIFIED, and none gives undefined.
  return isAccountOnFile ? 'VERIFIED' : undefined;
}
