import { expect, test } from 'vitest';
import { formatNumberToAmount, toAmount, toLowestAmountDenomination } from './money';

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
