/*
 * Carries a merchant's request for a new bank account or GSTIN from its creation to a decision.
 * The wanted values wait in `merchant.wanted`, apart from the current ones, while a workflow
 * record holds the state of the request. An approval copies the wanted values over the current
 * ones and then closes the workflow.
 */
import type { SchemaType } from '../schemaTypes';
import { checkBankAccount } from './bankAccounts';
import { createId } from './ids';
import type { MerchantRecord } from './records';
import type { Decision } from './reviews';

export type WorkflowKind = SchemaType<'MerchantSelfServeWorkflowEnum'>;
export type WorkflowRecord = SchemaType<'MerchantSelfServeWorkflow'>;

/**
 * The bank account and GSTIN that the merchant last asked for, which count once they are approved.
 */
export type WantedDetails = {
  bankAccount?: { accountNumber: string; ifscCode: string; beneficiaryName: string };
  gstin?: string;
};

/** A merchant's request for a change that somebody at the company has to look at. */
export function createWorkflow(
  createdAt: Date,
  details: Partial<WorkflowRecord> = {},
): WorkflowRecord {
  // `details` is spread last, so a caller can start a workflow in any other state.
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

/**
 * APPROVED still counts as open, since a change that was carried out reads EXECUTED. A missing
 * workflow isn't open.
 */
export function isOpen(workflow: WorkflowRecord | undefined) {
  return workflow?.workflowStatus === 'OPEN' || workflow?.workflowStatus === 'APPROVED';
}

export function takeBankAccount(merchant: MerchantRecord, now: Date) {
  const { bank, wanted } = merchant;
  // Without a wanted account everything stays, including the account's id and date.
  if (!wanted.bankAccount) return;
  bank.accountName.value = wanted.bankAccount.beneficiaryName;
  bank.accountNumber.value = wanted.bankAccount.accountNumber;
  bank.ifsc.value = wanted.bankAccount.ifscCode.toUpperCase();
  // Runs once the new values are in place, because it gets them only through the merchant.
  checkBankAccount(merchant);
  merchant.bankAccountId = createId('ba_');
  merchant.bankAccountUpdatedAt = now;
}

/**
 * A missing or empty wanted GSTIN leaves the current one alone.
 */
export function takeGstin({ business, wanted }: MerchantRecord) {
  if (wanted.gstin) business.gstin.value = wanted.gstin;
}

const QUESTIONS: Record<WorkflowKind, string> = {
  MERCHANT_BANK_DETAILS_UPDATE: 'The name on the cheque can’t be read.',
  MERCHANT_UPDATE_GSTIN: 'Page 2 of the certificate is missing.',
};
const REASONS: Record<WorkflowKind, string> = {
  MERCHANT_BANK_DETAILS_UPDATE: 'The account belongs to another business.',
  MERCHANT_UPDATE_GSTIN: 'The GSTIN belongs to another business.',
};

/** Somebody at the company has looked at what the merchant wants to change. */
export function decideChange(
  merchant: MerchantRecord,
  kind: WorkflowKind,
  { decision, now }: { decision: Decision; now: Date },
) {
  const workflow = merchant.workflows[kind];
  // A workflow that was executed or rejected can't be decided again, so a repeated approval
  // doesn't give the account another id.
  if (!workflow || !isOpen(workflow)) return;
  switch (decision) {
    case 'ACTIVATED':
      if (kind === 'MERCHANT_UPDATE_GSTIN') takeGstin(merchant);
      else takeBankAccount(merchant, now);
      // Has to follow `takeBankAccount`, which sets the new `bankAccountId` that is recorded here.
      // For a GSTIN it is the id the merchant already had.
      Object.assign(workflow, {
        workflowStatus: 'EXECUTED',
        bankAccountId: merchant.bankAccountId,
      });
      break;
    case 'NEEDS_CLARIFICATION':
      // The status stays as it was, so the workflow remains open for a later approval or
      // rejection.
      Object.assign(workflow, {
        needsClarificationMessage: QUESTIONS[kind],
        customerActions: ['AWAITING_CUSTOMER_RESPONSE'],
      });
      break;
    case 'REJECTED':
      Object.assign(workflow, {
        workflowStatus: 'REJECTED',
        rejectionReason: REASONS[kind],
        rejectedAt: now,
      });
  }
}
