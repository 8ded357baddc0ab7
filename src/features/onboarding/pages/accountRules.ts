/*
 * Builds the validation rules for a bank account by adding a stricter account number to the shared
 * bank rules.
 */
import { object, string } from 'yup';
import { ACCOUNT_NUMBER, createBankRules } from '#/features/activation/fields/bankRules';
import type { Translate } from '#/i18n/i18n';

export function createAccountRules(t: Translate) {
  // The account number has to follow the spread, or a shared rule of the same name would replace
  // it.
  return object({
    ...createBankRules(t),
    bankAccountNumber: string()
      .required(t('activation.required'))
      .matches(ACCOUNT_NUMBER, t('bankDetailsSchema.bankAccountNumberRequiredCharacterLength')),
  });
}
