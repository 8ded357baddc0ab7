/*
 * Maps the codes of a refused account to what the error screen shows. The verification screen
 * first asks isErrorCodeSupported whether a code has a screen of its own. The error screen then
 * reads its texts and icon through getErrorDataFromCode, which falls back instead of failing.
 */
import type { ComponentType } from 'react';
import type { TextKey } from '#/i18n/TextKey';
import {
  BankAccountBlockedErrorIcon,
  BankAccountClosedErrorIcon,
  BankAccountErrorIcon,
  InvalidBankAccountErrorIcon,
  InvalidNbinErrorIcon,
  NreAccountErrorIcon,
} from '#/shared/bankVerification/bankErrorIcons';

/** Why the bank refuses an account. */
export const BankAccountUpdateErrorCodeEnum = {
  INVALID_BENEFICIARY_ACCOUNT_NUMBER: 'KC03',
  ACCOUNT_BLOCKED: 'KC05',
  NRE_ACCOUNT: 'KC06',
  ACCOUNT_CLOSED: 'KC07',
  INVALID_ACCOUNT: 'KC27',
  INVALID_NBIN: 'KC40',
} as const;

/**
 * The union of the code values above, from 'KC03' to 'KC40'. As ERRORS is a full record over it, a
 * code added there won't compile until it has an entry here.
 */
type ErrorCode =
  (typeof BankAccountUpdateErrorCodeEnum)[keyof typeof BankAccountUpdateErrorCodeEnum];
type BankAccountError = { title: TextKey; subTitle: TextKey; Icon: ComponentType };

const ERRORS: Record<ErrorCode, BankAccountError> = {
  KC03: {
    title: 'bankAccountUpdate.invalidBeneficiaryTitle',
    subTitle: 'bankAccountUpdate.invalidBeneficiarySubTitle',
    Icon: BankAccountErrorIcon,
  },
  KC05: {
    title: 'bankAccountUpdate.accountBlockedTitle',
    subTitle: 'bankAccountUpdate.accountBlockedSubTitle',
    Icon: BankAccountBlockedErrorIcon,
  },
  KC06: {
    title: 'bankAccountUpdate.nreAccountTitle',
    subTitle: 'bankDetailsSchema.nreAccountDescription',
    Icon: NreAccountErrorIcon,
  },
  KC07: {
    title: 'bankAccountUpdate.accountClosedTitle',
    subTitle: 'bankAccountUpdate.accountClosedSubTitle',
    Icon: BankAccountClosedErrorIcon,
  },
  KC27: {
    title: 'bankAccountUpdate.invalidAccountTitle',
    subTitle: 'bankAccountUpdate.invalidAccountSubTitle',
    Icon: InvalidBankAccountErrorIcon,
  },
  KC40: {
    title: 'bankAccountUpdate.invalidNbinTitle',
    subTitle: 'bankAccountUpdate.invalidNbinSubTitle',
    Icon: InvalidNbinErrorIcon,
  },
};

/**
 * Looks at own keys alone, so an inherited name such as toString doesn't pass for a code. A true
 * result also narrows the type, which allows indexing ERRORS.
 */
export function isErrorCodeSupported(code: string | undefined): code is ErrorCode {
  return code !== undefined && Object.hasOwn(ERRORS, code);
}

/** What to tell about a refusal. Any other code reads as a wrong account number. */
export function getErrorDataFromCode(code: string | undefined) {
  // KC05 finds its own entry, while an unlisted code or undefined ends at KC03.
  return ERRORS[isErrorCodeSupported(code) ? code : 'KC03'];
}
