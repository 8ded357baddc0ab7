/*
 * Pins how addresses are shortened: the scheme and whatever stands before an `@` go, a long host
 * keeps its last 30 characters, and text that can't be parsed comes back unchanged.
 */
import { expect, test } from 'vitest';
import { formatAddress } from './formatAddress';

test.each([
  ['https://kestrane.example/docs?a=1', 'kestrane.example/docs?a=1'],
  ['https://kestrane.example@elsewhere.example/docs', 'elsewhere.example/docs'],
  [
    'https://dashboard.kestrane.example.sign-in.elsewhere.example/app',
    '…mple.sign-in.elsewhere.example/app',
  ],
  ['not an address', 'not an address'],
])('%s shows as %s', (url, address) => {
  expect(formatAddress(url)).toBe(address);
});
