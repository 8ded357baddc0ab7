/*
 * Supplies the people who pay in the sandbox and the ways in which they pay. `listMethods` picks
 * the methods by the merchant's country, and CUSTOMERS is keyed by the same country, so that payer
 * and method fit the shop. Both customer lists contain someone without an e-mail address, which
 * keeps that case in view.
 */
import type { SchemaType } from '../schemaTypes';
import type { MerchantRecord, PaymentRecord } from '../world/records';

/**
 * The other cards spread this one and override what differs. The EMI card and the Malaysian card
 * take ids of their own, so that different card details never share an id.
 */
export const CARD: SchemaType<'PaymentMethodCard'> = {
  id: 'card_Sandbox0000001',
  name: 'Ravi Kumar',
  lastFourDigits: '4242',
  network: 'Visa',
  issuer: 'KESB',
  type: 'CREDIT',
  category: 'CONSUMER',
  expiry: { month: 8, year: 2031 },
  isInternational: false,
  isEmi: false,
};

/** All ten payment methods, each as a customer of an Indian shop pays `amount` by it. */
const listIndianMethods = (
  shopName: string | null,
  amount: SchemaType<'Money'>,
  createdAt: Date,
): PaymentRecord['method'][] => [
  { __typename: 'PaymentMethodUPITransfer', vpa: 'ravi.kumar@okbank' },
  { __typename: 'PaymentMethodCard', ...CARD },
  { __typename: 'PaymentMethodUPITransfer', vpa: '9876512345@upi' },
  { __typename: 'PaymentMethodNetBanking', bankName: 'Kaveri Bank' },
  { __typename: 'PaymentMethodWallet', wallet: 'paywallet' },
  { __typename: 'PaymentMethodPayLater', payLater: 'laterpay' },
  { __typename: 'PaymentMethodCardlessEmi', cardlessEmi: 'easyemi' },
  { __typename: 'PaymentMethodEmandate', emandate: 'Kaveri Bank' },
  {
    __typename: 'PaymentMethodBankTransfer',
    id: 'bt_Sandbox000000001',
    mode: 'NEFT',
    bankReference: 'KAVB2300918273',
    amount,
    payerBankAccount: {
      id: 'ba_Sandbox000000001',
      name: 'Ravi Kumar',
      accountNumber: 'XXXXXX7788',
      ifsc: 'KAVB0000456',
      bankName: 'Kaveri Bank',
    },
    virtualAccount: {
      id: 'va_Sandbox000000001',
      name: shopName,
      description: 'Advance for the Diwali hampers',
      status: 'ACTIVE',
      amount: { paid: amount, expected: amount },
      notes: {},
      customer: null,
      dates: { createdAt, closeBy: null, closedAt: null },
    },
  },
  {
    __typename: 'PaymentMethodEmi',
    card: { ...CARD, id: 'card_Sandbox0000002', isEmi: true },
    emi: {
      duration: 6,
      rate: 1250,
      amount: { ...amount, value: Math.round((amount.value * 1.036) / 6) },
    },
  },
  { __typename: 'PaymentMethodApp', provider: 'shopapp' },
];

/**
 * None of these depends on the amount or the time, so one list serves all payments. Its objects
 * are shared: changing a method in place would change it for every payment that uses it.
 */
const MALAYSIAN_METHODS: PaymentRecord['method'][] = [
  { __typename: 'PaymentMethodNetBanking', bankName: 'Bank Selat' },
  {
    __typename: 'PaymentMethodCard',
    ...CARD,
    id: 'card_Sandbox0000004',
    name: 'Aisha Rahman',
    lastFourDigits: '1881',
    issuer: 'SELT',
  },
  { __typename: 'PaymentMethodWallet', wallet: 'paywallet' },
];

/**
 * Returns the full choice, not one method; the caller has to pick. The Indian list has eleven
 * entries for ten kinds, as UPI stands in it twice.
 */
export function listMethods(
  { country, name }: MerchantRecord,
  amount: SchemaType<'Money'>,
  createdAt: Date,
) {
  // Amount and time are not needed here, as no Malaysian method holds them.
  if (country === 'MY') return MALAYSIAN_METHODS;
  // Built anew for each call, because the bank transfer and the EMI carry the payment's own
  // amount. For 600,000 the instalment is 600,000 × 1.036 / 6 = 103,600, rounded to a whole unit.
  // A shop without a display name gives null as the name of the virtual account.
  return listIndianMethods(name.display ?? null, amount, createdAt);
}

/** They live where the shop is. */
export const CUSTOMERS: Record<MerchantRecord['country'], PaymentRecord['customer'][]> = {
  IN: [
    { email: 'ravi.kumar@mail.example', phone: '9876512345' },
    { email: 'meera.nair@mail.example', phone: '9876512346' },
    { email: 'john.dsouza@mail.example', phone: '9876512347' },
    { email: null, phone: '9876512348' },
    { email: 'arjun.reddy@mail.example', phone: '9876512349' },
    { email: 'fatima.sheikh@mail.example', phone: '9876512350' },
    { email: 'dev.rao@mail.example', phone: '9876512351' },
  ],
  MY: [
    { email: 'aisha.rahman@mail.example', phone: '1123456701' },
    { email: 'tan.meiling@mail.example', phone: '1123456702' },
    { email: null, phone: '1123456703' },
    { email: 'hafiz.ismail@mail.example', phone: '1123456704' },
    { email: 'siti.aminah@mail.example', phone: '1123456705' },
  ],
};
