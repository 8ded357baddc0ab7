import type { ActivationData, MerchantEscalations } from '#/shared/homeWidgets/HomeWidgetProps';

/** What came of the company's search for merchants that look like this one. */
export type DedupeStatus = 'partial_match' | 'blocked' | 'passed';

type Dedupe = { isMatch?: boolean | null; isUnderReview?: boolean | null } | null | undefined;

export function getDedupeStatus(dedupe: Dedupe): DedupeStatus {
  if (!dedupe?.isMatch) return 'passed';
  return dedupe.isUnderReview ? 'partial_match' : 'blocked';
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
