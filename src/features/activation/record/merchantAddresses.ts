import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';

const ADDRESS_PARTS = ['Address', 'State', 'City', 'Pin'] as const;

type Place = 'Registered' | 'Operation';
type Fields = Record<string, unknown>;
type AddressFields = Record<`business${Place}${(typeof ADDRESS_PARTS)[number]}`, string>;

/** Whether both addresses are the same, which is also true while both are empty. */
export function isSameAddress(fields: AddressFields) {
  return ADDRESS_PARTS.every(
    (part) =>
      fields[`businessRegistered${part}`].trim() === fields[`businessOperation${part}`].trim(),
  );
}

function copyAddress(fields: Fields, from: Place, to: Place): Fields {
  const copies = ADDRESS_PARTS.map((part) => [
    `business${to}${part}`,
    fields[`business${from}${part}`],
  ]);
  return { ...fields, ...Object.fromEntries(copies) };
}

/** Copies the address to the other place of the record if the merchant was asked for one only. */
export function completeAddresses(
  fields: Fields,
  type: MerchantBusinessTypeEnum | null | undefined,
  hasSameAddress: boolean,
) {
  if (type === 'UNREGISTERED') return copyAddress(fields, 'Operation', 'Registered');
  return hasSameAddress ? copyAddress(fields, 'Registered', 'Operation') : fields;
}
