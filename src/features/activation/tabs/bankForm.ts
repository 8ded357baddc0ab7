/*
 * Turns the bank and company fields of a record into form values, builds the yup rules for them
 * and works out what a save sends. The save compares the answers with a fresh read of the same
 * record, so the form's values have to keep the shape of that read.
 */
import { object } from 'yup';
import { createBankRules } from '#/features/activation/fields/bankRules';
import { createCompanyRules } from '#/features/activation/fields/companyRules';
import {
  getChangedAndValidFields,
  readFields,
  readStoredValue,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import { getAccountOwner } from '#/features/activation/record/activationRecord';
import { TAB_FIELDS } from '#/features/activation/record/activationTabs';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';

type Fields = Record<string, unknown>;

export function readBankDetails(record: ActivationData) {
  // Only a stored empty string means that there is no GSTIN; a value that is missing leaves this
  // false.
  const hasNoGstin = readStoredValue(record, 'gstin') === '';
  return { ...readFields(record, TAB_FIELDS.bankAndCompanyDetails), hasNoGstin };
}

export function createBankTabRules(
  t: Translate,
  type: MerchantBusinessTypeEnum | null | undefined,
) {
  return object({ ...createBankRules(t), ...createCompanyRules(t, type) });
}

/** The form doesn't ask for the account holder's name, which follows from the business. */
export function getAccountHolder(record: ActivationData) {
  return readFields(record, ['beneficiaryName']).beneficiaryName || getAccountOwner(record);
}

/** The bank details to save; "no GSTIN" is saved as an empty one. */
export function getBankUpdate(record: ActivationData, values: Fields, errors: Fields) {
  const answers = {
    ...values,
    beneficiaryName: getAccountHolder(record),
    gstin: values.hasNoGstin ? '' : values.gstin,
  };
  const changes = getChangedAndValidFields(readBankDetails(record), answers, errors);
  // The flag is true among the changes only if it was just turned on, and the empty number then
  // goes out even if the comparison left it out.
  return toActivationUpdate(changes.hasNoGstin ? { ...changes, gstin: '' } : changes);
}
