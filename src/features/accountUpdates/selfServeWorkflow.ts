import type { ResultOf } from '#/graphql/graphql';
import type { MERCHANT_SELF_SERVE_WORKFLOW_QUERY } from './documents';

type StatusAnswer = ResultOf<
  typeof MERCHANT_SELF_SERVE_WORKFLOW_QUERY
>['merchantSelfServeWorkflowStatus'];

/** A merchant's request for a change that people at the company may have to verify. */
export type SelfServeWorkflow = NonNullable<
  Extract<StatusAnswer, { selfServeWorkflow: unknown }>['selfServeWorkflow']
>;

/** A request has no status of its own until the automatic validation has ended. */
function isInStatus(workflow: SelfServeWorkflow, statuses: SelfServeWorkflow['workflowStatus'][]) {
  return Boolean(
    !workflow.isRequestUnderBvsValidation &&
      workflow.isWorkflowExits &&
      workflow.workflowStatus &&
      statuses.includes(workflow.workflowStatus),
  );
}

const isOpen = (workflow: SelfServeWorkflow) => isInStatus(workflow, ['OPEN', 'APPROVED']);

function hasAskedAndStandsAt(
  workflow: SelfServeWorkflow,
  action: NonNullable<SelfServeWorkflow['customerActions']>[number],
) {
  return Boolean(
    isOpen(workflow) &&
      workflow.needsClarificationMessage &&
      workflow.customerActions?.includes(action),
  );
}

/** A reviewer waits for the merchant's answer. */
export function isNeedsClarification(workflow: SelfServeWorkflow) {
  return hasAskedAndStandsAt(workflow, 'AWAITING_CUSTOMER_RESPONSE');
}

export function isCustomerResponded(workflow: SelfServeWorkflow) {
  return hasAskedAndStandsAt(workflow, 'CUSTOMER_RESPONDED');
}

export function isRequestUnderReview(workflow: SelfServeWorkflow) {
  return isOpen(workflow) && !workflow.needsClarificationMessage;
}

export function isWorkFlowRejected(workflow: SelfServeWorkflow) {
  return isInStatus(workflow, ['REJECTED']);
}
