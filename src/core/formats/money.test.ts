/*
 * Checks the conversion between main and lowest units, and how amounts, counts and texts that name
 * the rupee read in several currencies.
 */
import { expect, test } from 'vitest';
import {
  formatNumberToAmount,
  replaceRupee,
  splitAmount,
  toAmount,
  toLowestAmountDenomination,
  writeCount,
} from './money';

// 1.15 × 100 and 4.35 × 100 fall just short of a whole number in floating point, so cutting off
// instead of rounding would lose a unit.
test.each([
  [0, 0],
  [0.01, 1],
  [2.5, 250],
  [19.99, 1999],
  [1.15, 115],
  [4.35, 435],
  [99999999.99, 9999999999],
])('%d in the main unit is %d in the lowest, and back', (amount, lowestUnits) => {
  expect(toLowestAmountDenomination(amount)).toBe(lowestUnits);
  expect(toAmount(lowestUnits)).toBe(amount);
});

test.each([
  [undefined, '₹0'],
  [{ amount: 2000 }, '₹2,000'],
  [{ amount: 200000 }, '₹2,00,000'],
  [{ amount: 1234.5 }, '₹1,234.5'],
  [{ amount: 1234.567 }, '₹1,234.57'],
  [{ amount: 100, currency: 'USD' }, '$100'],
])('%o reads %s', (amount, text) => {
  expect(formatNumberToAmount(amount)).toBe(text);
});

// The minus goes before the currency sign, 9.999 is rounded up to 10.00, and JPY, which the table
// lacks, shows its code.
test.each([
  [1234567.5, 'INR', '₹12,34,567.50'],
  [1234567.5, 'SGD', 'S$1,234,567.50'],
  [-80, 'CAD', '-C$80.00'],
  [1500, 'PKR', '₨1,500.00'],
  [1500, 'HUF', 'Ft 1,500.00'],
  [1500, 'SEK', 'SEK 1,500.00'],
  [9.999, 'MYR', 'RM 10.00'],
  [5, 'JPY', 'JPY 5.00'],
])('%d in %s reads %s', (amount, currency, text) => {
  const { whole, decimals } = splitAmount(amount, currency, 2);
  // The table is written with plain blanks for legibility, but the sign is followed by a no-break
  // space.
  expect(`${whole}.${decimals}`).toBe(text.replace(' ', '\u00a0'));
  expect(splitAmount(amount, currency, 0).decimals).toBeUndefined();
});

// Zero is a known count and reads "0"; only undefined gives the dash.
test.each([
  [123456, 'INR', '1,23,456'],
  [123456, 'MYR', '123,456'],
  [0, 'INR', '0'],
  [undefined, 'INR', '-'],
])('%s payments of a merchant with %s read %s', (count, currency, text) => {
  expect(writeCount(count, currency)).toBe(text);
});

test.each([
  ['Rs. 1', 'INR', 'Rs. 1'],
  ['₹12', 'MYR', 'RM 12'],
  ['Rs. 1', 'MYR', 'RM 1'],
  ['The maximum INR limit', 'MYR', 'The maximum RM limit'],
])('%s about %s reads %s', (text, currency, result) => {
  expect(replaceRupee(text, currency).replace('\u00a0', ' ')).toBe(result);
});
