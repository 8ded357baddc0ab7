/*
 * Runs amounts through the field's whole life: typed key by key, pasted at once, completed with
 * decimals and read in the lowest unit. A field that already holds "8" serves to tell a refused
 * edit from an accepted one.
 */
import { expect, test } from 'vitest';
import { toAmount, writeMoney } from './money';
import { completeAmount, readTypedAmount, typeAmount } from './typedAmount';

test.each([
  ['12.5', '12.5', 1250],
  ['19.99', '19.99', 1999],
  ['1.15', '1.15', 115],
  ['8.2', '8.2', 820],
  ['4.35', '4.35', 435],
  ['999999', '999999', 99_999_900],
  ['12.', '12.', 1200],
  ['.5', '0.5', 50],
  ['007', '7', 700],
  ['1,499.005', '1499.00', 149_900],
  ['', '', undefined],
])('"%s", typed key by key, is "%s" and %s in the lowest unit', (text, held, lowestUnits) => {
  // Each key is added to what the field kept, not to the raw text. In "1,499.005" the text "1," is
  // no amount, so the field stays "1" and goes on to "14"; the last 5 is cut as a third decimal.
  const typed = [...text].reduce((current, key) => typeAmount(current, current + key), '');
  expect(typed).toBe(held);
  expect(readTypedAmount(typed)).toBe(lowestUnits);
});

test.each([
  ['1,499.00', '1499.00'],
  ['₹12,34,567.89', '1234567.89'],
  ['12,34,56,78,901.23', '12345678901.23'],
  [' Rs. 1 499\n', '1499'],
  ['S$5', '5'],
  ['-0.5', '0.5'],
  ['.25', '0.25'],
  ['1.234', '1.23'],
])('"%s" is pasted as "%s"', (pasted, held) => {
  expect(typeAmount('8', pasted)).toBe(held);
});

test.each(['INR', 'MYR', 'USD', 'AED', 'AWG'])('an amount in %s can be copied', (code) => {
  const written = writeMoney({ value: 123_456_789, currency: { code } });
  expect(typeAmount('8', written)).toBe(String(toAmount(123_456_789)));
});

// The last group after a comma needs three digits, which refuses "1,5", and 16 digits exceed the
// longest amount of 15. `Number` would read "9e9" and "0x10", so the pattern has to stop them.
test.each([
  ['x', '-', ' ', '₹', '1.x', '1.2.3', '1..', '9e9', '0x10', '٥'],
  ['1,5', '1,49,9', '1.499,00', 'Order 1234', '1-499', '1234567890123456'],
])('what is no amount leaves the field as it was: %s, %s, …', (...texts) => {
  expect(texts.map((text) => typeAmount('8', text))).toEqual(texts.map(() => '8'));
});

test.each([
  ['', ''],
  ['12', '12.00'],
  ['12.', '12.00'],
  ['12.5', '12.50'],
  ['999999999999999', '999999999999999.00'],
])('"%s" is completed to "%s"', (text, completed) => {
  // Completing 15 digits gives 18 characters, over the limit for typing. Deleting one still works
  // because a long amount is refused just when it is longer than the current one.
  expect(completeAmount(text)).toBe(completed);
  // A completed amount can still be edited.
  expect(typeAmount(completed, completed.slice(0, -1))).toBe(completed.slice(0, -1));
});
