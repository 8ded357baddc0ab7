import { string } from 'yup';
import type { Translate } from '#/i18n/i18n';

export const ACCOUNT_NUMBER = /^\d{9,18}$/;

/** The length of an Indian bank branch's code. */
export const BANK_IFSC_LENGTH = 11;

/** For the fields of the `BankDetailsCard`. */
export function createBankRules(t: Translate) {
  const text = string().trim().required(t('activation.required'));
  return {
    bankAccountNumber: text,
    ifsc: text.length(BANK_IFSC_LENGTH, t('bankDetailsSchema.ifscLength')),
  };
}
