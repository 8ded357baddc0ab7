import { isCheckFailed } from '#/features/activation/record/activationRecord';
import { isNewlyActivated } from '#/features/onboarding/isNewlyActivated';
import type { ActivationData } from '#/graphql/ActivationData';

/**
 * What comes of a bank account: the merchant may take payments, whatever its bank says, or else the
 * bank refuses the account, or it waits for the rest of the merchant's check.
 */
export type BankOutcome = 'activated' | 'refused' | 'accepted';

export function getBankOutcome(merchant: ActivationData): BankOutcome {
  if (isNewlyActivated(merchant?.activation?.status)) return 'activated';
  return isCheckFailed(merchant?.bank?.verificationStatus) ? 'refused' : 'accepted';
}
