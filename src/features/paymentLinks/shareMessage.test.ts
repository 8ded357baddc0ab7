/*
 * Checks the shared text against the real English sentence, so rewording the catalogue means
 * updating these expectations.
 */
import { expect, test } from 'vitest';
import texts from '#/i18n/en/paymentLinks.json';
import { getShareMessage } from './shareMessage';

const link = { url: 'https://pay.example/l/1', amount: '500', currencySymbol: '₹' };

// Without a name or description, the words "by" and "for" must vanish together with their spaces.
// `$&` is special in the replacement text of `String.replace`, yet has to come out unchanged.
test.each([
  [
    { ...link, description: 'Shoes' },
    'Lotus Traders',
    'Payment of ₹500 requested by Lotus Traders for Shoes. Click the link to pay: https://pay.example/l/1',
  ],
  [
    { ...link, description: '', currencySymbol: undefined },
    null,
    'Payment of 500 requested. Click the link to pay: https://pay.example/l/1',
  ],
  // What the merchant wrote is no pattern.
  [
    { ...link, description: '$& __VAR__' },
    'A & B',
    'Payment of ₹500 requested by A & B for $& __VAR__. Click the link to pay: https://pay.example/l/1',
  ],
])('%j by %s', (request, merchantName, message) => {
  expect(getShareMessage(texts.paymentLinks.shareMessage, request, merchantName)).toBe(message);
});
