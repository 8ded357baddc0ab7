/*
 * Builds the yup schema of the bank account form. The messages are translated while it is built,
 * so another language needs a new schema.
 */
import { object, ref, string } from 'yup';
import { SHORTEST_NAME } from '#/features/accountUpdates/bankAccount/bankAccountRules';
import { ACCOUNT_NUMBER, BANK_IFSC_LENGTH } from '#/features/activation/fields/bankRules';
import type { Translate } from '#/i18n/i18n';

export function createPennyTestRules(t: Translate) {
  const required = t('activation.required');
  // The confirmation extends this schema, so it is trimmed and checked for its format too:
  // '12345678' typed twice matches, yet both fields report the format.
  const accountNumber = string()
    .trim()
    .matches(ACCOUNT_NUMBER, t('bankDetailsSchema.bankAccountNumberRequiredCharacterLength'))
    .required(required);
  return object({
    bankAccountNumber: accountNumber,
    confirmBankAccountNumber: accountNumber.oneOf(
      [ref('bankAccountNumber')],
      t('bankAccountUpdate.differentAccountNumber'),
    ),
    ifsc: string()
      .trim()
      .length(BANK_IFSC_LENGTH, t('bankAccountUpdate.invalidIfsc'))
      .required(required),
    beneficiaryName: string()
      .trim()
      .min(SHORTEST_NAME, t('bankAccountUpdate.bankAccountUpdateV2BeneficaryNameErrorText'))
      .required(required),
  });
}
