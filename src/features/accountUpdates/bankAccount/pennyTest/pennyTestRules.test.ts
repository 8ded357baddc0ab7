/*
 * Checks the form's rules through `findErrors` and the masking of a PAN, without a screen. The
 * translator hands back the key itself, so an expected error is simply the name of its text.
 */
import { expect, test } from 'vitest';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import { maskPan } from './maskPan';
import { createPennyTestRules } from './pennyTestRules';

const rules = createPennyTestRules(((key: string) => key) as Translate);
const MISMATCH = 'bankAccountUpdate.differentAccountNumber';
const FORMAT = 'bankDetailsSchema.bankAccountNumberRequiredCharacterLength';

test.each<[string, string, account: string | undefined, confirmation: string | undefined]>([
  ['123456789012', ' 123456789012 ', undefined, undefined],
  ['123456789012', '', undefined, MISMATCH],
  ['12345678', '12345678', FORMAT, FORMAT],
  ['1234 56789', '1234 56789', FORMAT, FORMAT],
  ['', '', FORMAT, FORMAT],
])('the number %j typed again as %j', (bankAccountNumber, confirmBankAccountNumber, ...errors) => {
  // The other fields hold valid values, and only the errors of the two numbers are compared.
  const values = { bankAccountNumber, confirmBankAccountNumber, ifsc: 'KESB0000123' };
  const found = findErrors(rules, { ...values, beneficiaryName: 'Asha' });
  expect([found.bankAccountNumber, found.confirmBankAccountNumber]).toEqual(errors);
});

// The fourth to the seventh character are masked, as far as the PAN reaches.
test.each([
  ['PQRST6789K', 'PQRXXXX89K'],
  ['PQRST', 'PQRXX'],
  ['PQ', 'PQ'],
  [undefined, ''],
])('the PAN %s shows as %s', (pan, masked) => {
  expect(maskPan(pan)).toBe(masked);
});
