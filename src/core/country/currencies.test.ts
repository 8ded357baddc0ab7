/*
 * Checks the lookups by country and currency code, with their fallbacks, and guards the currency
 * table against duplicates.
 */
import { expect, test } from 'vitest';
import { getCountryFromCode, getCurrencyFromCountryCode, India, Malaysia } from './countries';
import { currencyList, getCurrencyInfoByCode } from './currencies';

test('a stored country code leads to its country and currency, an unknown one to India', () => {
  // `toBe` asks for the very same object, because other lookups compare countries by identity.
  expect(getCountryFromCode('MY')).toBe(Malaysia);
  expect(getCountryFromCode('SG')).toBe(India);
  expect(getCountryFromCode(undefined)).toBe(India);
  expect(getCurrencyFromCountryCode('MY')).toBe('MYR');
  expect(getCurrencyFromCountryCode('SG')).toBe('INR');
});

test('currencies are found by their exact code, in both sections', () => {
  expect(getCurrencyInfoByCode('USD')).toMatchObject({ symbol: '$', name: 'US Dollar' });
  expect(getCurrencyInfoByCode('MYR')).toMatchObject({ symbol: 'RM', country: Malaysia });
  expect(getCurrencyInfoByCode('usd')).toBeUndefined();
});

test('no currency is offered twice', () => {
  const codes = currencyList.flatMap((section) => section.data.map((currency) => currency.code));
  expect(new Set(codes).size).toBe(codes.length);
  // The sizes are fixed on purpose of the check: a row added to or taken from a section fails here
  // until its number is changed.
  expect(currencyList.map((section) => section.data.length)).toEqual([4, 89]);
});
