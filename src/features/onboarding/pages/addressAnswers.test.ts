/*
 * Tests the rules of the address page and the update that a save makes from its answers. The
 * fixtures are records of a company and of an individual, and answers read from records with no
 * address, one address or two. The first table pairs answers with the errors expected, the second
 * with the two addresses that should end up in the record.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import {
  type AddressAnswers,
  createAddressPageRules,
  getAddressUpdate,
  readAddresses,
} from './addressAnswers';

/**
 * Returns the key itself, so the expected errors are keys and don't depend on any wording.
 */
const t = ((key: string) => key) as Translate;
/**
 * The cast lets a record hold just the parts that these tests need.
 */
const createRecord = (type: string, address = {}) =>
  ({ business: { type: { value: type }, address } }) as ActivationData;

const company = createRecord('LLP');
const individual = createRecord('UNREGISTERED');

const hillRoad = {
  line1: { value: '4 Hill Road' },
  zipCode: { value: '400053' },
  city: { value: 'Mumbai' },
  state: { value: 'MH' },
};
const mgRoad = {
  line1: { value: '1 MG Road' },
  zipCode: { value: '560038' },
  city: { value: 'Bengaluru' },
  state: { value: 'KA' },
};
/**
 * No addresses count as equal ones, which is why a company that says nothing gets errors for the
 * registered address alone.
 */
const nothing = readAddresses(null);
/**
 * Equal addresses make hasSameAddress true here; the differing pair below makes it false.
 */
const one = readAddresses(createRecord('LLP', { registered: hillRoad, operation: hillRoad }));
const two = readAddresses(createRecord('LLP', { registered: hillRoad, operation: mgRoad }));

const required = 'activation.required';
const invalidPin = 'businessDetailsValidationSchema.invalidPinCode';

// Several cases hide a wrong value where it must not matter: '12' as the operation PIN while the
// addresses are the same, or as the registered PIN of an individual. Once an individual's two
// addresses differ, the whole operation address is judged, so an empty state is an error.
test.each<[string, ActivationData, AddressAnswers, object]>([
  [
    'nothing is said',
    company,
    nothing,
    {
      businessRegisteredAddress: required,
      businessRegisteredPin: required,
      businessRegisteredCity: required,
      businessRegisteredState: required,
    },
  ],
  ['one address', company, { ...one, businessOperationPin: '12' }, {}],
  ['two addresses', company, two, {}],
  [
    'two, and the second is wrong',
    company,
    { ...two, businessOperationPin: '056003', businessOperationCity: 'Ward 7' },
    {
      businessOperationPin: invalidPin,
      businessOperationCity: 'businessDetailsValidationSchema.invalidCity',
    },
  ],
  [
    'an individual says nothing',
    individual,
    nothing,
    { businessOperationPin: 'businessDetailsValidationSchema.invalidPincodeErrorMessage' },
  ],
  [
    'an individual, of whom a PIN code is enough',
    individual,
    { ...nothing, businessOperationPin: '400053' },
    {},
  ],
  [
    'an individual whose addresses differed',
    individual,
    { ...two, businessRegisteredPin: '12', businessOperationState: '' },
    { businessOperationState: required },
  ],
])(
  'only an address that the merchant sees has to be right: %s',
  (_case, record, fields, errors) => {
    expect(findErrors(createAddressPageRules(t, record), fields)).toEqual(errors);
  },
);

// The source of the copy depends on the type: a company's registered address fills both places, an
// individual's operation address does. So the same answers give Hill Road and MG Road for the
// company, but MG Road twice for the individual.
test.each<[string, ActivationData, AddressAnswers, [object, object]]>([
  ['the only one of a company', company, { ...two, hasSameAddress: true }, [hillRoad, hillRoad]],
  ['both of a company', company, two, [hillRoad, mgRoad]],
  ['the only one of an individual', individual, two, [mgRoad, mgRoad]],
])(
  'a save fills both places of the record: %s',
  (_case, record, fields, [registered, operation]) => {
    expect(getAddressUpdate(record, fields)).toEqual({
      business: { address: { registered, operation } },
    });
  },
);
