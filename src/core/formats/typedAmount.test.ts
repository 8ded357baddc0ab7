import { expect, test } from 'vitest';
import { readTypedAmount, typePlainAmount } from './typedAmount';

test.each([
  ['12.5', 1250],
  ['19.99', 1999],
  ['1.15', 115],
  ['8.2', 820],
  ['4.35', 435],
  ['999999', 99_999_900],
  ['12.', 1200],
  ['.5', 50],
  ['007', 700],
  ['', undefined],
  ['.', undefined],
])('"%s", typed key by key, is %s in the lowest unit', (text, lowestUnits) => {
  const held = [...text].reduce((current, key) => typePlainAmount(current, current + key), '');
  expect(held).toBe(text);
  expect(readTypedAmount(held)).toBe(lowestUnits);
});

test.each(['1.234', '1.2.3', '9e9', '-5', '+5', '1,000', '0x10', ' 5', '٥'])(
  'an edit to "%s" is undone',
  (typed) => expect(typePlainAmount('5', typed)).toBe('5'),
);
