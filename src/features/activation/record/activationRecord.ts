import type { ActivationData, MerchantEscalations } from '#/graphql/ActivationData';
import type {
  MerchantVerificationStatusEnum,
  UserRolePaymentsEnum,
} from '#/graphql/generated/enums';
import { type ActivationField, readStoredValue } from './activationFields';

/** What came of the company's search for merchants that look like this one. */
export type DedupeStatus = 'partial_match' | 'blocked' | 'passed';

type Dedupe = { isMatch?: boolean | null; isUnderReview?: boolean | null } | null | undefined;

export function getDedupeStatus(dedupe: Dedupe): DedupeStatus {
  // A match with another merchant only counts once the company has looked at it.
  if (!dedupe?.isMatch || dedupe.isUnderReview == null) return 'passed';
  return dedupe.isUnderReview ? 'partial_match' : 'blocked';
}

type Verification = MerchantVerificationStatusEnum | null | undefined;

const FAILED_CHECKS: readonly Verification[] = ['INCORRECT_DETAILS', 'NOT_MATCHED', 'FAILED'];

/** Whether a check has shown that a PAN or bank account is wrong. */
export function isCheckFailed(status: Verification) {
  return FAILED_CHECKS.includes(status);
}

/** The name that a bank account must have: the business's, or that of the person who is the business. */
export function getAccountOwner(activationData: ActivationData | undefined) {
  const { business, stakeholder } = activationData ?? {};
  const type = business?.type?.value;
  const isOnePerson = type === 'PROPRIETORSHIP' || type === 'UNREGISTERED';
  return (isOnePerson ? stakeholder : business)?.name?.value ?? '';
}

export function isPaymentsEnabled(activationData: ActivationData | undefined) {
  return activationData?.activation?.isActivated === true;
}

/** Whether the merchant has taken all that it may before its activation is complete. */
export function isFinalPaymentLimitBreached(escalations: MerchantEscalations | undefined) {
  if (escalations?.__typename !== 'MerchantActivationEscalationsBreached') return false;
  const limit = escalations.transactionLimit?.paymentLimit?.value;
  return limit !== undefined && Number(escalations.amount.value) >= Number(limit);
}

/** Whether the owner's PAN is still being checked, which can end at any moment. */
export function isUnRegisteredBusinessUnderAsyncPanVerification(
  activationData: ActivationData | undefined,
) {
  const status = activationData?.stakeholder?.panVerificationStatus;
  return (
    activationData?.business?.type?.value === 'UNREGISTERED' &&
    (status === 'INITIATED' || status === 'PENDING')
  );
}

/** Whether the forms are handed in or locked, and take no changes for now. */
export function isFormClosed(activationData: ActivationData | undefined) {
  const { isFormSubmitted, isFormLocked } = activationData?.activation ?? {};
  return Boolean(isFormSubmitted || isFormLocked);
}

/**
 * Whether the first half of the forms is submitted. The guided onboarding has a milestone of its own,
 * which comes before that.
 */
export function isL1Submitted(activationData: ActivationData | undefined) {
  const milestone = activationData?.activation?.milestone;
  return milestone === 'L1_COMPLETED' || milestone === 'L2_COMPLETED';
}

/** Whether the merchant has told enough to take payments, or to be asked for its documents. */
export function isL1Completed(activationData: ActivationData | undefined) {
  const { milestone, flow, dedupe } = activationData?.activation ?? {};
  return (
    milestone === 'L2_COMPLETED' ||
    flow?.domestic === 'GREYLIST' ||
    (milestone === 'L1_COMPLETED' && getDedupeStatus(dedupe) !== 'blocked')
  );
}

const hasAll = (activationData: ActivationData | undefined, fields: ActivationField[]) =>
  fields.every((field) => readStoredValue(activationData, field));

export function isBusinessAddressDetailsComplete(activationData: ActivationData | undefined) {
  return hasAll(activationData, [
    'businessRegisteredAddress',
    'businessRegisteredPin',
    'businessRegisteredCity',
    'businessRegisteredState',
  ]);
}

export function isBusinessOverViewComplete(activationData: ActivationData | undefined) {
  const isModelAsked = activationData?.activation?.flow?.domestic === 'GREYLIST';
  return (
    hasAll(activationData, [
      'billingLabel',
      'businessType',
      'businessParentCategory',
      'businessSubcategory',
    ]) &&
    (!isModelAsked || hasAll(activationData, ['businessModel']))
  );
}

type Role = UserRolePaymentsEnum | null | undefined;

function hasWebsite(activationData: ActivationData | undefined) {
  return Boolean(readStoredValue(activationData, 'businessWebsite'));
}

/** Only owners and admins connect the merchant's website, and only after the activation. */
function mayConnectWebsite(activationData: ActivationData | undefined, role: Role) {
  if (role !== 'OWNER' && role !== 'ADMIN') return false;
  const status = activationData?.activation?.status;
  return (
    status === 'INSTANTLY_ACTIVATED' ||
    status === 'ACTIVATED_MCC_PENDING' ||
    (status === 'ACTIVATED' && hasWebsite(activationData))
  );
}

export function getShowApiKeyOption(activationData: ActivationData | undefined, role: Role) {
  return mayConnectWebsite(activationData, role) && activationData?.hasApiKeyAccess === true;
}

export function getShowAssistOption(activationData: ActivationData | undefined, role: Role) {
  const isWebsiteUnderReview = hasWebsite(activationData) && !activationData?.hasApiKeyAccess;
  return mayConnectWebsite(activationData, role) && !isWebsiteUnderReview;
}
