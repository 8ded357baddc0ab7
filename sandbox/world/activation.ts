import type { SchemaType } from '../schemaTypes';
import { isBeyondDoubt, isRefused } from './activationChecks';
import { getCurrency, toMoney } from './money';
import type { MerchantRecord } from './records';
import type { World } from './world';

type Status = SchemaType<'MerchantActivationStatusEnum'>;
type Milestone = SchemaType<'MerchantActivationMilestoneEnum'>;
type Reason = SchemaType<'MerchantClarificationReason'>;

const PAYMENT_LIMIT = 1_500_000;
const ACTIVE: Status[] = [
  'INSTANTLY_ACTIVATED',
  'P2PM_ACTIVATED',
  'ACTIVATED_MCC_PENDING',
  'ACTIVATED',
];

/**
 * The milestones in their order: the short form reaches the first, the halves of the long one the
 * others.
 */
const MILESTONES: Milestone[] = ['P2PM', 'L1_COMPLETED', 'L2_COMPLETED'];

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

type Comment = { reasonCode: string };
type Field = { value?: unknown; clarificationReasons?: Reason[] | null };

const isField = (value: unknown): value is Field =>
  isRecord(value) && 'clarificationReasons' in value;

/** An update replaces a field's value, and adds the merchant's comment to those of the reviewer. */
function answerField(field: Field = {}, input: unknown): Field {
  if (!isRecord(input)) return { ...field, value: input };
  const { clarificationReasons, ...answer } = input;
  const comments = (clarificationReasons ?? []) as Comment[];
  return {
    ...field,
    ...answer,
    clarificationReasons: [
      ...(field.clarificationReasons ?? []),
      ...comments.map(({ reasonCode }) => ({ comment: reasonCode, isCurrentClarification: false })),
    ],
  };
}

/** Lays what a form sent over the record; fields that it did not send stay as they are. */
export function applyForm(record: Record<string, unknown>, form: Record<string, unknown>) {
  for (const [name, input] of Object.entries(form)) {
    const current = record[name];
    if (Array.isArray(input)) {
      const fields = Array.isArray(current) ? current : [];
      record[name] = input.map((item, index) => answerField(fields[index], item));
    } else if (isField(current)) record[name] = answerField(current, input);
    else if (isRecord(current) && isRecord(input)) applyForm(current, input);
    else if (name in record) record[name] = input;
  }
}

export function isActive({ activation: { status } }: MerchantRecord) {
  return status !== null && ACTIVE.includes(status);
}

export function changeStatus({ activation }: MerchantRecord, status: Status, now: Date) {
  const { status: former, activationStatusChangeLogs: earlier } = activation;
  if (former === status) return;
  activation.status = status;
  if (former) activation.activationStatusChangeLogs = [...(earlier ?? []), former];
  // A submitted form opens again only for a reviewer's questions.
  activation.isFormLocked = activation.isFormSubmitted && status !== 'NEEDS_CLARIFICATION';
  activation.isActivated ||= ACTIVE.includes(status);
  if (activation.isActivated) activation.paymentsActivatedAt ??= now;
}

function closeQuestions(part: unknown) {
  if (typeof part !== 'object' || part === null) return;
  if ('isCurrentClarification' in part) part.isCurrentClarification = false;
  for (const inner of Object.values(part)) closeQuestions(inner);
}

/** Closes the reviewer's questions and sends the merchant back into the review. */
export function submitAnswers(merchant: MerchantRecord, now: Date) {
  closeQuestions(merchant);
  changeStatus(merchant, 'UNDER_REVIEW', now);
}

/** What the company does when a merchant finishes one of the forms. */
export function reachMilestone(merchant: MerchantRecord, milestone: Milestone, now: Date) {
  const { activation } = merchant;
  const reached = activation.milestone ? MILESTONES.indexOf(activation.milestone) : -1;
  if (MILESTONES.indexOf(milestone) < reached) return;
  activation.milestone = milestone;
  if (milestone === 'L1_COMPLETED') {
    activation.progressPercent = 50;
    activation.canSubmitForm = true;
    if (isBeyondDoubt(merchant)) changeStatus(merchant, 'INSTANTLY_ACTIVATED', now);
  }
  if (milestone === 'P2PM' && !isRefused(merchant.bank.verificationStatus)) {
    changeStatus(merchant, isBeyondDoubt(merchant) ? 'P2PM_ACTIVATED' : 'UNDER_REVIEW', now);
  }
  if (milestone === 'L2_COMPLETED') {
    Object.assign(activation, {
      progressPercent: 100,
      canSubmitForm: false,
      isFormSubmitted: true,
      documentsSubmittedAt: now,
    });
    changeStatus(merchant, 'UNDER_REVIEW', now);
  }
}

/** How much a merchant has received of the limit that holds until its documents are checked. */
export function getEscalations({ payments }: World, merchant: MerchantRecord) {
  const currency = getCurrency(merchant);
  const limit = toMoney(PAYMENT_LIMIT, currency);
  const transactionLimit = { paymentLimit: limit, settlementLimit: limit };
  const received = payments
    .filter(({ merchantId, status }) => merchantId === merchant.id && status === 'CAPTURED')
    .reduce((total, { convertedAmount }) => total + convertedAmount, 0);
  if (merchant.activation.status !== 'INSTANTLY_ACTIVATED' || received < PAYMENT_LIMIT) {
    return { __typename: 'MerchantActivationEscalationsNotBreached', transactionLimit };
  }
  return {
    __typename: 'MerchantActivationEscalationsBreached',
    id: `esc_${merchant.id}`,
    amount: toMoney(received, currency),
    escalationType: 'PAYMENT_BREACH',
    currentEscalationLimit: { threshold: limit, milestone: 'L1_COMPLETED' },
    transactionLimit,
  };
}
