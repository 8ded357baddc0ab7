/*
 * Links each failure code to the texts and icon of the error sheet. One table serves both
 * functions: the first tells whether a code has an entry, the second fetches it and falls back to
 * wrong details.
 */
import type { ComponentType } from 'react';
import type { BankAccountUpdateErrorCodeEnum } from '#/features/accountUpdates/bankAccount/bankAccountErrors';
import type { TextKey } from '#/i18n/TextKey';
import { BankIcon, PersonIcon } from './pennyTestIcons';

/** Stands among the bank's codes for an account that the rupee didn't prove to be the merchant's. */
export const PENNY_TEST_FAILED = 'PENNY_TEST_FAILED';

type ErrorCode =
  | (typeof BankAccountUpdateErrorCodeEnum)[keyof typeof BankAccountUpdateErrorCodeEnum]
  | typeof PENNY_TEST_FAILED;
type PennyTestError = { title: TextKey; subTitle: TextKey; Icon: ComponentType };

/**
 * Shared by three codes and the fallback, so a change here shows in all four cases.
 */
const WRONG_DETAILS: PennyTestError = {
  title: 'bankAccountUpdate.invalidBeneficiaryOrAccountNumberOrIfscOrNbinTitleV2',
  subTitle: 'bankAccountUpdate.invalidBeneficiaryOrAccountNumberOrIfscOrNbinSubtitleV2',
  Icon: BankIcon,
};

/**
 * The Record type demands an entry for each code, so a code added to the enum doesn't compile
 * until it has one here.
 */
const ERRORS: Record<ErrorCode, PennyTestError> = {
  KC03: WRONG_DETAILS,
  KC05: {
    title: 'bankAccountUpdate.accountBlockedOrFrozenTitleV2',
    subTitle: 'bankAccountUpdate.accountBlockedOrFrozenSubtitleV2',
    Icon: PersonIcon,
  },
  KC06: {
    title: 'bankAccountUpdate.nreAccountNotSupportedTitleV2',
    subTitle: 'bankAccountUpdate.nreAccountNotSupportedSubtitleV2',
    Icon: BankIcon,
  },
  KC07: {
    title: 'bankAccountUpdate.accountClosedTitleV2',
    subTitle: 'bankAccountUpdate.accountClosedSubtitleV2',
    Icon: BankIcon,
  },
  KC27: WRONG_DETAILS,
  KC40: WRONG_DETAILS,
  PENNY_TEST_FAILED: {
    title: 'bankAccountUpdate.verificationFailureTitle',
    subTitle: 'bankAccountUpdate.verificationFailureInfo',
    Icon: BankIcon,
  },
};

/**
 * Looks at own keys only, so a name like toString is turned down. Case counts: KC05 passes, kc05
 * doesn't.
 */
export function isErrorCodeSupported(code: string | undefined): code is ErrorCode {
  return code !== undefined && Object.hasOwn(ERRORS, code);
}

/** What to tell about a failure. Any other code reads as wrong details. */
export function getErrorDataFromCode(code: string | undefined) {
  return isErrorCodeSupported(code) ? ERRORS[code] : WRONG_DETAILS;
}
