/*
 * Turns the two addresses of a record into form answers, builds the rules that judge them, and
 * turns them back into an update. Reading adds the flag hasSameAddress, which then steers the
 * rules, the PIN codes on show and the update. An individual is asked for the operation address; a
 * company for the registered one, and for the operation one too if they differ.
 */
import { object, type StringSchema, string } from 'yup';
import { createAddressRules, PIN_CODE } from '#/features/activation/fields/addressRules';
import {
  type ActivationField,
  readFields,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import { completeAddresses, isSameAddress } from '#/features/activation/record/merchantAddresses';
import type { ActivationData } from '#/graphql/ActivationData';
import type { Translate } from '#/i18n/i18n';

/**
 * The order matters: the four registered fields come first, because the operation fields are cut
 * off by position.
 */
const ADDRESS_FIELDS = [
  'businessRegisteredAddress',
  'businessRegisteredPin',
  'businessRegisteredCity',
  'businessRegisteredState',
  'businessOperationAddress',
  'businessOperationPin',
  'businessOperationCity',
  'businessOperationState',
] as const satisfies readonly ActivationField[];

/**
 * Holds the last four names, but its type still allows all eight, as slice on a tuple gives an
 * array of the whole union.
 */
export const OPERATION_FIELDS = ADDRESS_FIELDS.slice(4);

export function readAddresses(record: ActivationData) {
  const fields = readFields(record, ADDRESS_FIELDS);
  return { ...fields, hasSameAddress: isSameAddress(fields) };
}

export type AddressAnswers = ReturnType<typeof readAddresses>;

/**
 * A missing record or type gives false, so it is treated like a company.
 */
export function isIndividual(record: ActivationData) {
  return record?.business?.type?.value === 'UNREGISTERED';
}

/** An address that isn't asked for may hold anything. */
export function createAddressPageRules(t: Translate, record: ActivationData) {
  const rules = createAddressRules(t);
  const text = rules.businessRegisteredAddress;
  // Built on the text rule, so a PIN is checked for presence as well as for its pattern.
  const pin = text.matches(PIN_CODE, t('businessDetailsValidationSchema.invalidPinCode'));
  const anything = string().trim();
  /** All that an individual has to give while the record has two equal addresses, or none. */
  const anyPin = anything.matches(
    PIN_CODE,
    t('businessDetailsValidationSchema.invalidPincodeErrorMessage'),
  );

  // The type comes from the record, so this choice is made once, when the rules are built. The
  // flag is an answer that can change in the form, so the rule below chooses at each validation
  // and needs hasSameAddress among the values. For an individual with the flag set, the PIN '12'
  // fails and '400053' is enough.
  const ofRegistered = (rule: StringSchema) => (isIndividual(record) ? anything : rule);
  const ofOperation = (rule: StringSchema, otherwise = anything) =>
    rule.when('hasSameAddress', ([isSame]) => (isSame ? otherwise : rule));

  return object({
    businessRegisteredAddress: ofRegistered(text),
    businessRegisteredPin: ofRegistered(pin),
    businessRegisteredCity: ofRegistered(rules.businessRegisteredCity),
    businessRegisteredState: ofRegistered(rules.businessRegisteredState),
    businessOperationAddress: ofOperation(text),
    businessOperationPin: ofOperation(pin, isIndividual(record) ? anyPin : anything),
    businessOperationCity: ofOperation(rules.businessOperationCity),
    businessOperationState: ofOperation(rules.businessRegisteredState),
  });
}

/** The PIN codes that the page shows. */
export function getShownPins(record: ActivationData, { hasSameAddress }: AddressAnswers) {
  // The flag plays no part for an individual, whose registered address isn't asked for.
  if (isIndividual(record)) return ['businessOperationPin'] as const;
  return hasSameAddress
    ? (['businessRegisteredPin'] as const)
    : (['businessRegisteredPin', 'businessOperationPin'] as const);
}

/** Both addresses as a whole, whichever of their parts have changed. */
export function getAddressUpdate(
  record: ActivationData,
  { hasSameAddress, ...fields }: Partial<AddressAnswers>,
) {
  // The answers may be partial: a missing hasSameAddress counts as false, and the type tells
  // completeAddresses whose address to go by.
  const type = record?.business?.type?.value;
  return toActivationUpdate(completeAddresses(fields, type, hasSameAddress === true));
}
