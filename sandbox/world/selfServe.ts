import type { SchemaType } from '../schemaTypes';

export type WorkflowKind = SchemaType<'MerchantSelfServeWorkflowEnum'>;
export type WorkflowRecord = SchemaType<'MerchantSelfServeWorkflow'>;

/** A merchant's request for a change that somebody at the company has to look at. */
export function createWorkflow(
  createdAt: Date,
  details: Partial<WorkflowRecord> = {},
): WorkflowRecord {
  return {
    isWorkflowExits: true,
    workflowStatus: 'OPEN',
    permission: null,
    bankAccountId: null,
    isRequestUnderBvsValidation: false,
    needsClarificationMessage: null,
    customerActions: null,
    rejectionReason: null,
    createdAt,
    rejectedAt: null,
    ...details,
  };
}

export function isOpen(workflow: WorkflowRecord | undefined) {
  return workflow?.workflowStatus === 'OPEN' || workflow?.workflowStatus === 'APPROVED';
}
