/*
 * Checks the exact lines of getPaymentMethod, spaces included, with the texts of the app's own
 * i18n. Each row gives a type name, the fields of the method and the expected lines. Some rows
 * leave fields out or empty them to pin down what then remains.
 */
import { expect, test } from 'vitest';
import '#/i18n/laterTexts';
import type { PaymentMethod } from '#/graphql/Payment';
import i18n from '#/i18n/i18n';
import { getPaymentMethod, type MethodLine } from './getPaymentMethod';

/**
 * Base for the card and EMI rows; some spread it to override a field.
 */
const card = {
  id: 'card_1',
  name: 'Ravi Kumar',
  category: 'CONSUMER',
  type: 'CREDIT',
  isInternational: false,
  issuer: 'KESB',
  network: 'Visa',
  lastFourDigits: '4242',
};
const cardDetails = ['KESB Visa ending 4242', 'Name on the Card - Ravi Kumar'];
const amount = { value: 34_500, currency: { code: 'INR' } } as const;

// The odd spaces are part of the expectation. With a null category and isEmi false, the missing
// prefix and the missing category leave one space each, so the line starts with two. A rate of
// 1250 reads 12.5%, and a null rate leaves just the sign. The last row stands for a type unknown
// to the app and expects no lines.
test.each<[string, object, MethodLine[]]>([
  ['PaymentMethodCard', card, ['Consumer Domestic Credit Card', ...cardDetails, 'card_1']],
  [
    'PaymentMethodCard',
    { category: 'BUSINESS', type: 'UNKNOWN', isInternational: true, lastFourDigits: '4242' },
    ['Business International  Card', '  ending 4242', 'Name on the Card - ', ''],
  ],
  [
    'PaymentMethodEmi',
    { card: { ...card, isEmi: true }, emi: { duration: 6, rate: 1250, amount } },
    [
      'EMI on Consumer Domestic Credit',
      ...cardDetails,
      { text: '6 Months Emi at 12.5% ', amount },
      'card_1',
    ],
  ],
  [
    'PaymentMethodEmi',
    { card: { ...card, category: null, isEmi: false }, emi: { duration: 3, rate: 1500 } },
    ['  Domestic Credit', ...cardDetails, '3 Months Emi at 15% ', 'card_1'],
  ],
  [
    'PaymentMethodEmi',
    { card, emi: { duration: 3, rate: null } },
    [' Consumer Domestic Credit', ...cardDetails, '3 Months Emi at % ', 'card_1'],
  ],
  [
    'PaymentMethodBankTransfer',
    {
      virtualAccount: { id: 'va_1', description: 'Advance' },
      payerBankAccount: { name: 'Ravi Kumar', accountNumber: 'XX7788', ifsc: 'KAVB0000456' },
    },
    [
      'Bank Transfer',
      'Advance',
      'Virtual Account ID - va_1',
      'Payer Name - Ravi Kumar',
      'Payer Account - XX7788',
      'Payer IFSC - KAVB0000456',
    ],
  ],
  [
    'PaymentMethodBankTransfer',
    { virtualAccount: null, payerBankAccount: { name: 'Ravi Kumar', ifsc: '' } },
    ['Bank Transfer', 'Payer Name - Ravi Kumar'],
  ],
  ['PaymentMethodUPITransfer', { vpa: 'ravi@okbank' }, ['UPI', 'Payer UPI ID : ravi@okbank']],
  ['PaymentMethodUPITransfer', { vpa: null }, ['UPI']],
  ['PaymentMethodApp', { provider: 'shopapp' }, ['App shopapp']],
  ['PaymentMethodNetBanking', { bankName: 'Kaveri Bank' }, ['Kaveri Bank Netbanking']],
  ['PaymentMethodWallet', { wallet: '' }, ['Wallet']],
  ['PaymentMethodPayLater', { payLater: 'laterpay' }, ['laterpay Pay Later']],
  ['PaymentMethodCardlessEmi', { cardlessEmi: 'easyemi' }, ['easyemi Cardless Emi']],
  ['PaymentMethodEmandate', { emandate: 'Kaveri Bank' }, ['Kaveri Bank Emandate']],
  ['PaymentMethodOfNextYear', {}, []],
])('%s with %j', (__typename, details, lines) => {
  // The cast is needed because rows may hold just some of a method's fields, and one names a type
  // outside the union.
  const method = { __typename, ...details } as PaymentMethod;
  expect(getPaymentMethod(method, i18n.t)).toEqual(lines);
});
