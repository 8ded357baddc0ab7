import { isCheckFailed } from '#/features/activation/record/activationRecord';
import { isNewlyActivated } from '#/features/onboarding/isNewlyActivated';
import type { ActivationData } from '#/graphql/ActivationData';

/** What has come of a bank account: the bank refuses it, or it waits for the rest of the merchant's check. */
export type BankOutcome = 'refused' | 'activated' | 'accepted';

export function getBankOutcome(merchant: ActivationData): BankOutcome {
  if (isCheckFailed(merchant?.bank?.verificationStatus)) return 'refused';
  return isNewlyActivated(merchant?.activation?.status) ? 'activated' : 'accepted';
}
