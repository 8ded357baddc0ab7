/*
 * Checks which form values reach a save and where the update holds them. `save` chains the two
 * steps: the changed and valid fields are picked first and then put into the nested update.
 */
import { expect, test } from 'vitest';
import { getChangedAndValidFields, toActivationUpdate } from './activationFields';

const save = (initialValues: object, values: object, errors: object = {}) =>
  toActivationUpdate(getChangedAndValidFields({ ...initialValues }, { ...values }, { ...errors }));

test('a save takes what was changed and keeps its rules, without blanks around it', () => {
  // `contactName` is changed and loses its trailing blank, `gstin` is unchanged, `ifsc` is changed
  // but has an error, and `cin` is changed and valid. So two of the four are sent.
  const initialValues = { contactName: 'Asha', gstin: '', ifsc: 'KESB0000123', cin: 'U1' };
  const values = { contactName: 'Asha Rao ', gstin: '', ifsc: 'KESB', cin: 'U2' };
  expect(save(initialValues, values, { ifsc: 'IFSC must be 11 characters' })).toEqual({
    contactPerson: { name: { value: 'Asha Rao' } },
    business: { companyCin: { value: 'U2' } },
  });
  expect(save(initialValues, initialValues)).toEqual({});
});

test('each kind of value goes where the server keeps it', () => {
  // `businessCategory` is never sent as a value and `unheardOf` has no place, so both drop out.
  // The empty website is sent, because it differs from a missing initial value.
  const values = {
    contactNumber: '9876543210',
    businessCategory: 'ecommerce',
    businessSubcategory: 'fashion_and_lifestyle',
    businessWebsite: '',
    businessOperationState: 'KA',
    businessRegisteredPin: '560001',
    isAadharLinked: false,
    unheardOf: 'x',
  };
  expect(save({}, values)).toEqual({
    contactPerson: { phone: { value: { number: '9876543210' } } },
    business: {
      subCategory: { value: 'fashion_and_lifestyle' },
      websites: [{ value: '' }],
      address: {
        operation: { state: { value: 'KA' } },
        registered: { zipCode: { value: '560001' } },
      },
    },
    stakeholder: { isAadharLinked: false },
  });
});

test('answers to a reviewer go beside the fields and documents that they are about', () => {
  const reason = (reasonCode: string) => [{ reasonType: 'CUSTOM', reasonCode }];
  // The website and the answer about it merge into one entry of the list. The category's answer is
  // sent although its value never is, and the blank answer about the GSTIN is left out.
  const values = {
    businessWebsite: 'https://loom.example',
    businessWebsiteMerchantComment: 'It is online now.',
    businessCategoryMerchantComment: 'We sell cloth.',
    gstinMerchantComment: '   ',
    aadharFrontMerchantComment: 'A sharper picture',
  };
  expect(save({}, values)).toEqual({
    business: {
      websites: [
        { value: 'https://loom.example', clarificationReasons: reason('It is online now.') },
      ],
      category: { clarificationReasons: reason('We sell cloth.') },
    },
    document: { aadharFront: { clarificationReasons: reason('A sharper picture') } },
  });
});
