import type { SchemaType } from '../schemaTypes';
import { startOfDay } from '../world/days';
import { getCharges } from '../world/ledger';
import type { MerchantRecord, PaymentRecord, RefundRecord } from '../world/records';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

const CARD: SchemaType<'PaymentMethodCard'> = {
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

/** All ten kinds, as one customer of the shop or another pays `amount` by them. */
const listMethods = (amount: SchemaType<'Money'>, createdAt: Date): PaymentRecord['method'][] => [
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
      name: 'Lotus & Loom',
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

export const CUSTOMERS: PaymentRecord['customer'][] = [
  { email: 'ravi.kumar@mail.example', phone: '9876512345' },
  { email: 'meera.nair@mail.example', phone: '9876512346' },
  { email: 'john.dsouza@mail.example', phone: '9876512347' },
  { email: null, phone: '9876512348' },
  { email: 'arjun.reddy@mail.example', phone: '9876512349' },
];

const AMOUNTS = [49_900, 125_000, 9_950, 250_000, 75_050, 1_299_900, 19_900, 350_000];

const FAILURES: NonNullable<PaymentRecord['error']>[] = [
  {
    code: 'BAD_REQUEST_ERROR',
    description: 'Payment was cancelled by the customer',
    causedBy: 'customer',
  },
  {
    code: 'GATEWAY_ERROR',
    description: "The customer's bank did not answer in time",
    causedBy: 'bank',
  },
  {
    code: 'BAD_REQUEST_ERROR',
    description: 'The amount exceeds the limit of the business',
    causedBy: 'business',
  },
  { code: 'SERVER_ERROR', description: 'The payment could not be processed', causedBy: 'others' },
];

function getStatus(index: number): PaymentRecord['status'] {
  if (index % 9 === 4) return 'FAILED';
  if (index % 11 === 2) return 'AUTHORIZED';
  if (index % 40 === 18) return 'CREATED';
  if (index % 40 === 19) return 'PENDING';
  return 'CAPTURED';
}

export function pick<Item>(list: Item[], index: number): Item {
  return list[index % list.length] as Item;
}

function createPayment(merchant: MerchantRecord, index: number, createdAt: Date): PaymentRecord {
  const status = getStatus(index);
  const amount = pick(AMOUNTS, index);
  const currency = merchant.country === 'IN' ? 'INR' : 'MYR';
  const money = { value: amount, currency: { code: currency, name: null } } as const;
  const charges = status === 'CAPTURED' || status === 'AUTHORIZED' ? getCharges(amount) : {};
  return {
    id: `pay_${merchant.id.slice(0, 6)}${String(index).padStart(8, '0')}`,
    merchantId: merchant.id,
    amount,
    currency,
    convertedAmount: amount,
    fee: 0,
    tax: 0,
    ...charges,
    status,
    createdAt,
    description: index % 3 === 0 ? `Order #${1000 + index}` : null,
    notes: index % 4 === 0 ? { order_id: `LL-${1000 + index}` } : {},
    customer: pick(CUSTOMERS, index),
    method: pick(listMethods(money, createdAt), index),
    feeBearer: index === 24 ? 'CUSTOMER' : 'PLATFORM',
    error: status === 'FAILED' ? pick(FAILURES, Math.floor(index / 9)) : null,
  };
}

/**
 * Newest first, over the last forty days. The newest is ten minutes old, and two
 * lie on either side of a midnight, where days are easily mixed up: the last one
 * before the five newest, whose places are the same at any hour.
 */
export function createPayments(merchant: MerchantRecord, count: number, now: Date) {
  const beforeNewest = new Date(now.getTime() - 180 * MINUTE);
  const midnight = startOfDay(beforeNewest, merchant.country).getTime();
  const moments = Array.from({ length: count }, (_, index) => {
    if (index === 5) return midnight + MINUTE;
    if (index === 6) return midnight - MINUTE;
    const daysAgo = index < 5 ? 0 : (40 * index) / count;
    return now.getTime() - 10 * MINUTE - index * 35 * MINUTE * (index < 5 ? 1 : 0) - daysAgo * DAY;
  });
  return moments
    .map((moment, index) => createPayment(merchant, index, new Date(moment)))
    .sort((one, other) => other.createdAt.getTime() - one.createdAt.getTime());
}

const SALE_DAYS_AGO = 60;

/** What a shop took before those forty days: a payment a day, and 120 on the day of its sale. */
export function createEarlierPayments(merchant: MerchantRecord, now: Date): PaymentRecord[] {
  const daily = Array.from({ length: 40 }, (_, index) => (41 + index) * DAY);
  const sale = Array.from(
    { length: 119 },
    (_, index) => SALE_DAYS_AGO * DAY + (index + 10) * 10 * MINUTE,
  );
  return [...daily, ...sale]
    .toSorted((one, other) => one - other)
    .map((age, index) => {
      const payment = createPayment(merchant, 10_000 + index, new Date(now.getTime() - age));
      return { ...payment, status: 'CAPTURED', error: null, ...getCharges(payment.amount) };
    });
}

export function chargeInDollars(payment: PaymentRecord): PaymentRecord {
  return {
    ...payment,
    amount: 12_000,
    currency: 'USD',
    convertedAmount: 996_000,
    ...getCharges(12_000),
    method: {
      __typename: 'PaymentMethodCard',
      ...CARD,
      id: 'card_Sandbox0000003',
      name: 'Emily Clark',
      isInternational: true,
    },
  };
}

export function createRefund(
  payment: PaymentRecord,
  amount: number,
  status: RefundRecord['status'],
): RefundRecord {
  const createdAt = new Date(payment.createdAt.getTime() + 5 * MINUTE);
  const isProcessed = status === 'PROCESSED';
  return {
    id: payment.id.replace('pay_', 'rfnd_'),
    merchantId: payment.merchantId,
    paymentId: payment.id,
    amount,
    fee: 0,
    currency: payment.currency,
    status,
    speed: { requested: 'NORMAL', processed: isProcessed ? 'NORMAL' : null },
    notes: {},
    createdAt,
    processedAt: isProcessed ? createdAt : null,
    rrn: isProcessed ? '304817263541' : null,
  };
}

/** One that was asked for instantly, and took the normal way after all. */
export function createSlowedRefund(payment: PaymentRecord, amount: number): RefundRecord {
  const refund = createRefund(payment, amount, 'PROCESSED');
  return {
    ...refund,
    id: refund.id.replace('rfnd_', 'rfnd_slow'),
    speed: { requested: 'OPTIMUM', processed: 'NORMAL' },
    notes: { reason: 'One of the two arrived broken' },
  };
}
