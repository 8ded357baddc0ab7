import type { ComponentType } from 'react';
import { isCheckFailed } from '#/features/activation/record/activationRecord';
import { isNewlyActivated } from '#/features/onboarding/isNewlyActivated';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBankVerificationErrorCodeEnum } from '#/graphql/generated/enums';
import type { TextKey } from '#/i18n/TextKey';
import {
  BankAccountBlockedErrorIcon,
  BankAccountClosedErrorIcon,
  BankAccountErrorIcon,
  InvalidNbinErrorIcon,
  NreAccountErrorIcon,
} from '#/shared/bankVerification/bankErrorIcons';

/** What has come of a bank account: the bank refuses it, or it waits for the rest of the merchant's check. */
export type BankOutcome = 'refused' | 'activated' | 'accepted';

export function getBankOutcome(merchant: ActivationData): BankOutcome {
  if (isCheckFailed(merchant?.bank?.verificationStatus)) return 'refused';
  return isNewlyActivated(merchant?.activation?.status) ? 'activated' : 'accepted';
}

type Refusal = { Picture: ComponentType; title: TextKey; description: TextKey };

const WRONG_DETAILS: Refusal = {
  Picture: BankAccountErrorIcon,
  title: 'bankDetailsSchema.bankAccountErrorTitle',
  description: 'bankDetailsSchema.bankAccountErrorDescription',
};

const REFUSALS: { [Code in MerchantBankVerificationErrorCodeEnum]?: Refusal } = {
  ACCOUNT_BLOCKED_OR_FROZEN: {
    Picture: BankAccountBlockedErrorIcon,
    title: 'bankDetailsSchema.accountBlockedTitle',
    description: 'bankDetailsSchema.accountBlockedDescription',
  },
  NRE_ACCOUNT: {
    Picture: NreAccountErrorIcon,
    title: 'bankDetailsSchema.nreAccountTitle',
    description: 'bankDetailsSchema.nreAccountDescription',
  },
  ACCOUNT_CLOSED: {
    Picture: BankAccountClosedErrorIcon,
    title: 'bankDetailsSchema.bankAccountClosedTitle',
    description: 'bankDetailsSchema.bankAccountClosedDescription',
  },
  INVALID_BENEFICIARY_IFSC_CODE_OR_NBIN: {
    Picture: InvalidNbinErrorIcon,
    title: 'bankDetailsSchema.bankInvalidBinTitle',
    description: 'bankDetailsSchema.bankInvalidBinDescription',
  },
};

/** What to tell about a refusal. Any other code reads as wrong details. */
export function getErrorDataFromCode(
  code: MerchantBankVerificationErrorCodeEnum | null | undefined,
) {
  return (code && REFUSALS[code]) || WRONG_DETAILS;
}
