import { getDedupeStatus } from '#/features/activation/record/activationRecord';
import type { ActivationData } from '#/graphql/ActivationData';

/** What the company makes of a merchant who has told the first half. */
export type L1Outcome =
  'businessNotSupported' | 'kycUnderReview' | 'submitKycDetails' | 'paymentsEnabled';

/** Null until the company has decided. */
export function getL1Outcome(merchant: ActivationData): L1Outcome | null {
  const { milestone, dedupe, flow, isActivated, status } = merchant?.activation ?? {};
  if (milestone !== 'L1_COMPLETED') return null;
  const dedupeStatus = getDedupeStatus(dedupe);
  if (dedupeStatus === 'blocked') return 'businessNotSupported';
  if (dedupeStatus === 'partial_match' || flow?.domestic === 'GREYLIST') return 'submitKycDetails';
  return isActivated || status === 'INSTANTLY_ACTIVATED' ? 'paymentsEnabled' : null;
}
