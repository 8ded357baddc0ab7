/*
 * Checks how typed amounts are read and what text customers receive. The messages are written with
 * the real English catalogue, so a change of wording there shows up here.
 */
import { expect, test, vi } from 'vitest';
import texts from '#/i18n/en/products.json';
import { getShareMessage, readRequestedAmount } from './shareMessage';

// Vitest lifts this above the imports, so shareMessage sees the fixed domain and the expected
// links don't depend on the build's settings.
vi.mock('#/platform/buildConfig', () => ({
  buildConfig: { PAYMENT_HANDLE_DOMAIN: 'pay.example', PAYMENT_HANDLE_URL: '' },
}));

// Number drops idle zeros and a trailing point. "0.99" is below 1, and "." gives NaN, which fails
// the comparison with 1 as well.
test.each([
  ['500', '500'],
  ['10.50', '10.5'],
  ['0019.99', '19.99'],
  ['7.', '7'],
  ['1', '1'],
  ['0.99', ''],
  ['.', ''],
  ['', ''],
])('"%s", as typed, asks for "%s"', (typed, requested) => {
  expect(readRequestedAmount(typed)).toBe(requested);
});

/**
 * Cuts the namespace off the key to find the sentence in the imported catalogue, in place of a
 * real translator.
 */
const write = (
  request: { amount: string; encryptedAmount?: string },
  businessLabel = 'Lotus & Loom',
  currency = 'INR',
) =>
  getShareMessage(
    request,
    { slug: 'lotus', businessLabel, currency },
    (key) => texts.paymentHandle[key.replace('paymentHandle.', '') as 'shareMessage'],
  );

test('customers are told what they pay, or that they choose', () => {
  expect(write({ amount: '500', encryptedAmount: 'aB-9_' })).toBe(
    'Payment of ₹500 requested by Lotus & Loom. Click the link to pay securely via Kestrane: https://pay.example/@lotus?amount=aB-9_',
  );
  // Here \s also accepts a no-break space between the sign and the digits.
  expect(write({ amount: '5', encryptedAmount: 'a' }, 'Batik Bay', 'MYR')).toMatch(
    /^Payment of RM\s5 requested by Batik Bay/,
  );
  expect(write({ amount: '' })).toBe(
    'Payment request from Lotus & Loom \nUse this link to enter the amount and pay securely via Kestrane: https://pay.example/@lotus',
  );
});

test('a shop whose name isn’t known is named by its link', () => {
  expect(write({ amount: '' }, '')).toMatch(/^Payment request from @lotus /);
});
