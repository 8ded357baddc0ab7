import type { TFunction } from 'i18next';
import { object } from 'yup';
import { createAddressRules } from '#/features/activation/fields/addressRules';
import { createPanRules } from '#/features/activation/fields/panRules';
import {
  getChangedAndValidFields,
  readFields,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import { REQUIRED_FIELDS } from '#/features/activation/record/activationTabs';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { ActivationData } from '#/shared/homeWidgets/HomeWidgetProps';

const ADDRESS_PARTS = ['Address', 'State', 'City', 'Pin'] as const;

type Place = 'Registered' | 'Operation';
type Fields = Record<string, unknown>;

export function readDetails(record: ActivationData) {
  const fields = readFields(record, REQUIRED_FIELDS.businessDetails);
  const hasSameAddress = ADDRESS_PARTS.every(
    (part) =>
      fields[`businessRegistered${part}`].trim() === fields[`businessOperation${part}`].trim(),
  );
  return { ...fields, hasSameAddress };
}

/** These judge both addresses. What they say of one that nobody sees is left aside by the save. */
export function createDetailsRules(
  t: TFunction,
  type: MerchantBusinessTypeEnum | null | undefined,
) {
  return object({ ...createPanRules(t, type), ...createAddressRules(t) });
}

function copyAddress(fields: Fields, from: Place, to: Place): Fields {
  const copies = ADDRESS_PARTS.map((part) => [
    `business${to}${part}`,
    fields[`business${from}${part}`],
  ]);
  return { ...fields, ...Object.fromEntries(copies) };
}

/** What a save sends. Who was asked for one address has it in both places of the record. */
export function getDetailsUpdate(record: ActivationData, values: Fields, errors: Fields) {
  const complete = (fields: Fields) => {
    if (record?.business?.type?.value === 'UNREGISTERED') {
      return copyAddress(fields, 'Operation', 'Registered');
    }
    return values.hasSameAddress ? copyAddress(fields, 'Registered', 'Operation') : fields;
  };
  return toActivationUpdate(
    getChangedAndValidFields(readDetails(record), complete(values), complete(errors)),
  );
}

/** Without these there is no first payment. A company also has to say what it is. */
export function getFieldsForPayments(type: MerchantBusinessTypeEnum | null | undefined) {
  const ofEveryone = ['promoterPan', 'promoterPanName', 'billingLabel'] as const;
  const isOnePerson =
    type === 'PROPRIETORSHIP' || type === 'UNREGISTERED' || type === 'UNREGISTERED_OLD';
  return isOnePerson ? ofEveryone : (['companyPan', 'businessName', ...ofEveryone] as const);
}
