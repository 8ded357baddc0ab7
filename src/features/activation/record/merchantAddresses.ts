import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';

const ADDRESS_PARTS = ['Address', 'State', 'City', 'Pin'] as const;

type Place = 'Registered' | 'Operation';
type Fields = Record<string, unknown>;
type AddressFields = Record<`business${Place}${(typeof ADDRESS_PARTS)[number]}`, string>;

/** Whether the business works where it is registered. So does one that has said neither. */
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

/** Who is asked for one address has it in both places of the record. */
export function completeAddresses(
  fields: Fields,
  type: MerchantBusinessTypeEnum | null | undefined,
  hasSameAddress: boolean,
) {
  if (type === 'UNREGISTERED') return copyAddress(fields, 'Operation', 'Registered');
  return hasSameAddress ? copyAddress(fields, 'Registered', 'Operation') : fields;
}
