/*
 * Checks which texts pass as a phone number and how a number gets its country code.
 */
import { expect, test } from 'vitest';
import { isValidPhone, makePhoneNumber } from './phoneNumbers';

// The limits count digits alone: a plus with 15 digits passes, 16 digits fail. A trailing line
// break fails because `$` without the m flag matches just at the very end.
test.each([
  ['', true],
  ['12345678', true],
  ['+919876543210', true],
  ['+123456789012345', true],
  ['1234567', false],
  ['1234567890123456', false],
  ['abc12345678', false],
  ['+91 98765 43210', false],
  ['12345678\n', false],
])('%j is a phone number: %j', (text, isValid) => {
  expect(isValidPhone(text)).toBe(isValid);
});

test('a number is written out with its country code, India when none is known', () => {
  expect(makePhoneNumber({ countryCode: '+60', number: '123456789' })).toBe('+60123456789');
  expect(makePhoneNumber({ countryCode: '', number: '9876543210' })).toBe('+919876543210');
  expect(makePhoneNumber({ number: '9876543210' })).toBe('+919876543210');
});
