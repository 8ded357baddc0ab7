/*
 * Reads the details of a business into form values, builds the rules for PANs and addresses, and
 * works out what a save sends. It also names the fields needed before a first payment, which
 * depend on the business type.
 */
import { object } from 'yup';
import { createAddressRules } from '#/features/activation/fields/addressRules';
import { createPanRules } from '#/features/activation/fields/panRules';
import {
  getChangedAndValidFields,
  readFields,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import { TAB_FIELDS } from '#/features/activation/record/activationTabs';
import { completeAddresses, isSameAddress } from '#/features/activation/record/merchantAddresses';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';

type Fields = Record<string, unknown>;

export function readDetails(record: ActivationData) {
  const fields = readFields(record, TAB_FIELDS.businessDetails);
  // Worked out from the addresses that were read and not taken from a field of its own.
  return { ...fields, hasSameAddress: isSameAddress(fields) };
}

/**
 * The rules cover both addresses. Errors of a hidden one don't matter, as the save leaves it out.
 */
export function createDetailsRules(
  t: Translate,
  type: MerchantBusinessTypeEnum | null | undefined,
) {
  return object({ ...createPanRules(t, type), ...createAddressRules(t) });
}

/** What a save sends. */
export function getDetailsUpdate(record: ActivationData, values: Fields, errors: Fields) {
  // Values and errors go through the same completion. If only the values did, an invalid PIN
  // copied to the other address would have no error there and would be sent.
  const complete = (fields: Fields) =>
    completeAddresses(fields, record?.business?.type?.value, values.hasSameAddress === true);
  return toActivationUpdate(
    getChangedAndValidFields(readDetails(record), complete(values), complete(errors)),
  );
}

/** The fields that a merchant needs before its first payment. */
export function getFieldsForPayments(type: MerchantBusinessTypeEnum | null | undefined) {
  const ofEveryone = ['promoterPan', 'promoterPanName', 'billingLabel'] as const;
  // A type that is null or undefined is not among these, so it gets the longer list of a company.
  const isOnePerson =
    type === 'PROPRIETORSHIP' || type === 'UNREGISTERED' || type === 'UNREGISTERED_OLD';
  return isOnePerson ? ofEveryone : (['companyPan', 'businessName', ...ofEveryone] as const);
}
