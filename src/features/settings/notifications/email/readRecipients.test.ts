/*
 * Checks how readRecipients splits, trims and judges a typed list of addresses.
 */
import { expect, test } from 'vitest';
import { readRecipients } from './readRecipients';

const required = { error: 'notificationSettings.emailRequiredText' };
const invalid = { error: 'notificationSettings.emailInvalidErrorText' };

// Order and duplicates survive. A lone comma splits into two empty parts, which makes the list
// invalid, not missing; a trailing comma leaves one such part.
test.each([
  ['  \n ', required],
  [' b@shop.example ,a@shop.example\n', { recipients: ['b@shop.example', 'a@shop.example'] }],
  ['a@shop.example, a@shop.example', { recipients: ['a@shop.example', 'a@shop.example'] }],
  [',', invalid],
  ['a@shop.example,', invalid],
  ['a@shop.example,,b@shop.example', invalid],
  ['a@shop.example; b@shop.example', invalid],
  ['a@shop.example b@shop.example', invalid],
])('%j', (text, read) => {
  expect(readRecipients(text)).toEqual(read);
});
