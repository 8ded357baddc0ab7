import type { TFunction } from 'i18next';
import { object, string } from 'yup';
import { createBankRules } from '#/features/activation/fields/bankRules';

const ACCOUNT_NUMBER = /^\d{9,18}$/;

export function createAccountRules(t: TFunction) {
  return object({
    ...createBankRules(t),
    bankAccountNumber: string()
      .required(t('activation.required'))
      .matches(ACCOUNT_NUMBER, t('bankDetailsSchema.bankAccountNumberRequiredCharacterLength')),
  });
}
