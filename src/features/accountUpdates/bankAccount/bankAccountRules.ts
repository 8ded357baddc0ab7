import type { TFunction } from 'i18next';
import { object, string } from 'yup';
import { createBankRules } from '#/features/activation/fields/bankRules';

export const SHORTEST_NAME = 4;

export function createBankAccountRules(t: TFunction) {
  return object({
    ...createBankRules(t),
    beneficiaryName: string()
      .required(t('activation.required'))
      .min(SHORTEST_NAME, t('bankDetailsSchema.beneficiaryNameLength')),
  });
}
