/*
 * Checks the contact rules field by field, each case changing a correct set of details and naming
 * the messages expected.
 */
import { expect, test } from 'vitest';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import { createContactRules } from './contactRules';

/**
 * The translator returns its key, so the expected messages do not depend on any language.
 */
const rules = createContactRules(((key: string) => key) as Translate);
const RIGHT = {
  contactName: 'Asha Rao',
  contactEmail: 'asha@loom.example',
  contactNumber: '9876543210',
};

// Each row holds the changes to `RIGHT` and the expected errors, without their common prefix. An
// empty object expects no error.
test.each([
  [{}, {}],
  [{ contactEmail: ' asha@loom.example ', contactNumber: ' 9876543210' }, {}],
  [{ contactEmail: ' ' }, { contactEmail: 'contactEmailRequired' }],
  [{ contactEmail: 'asha@loom' }, { contactEmail: 'contactEmailFormat' }],
  [{ contactNumber: '' }, { contactNumber: 'contactNumberFormat' }],
  [{ contactNumber: 'callme9876' }, { contactNumber: 'contactNumberFormat' }],
  [{ contactNumber: '98765432101' }, { contactNumber: 'contactNumberFormat' }],
  [{ contactName: 'Asha 2' }, { contactName: 'contactNameFormat' }],
])('%j is told %j', (changes, errors) => {
  const texts = Object.entries(errors).map(([field, key]) => [
    field,
    `contactDetailsValidationSchema.${key}`,
  ]);
  expect(findErrors(rules, { ...RIGHT, ...changes })).toEqual(Object.fromEntries(texts));
});
