import type { TFunction } from 'i18next';
import { object, string } from 'yup';
import { ACCOUNT_NUMBER, createBankRules } from '#/features/activation/fields/bankRules';

export function createAccountRules(t: TFunction) {
  return object({
    ...createBankRules(t),
    bankAccountNumber: string()
      .required(t('activation.required'))
      .matches(ACCOUNT_NUMBER, t('bankDetailsSchema.bankAccountNumberRequiredCharacterLength')),
  });
}
