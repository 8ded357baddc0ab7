/*
 * Adds a rule for the holder's name to the shared bank rules.
 */
import { object, string } from 'yup';
import { createBankRules } from '#/features/activation/fields/bankRules';
import type { Translate } from '#/i18n/i18n';

/**
 * Inclusive: a name of four characters passes, one of three doesn't.
 */
export const SHORTEST_NAME = 4;

export function createBankAccountRules(t: Translate) {
  return object({
    ...createBankRules(t),
    beneficiaryName: string()
      .required(t('activation.required'))
      .min(SHORTEST_NAME, t('bankDetailsSchema.beneficiaryNameLength')),
  });
}
