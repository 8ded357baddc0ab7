/*
 * Checks the rules of the details tab and what a save sends. The first table lays single changes
 * over a complete set of answers and compares all errors found. The later tests run a whole save:
 * they read a record, lay the typed values over it, find the errors and build the update, so that
 * copying one address to the other is tested together with validation.
 */
import { expect, test } from 'vitest';
import { toActivationUpdate } from '#/features/activation/record/activationFields';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import { createDetailsRules, getDetailsUpdate, readDetails } from './detailsForm';

/**
 * Gives back the key itself, so the expected errors below are translation keys and not texts.
 */
const t = ((key: string) => key) as Translate;

/**
 * Passes every rule for a PRIVATE business. The fourth letter of a PAN tells its holder, C for a
 * company and P for a person, and the two addresses differ on purpose, as a later test relies on
 * it.
 */
const filled = {
  companyPan: 'AAACL1234F',
  businessName: 'Lotus and Loom',
  promoterPan: 'ABCPE1234F',
  promoterPanName: 'Asha Rao',
  billingLabel: 'Loom',
  businessRegisteredAddress: '1 MG Road',
  businessRegisteredState: 'KA',
  businessRegisteredCity: 'Bengaluru',
  businessRegisteredPin: '560038',
  businessOperationAddress: '7 Hill Road',
  businessOperationState: 'MH',
  businessOperationCity: 'Mumbai',
  businessOperationPin: '400053',
};
type Changes = Partial<typeof filled>;

const details = (key: string) => `businessDetailsValidationSchema.${key}`;
const badPan = details('invalidPanCard');
const required = 'activation.required';

// Each row has a title, a business type, the changes to the valid answers and the complete set of
// errors expected. A company PAN may be empty for PROPRIETORSHIP and UNREGISTERED, while an empty
// business name passes only in the UNREGISTERED row.
test.each<[string, MerchantBusinessTypeEnum, Changes, object]>([
  ['all is said', 'PRIVATE', {}, {}],
  ['blanks around a PAN', 'PRIVATE', { companyPan: ' aaacl1234f ' }, {}],
  ['no PAN', 'PRIVATE', { companyPan: '' }, { companyPan: details('panMinCharacters') }],
  ['a person’s PAN for a company', 'LLP', { companyPan: 'ABCPE1234F' }, { companyPan: badPan }],
  ['a company’s PAN for a person', 'LLP', { promoterPan: 'AAACL1234F' }, { promoterPan: badPan }],
  ['a proprietor without a company', 'PROPRIETORSHIP', { companyPan: '' }, {}],
  ['a proprietor’s shop', 'PROPRIETORSHIP', { businessName: '' }, { businessName: required }],
  ['an individual', 'UNREGISTERED', { companyPan: '', businessName: '' }, {}],
  [
    'a digit in a name',
    'PRIVATE',
    { businessName: 'Loom 2' },
    { businessName: details('businessNameFormat') },
  ],
  [
    'a long label',
    'PRIVATE',
    { billingLabel: 'x'.repeat(256) },
    { billingLabel: 'businessOverviewSchema.billingLabelMaxLengthAllowed' },
  ],
  [
    'an address of blanks',
    'PRIVATE',
    { businessOperationAddress: '  ' },
    { businessOperationAddress: required },
  ],
  [
    'a state that is none',
    'PRIVATE',
    { businessRegisteredState: 'XX', businessOperationState: '' },
    {
      businessRegisteredState: required,
      businessOperationState: details('operationalAddressStateRequired'),
    },
  ],
  [
    'a digit in a city',
    'PRIVATE',
    { businessRegisteredCity: 'Sector 7' },
    { businessRegisteredCity: details('invalidCity') },
  ],
  [
    'a PIN code that begins with 0',
    'PRIVATE',
    { businessRegisteredPin: '060038' },
    { businessRegisteredPin: details('invalidPinCode') },
  ],
])('%s', (_case, type, changes, errors) => {
  expect(findErrors(createDetailsRules(t, type), { ...filled, ...changes })).toEqual(errors);
});

/** A record has the shape of what is sent. */
const createRecord = (fields: object) =>
  toActivationUpdate({ ...fields }) as unknown as ActivationData;

/**
 * The nested form that the four flat address fields take in an update; it serves for either
 * address.
 */
const address = {
  line1: { value: '1 MG Road' },
  state: { value: 'KA' },
  city: { value: 'Bengaluru' },
  zipCode: { value: '560038' },
};

/** What a save sends once this was typed. */
function save(record: ActivationData, typed: Changes & { hasSameAddress?: boolean }) {
  // What was typed wins over the record, and hasSameAddress comes from the record unless a test
  // sets it.
  const values = { ...readDetails(record), ...typed };
  const rules = createDetailsRules(t, record?.business?.type?.value);
  return getDetailsUpdate(record, values, findErrors(rules, values));
}

const registeredAddress = {
  businessRegisteredAddress: '1 MG Road',
  businessRegisteredState: 'KA',
  businessRegisteredCity: 'Bengaluru',
  businessRegisteredPin: '560038',
};

test('a business that works where it is registered has its address in both places', () => {
  // No address is stored yet, and hasSameAddress starts out true for such a record, so typing the
  // registered address is enough to send both.
  const record = createRecord({ businessType: 'PRIVATE' });
  expect(save(record, registeredAddress)).toEqual({
    business: { address: { registered: address, operation: address } },
  });
  // The PIN "56" is invalid in the registered address, and its error is copied along with the
  // value. The PIN is therefore left out of both addresses, while the other three fields are still
  // sent.
  const { zipCode: _, ...valid } = address;
  expect(save(record, { ...registeredAddress, businessRegisteredPin: '56' })).toEqual({
    business: { address: { registered: valid, operation: valid } },
  });
  expect(save(record, { ...registeredAddress, hasSameAddress: false })).toEqual({
    business: { address: { registered: address } },
  });
});

test('so has an individual, who is asked for the address of work only', () => {
  const typed = {
    businessOperationAddress: '1 MG Road',
    businessOperationState: 'KA',
    businessOperationCity: 'Bengaluru',
    businessOperationPin: '560038',
  };
  // Here the copy runs the other way: the address of work was typed, and the registered one is
  // filled from it.
  expect(save(createRecord({ businessType: 'UNREGISTERED' }), typed)).toEqual({
    business: { address: { registered: address, operation: address } },
  });
});

test('two addresses stay two until the merchant says that they are one', () => {
  const record = createRecord({ ...filled, businessType: 'PRIVATE' });
  expect(readDetails(record).hasSameAddress).toBe(false);
  expect(save(record, {})).toEqual({});
  // The registered address replaces the one of work. Only the latter differs from the record, so
  // it alone is sent, and the flag itself is no part of the update.
  expect(save(record, { hasSameAddress: true })).toEqual({
    business: { address: { operation: address } },
  });
});
