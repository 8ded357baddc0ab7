/*
 * Checks the search against the real currency list, by code and by name.
 */
import { expect, it } from 'vitest';
import { currencyList } from '#/core/country/currencies';
import { filterCurrencies } from './filterCurrencies';

it.each([
  ['usd ', ['USD'], []],
  ['rupee', ['INR'], ['LKR', 'MUR', 'NPR', 'PKR', 'SCR']],
  ['franc', [], ['CHF']],
  ['xyz', [], []],
])('finds by "%s"', (text, frequent, others) => {
  // Codes are compared section by section, so a section without a match has to appear as an empty
  // list.
  const codes = filterCurrencies(currencyList, text).map(({ data }) =>
    data.map(({ code }) => code),
  );
  expect(codes).toEqual([frequent, others]);
});

it('shows everything before a search', () => {
  expect(filterCurrencies(currencyList, '')).toEqual(currencyList);
});
