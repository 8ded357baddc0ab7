import type { SchemaType } from '../schemaTypes';
import { changeStatus } from './activation';
import type { MerchantRecord } from './records';
import { isOpen, type WorkflowKind } from './selfServe';

type Field = { clarificationReasons: SchemaType<'MerchantClarificationReason'>[] | null };

export type Decision = 'ACTIVATED' | 'NEEDS_CLARIFICATION' | 'REJECTED';

/** A reviewer picks one of the company's standard questions, or writes one. */
function askAbout(field: Field, comment: string) {
  field.clarificationReasons = [
    ...(field.clarificationReasons ?? []),
    { comment, isCurrentClarification: true },
  ];
}

function askForMore({ contactPerson, business, bank, document }: MerchantRecord) {
  askAbout(contactPerson.phone, 'invalid_contact_number');
  askAbout(business.model, 'Who makes what you sell?');
  for (const website of business.websites) {
    if (website.value) askAbout(website, 'website_not_live');
  }
  askAbout(bank.accountNumber, 'unable_to_validate_acc_number');
  askAbout(document.aadharFront, 'The name can’t be read.');
}

/** Somebody at the company has read what the merchant sent. */
export function decide(merchant: MerchantRecord, decision: Decision, now: Date) {
  if (decision === 'NEEDS_CLARIFICATION') askForMore(merchant);
  changeStatus(merchant, decision, now);
}

const CHANGES: Record<WorkflowKind, string> = {
  MERCHANT_BANK_DETAILS_UPDATE: 'New bank account',
  MERCHANT_UPDATE_GSTIN: 'New GSTIN',
};

/** What waits for somebody at the company; without a `change` it is the merchant's papers. */
export function listReviews({ activation, workflows }: MerchantRecord) {
  const isPapersTurn = activation.status === 'UNDER_REVIEW' && activation.isFormSubmitted;
  const kinds = Object.keys(CHANGES) as WorkflowKind[];
  return [
    ...(isPapersTurn ? [{ about: 'Papers' }] : []),
    ...kinds
      .filter((change) => isOpen(workflows[change]))
      .map((change) => ({ about: CHANGES[change], change })),
  ];
}
