/*
 * Generates a shop's payments and refunds from a running index instead of chance. createPayments
 * lays out the moments of the recent days and createSale those of one older day; both hand index,
 * amount and moment to createPayment, which derives status, customer, method and notes from
 * remainders of the index. chargeInDollars and the refund functions take a finished payment and
 * return a new record, leaving their argument as it was.
 */
import { addDays, HOUR, MINUTE, startOfDay } from '../world/days';
import { getCharges } from '../world/ledger';
import { getCurrency } from '../world/money';
import type { MerchantRecord, PaymentRecord, RefundRecord } from '../world/records';
import { CARD, CUSTOMERS, listMethods } from './customers';

/** What each shop's customers pay, so that none is taken for another. */
const PRICES = {
  textiles: [
    49_900, 125_000, 9_950, 250_000, 75_050, 1_299_900, 19_900, 350_000, 219_900, 84_900, 645_000,
    39_900, 179_000, 529_900, 99_500, 312_500, 889_900, 64_900, 149_900, 475_000, 28_500, 235_050,
    715_000,
  ],
  tea: [
    18_000, 6_500, 24_050, 42_000, 9_000, 31_500, 12_000, 56_000, 15_500, 7_800, 88_000, 21_000,
    11_050, 34_000, 48_500, 13_600, 27_500,
  ],
  furniture: [
    1_850_000, 420_000, 2_640_000, 760_000, 1_120_000, 3_480_000, 590_000, 1_475_000, 230_000,
    4_150_000, 905_000,
  ],
  batik: [
    8_900, 15_900, 32_050, 4_500, 22_000, 12_900, 45_000, 6_800, 18_500, 27_900, 9_450, 38_800,
    14_200,
  ],
};

/**
 * Failed payments take these in turn: index 4 the first, 64 the second, 124 the third, 184 the
 * fourth, and 244 the first again.
 */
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

/**
 * The cases can't overlap: 4, 64, 124 and so on leave 4 or 24 when divided by 40, so the order of
 * the checks is free. Of the newest five payments, index 2 is authorised, index 4 failed and the
 * others are captured.
 */
function getStatus(index: number): PaymentRecord['status'] {
  if (index % 60 === 4) return 'FAILED';
  if (index % 40 === 2) return 'AUTHORIZED';
  if (index % 40 === 18) return 'CREATED';
  if (index % 40 === 19) return 'PENDING';
  return 'CAPTURED';
}

/**
 * Starts again at the front when the index runs past the end. The list must not be empty: the
 * remainder would be NaN, and the cast would hide the undefined from the compiler.
 */
export function pick<Item>(list: Item[], index: number): Item {
  return list[index % list.length] as Item;
}

function createPayment(
  merchant: MerchantRecord,
  { index, amount, createdAt }: { index: number; amount: number; createdAt: Date },
): PaymentRecord {
  const status = getStatus(index);
  const currency = getCurrency(merchant);
  const money = { value: amount, currency: { code: currency, name: null } } as const;
  // Other statuses keep the zero fee and tax below, because an empty object spreads nothing over
  // them.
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
    customer: pick(CUSTOMERS[merchant.country], index),
    method: pick(listMethods(merchant, money, createdAt), index),
    feeBearer: index === 24 ? 'CUSTOMER' : 'PLATFORM',
    error: status === 'FAILED' ? pick(FAILURES, Math.floor(index / 60)) : null,
  };
}

/** How many payments come in on each day of the week, relative to the average. */
const BUSTLE = [1, 0.6, 0.9, 0.7, 1.2, 1.5, 1.1];

/** A day's payments while the shop was open, latest first. */
function listMoments(midnight: Date, count: number) {
  // The shop is open for eleven hours from ten o'clock. Five payments fall at 21:00, 18:48, 16:36,
  // 14:24 and 12:12, so the first is at closing time and none is at opening time.
  const opening = midnight.getTime() + 10 * HOUR;
  return Array.from({ length: count }, (_, index) =>
    Math.round(opening + (11 * HOUR * (count - index)) / count),
  );
}

type Sales = {
  now: Date;
  /** On average. */
  paymentsADay: number;
  prices?: keyof typeof PRICES;
};

/**
 * Payments of the last ninety days, the newest first and ten minutes old. The sixth and seventh lie
 * on either side of midnight, where days are easily mixed up; the newest five stay the same at any
 * hour.
 */
export function createPayments(
  merchant: MerchantRecord,
  { now, paymentsADay, prices = 'textiles' }: Sales,
): PaymentRecord[] {
  // Without this, a shop with no sales would still get the seven fixed payments below.
  if (paymentsADay === 0) return [];
  // These are 10, 45, 80, 115 and 150 minutes old.
  const newest = Array.from({ length: 5 }, (_, index) => +now - (10 + index * 35) * MINUTE);
  // Going back three hours first keeps the list in order, as the fifth payment is only two and a
  // half hours old. At 01:00 this gives the start of yesterday, and the fifth payment, at 22:30,
  // still comes after it.
  const midnight = startOfDay(new Date(+now - 3 * HOUR), merchant.country);
  // Rounding up gives each day at least one payment: an average of 8 on a day of 0.6 makes 4.8,
  // and so 5. Day 0 is the one before that midnight, and its latest payment at 21:00 lies behind
  // the seventh at 23:59.
  const earlierDays = Array.from({ length: 90 }, (_, day) =>
    listMoments(addDays(midnight, -1 - day), Math.ceil(paymentsADay * pick(BUSTLE, day))),
  );
  return [...newest, +midnight + MINUTE, +midnight - MINUTE, ...earlierDays.flat()].map(
    (moment, index) =>
      createPayment(merchant, {
        index,
        amount: pick(PRICES[prices], index),
        createdAt: new Date(moment),
      }),
  );
}

/** What a shop took on the day of its sale, a hundred days ago. */
export function createSale(merchant: MerchantRecord, now: Date): PaymentRecord[] {
  // Runs backwards in steps of ten minutes, so the 120 payments cover nearly twenty hours, newest
  // first.
  return Array.from({ length: 120 }, (_, index) => {
    // The high index keeps these ids apart from those of createPayments, which counts from zero.
    const payment = createPayment(merchant, {
      index: 100_000 + index,
      amount: pick(PRICES.textiles, index),
      createdAt: new Date(+addDays(now, -100) - index * 10 * MINUTE),
    });
    // The index would leave some payments failed or pending; on this day all are captured, so the
    // error is cleared and the charges are set for each.
    return { ...payment, status: 'CAPTURED', error: null, ...getCharges(payment.amount) };
  });
}

/**
 * Keeps id, status and moment, and swaps the money and the card. 12,000 in dollars stands against
 * 996,000 converted, a rate of 83, and the charges are worked out on the dollar amount.
 */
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

/**
 * The id is the payment's with another prefix, so a second refund made here for the same payment
 * would share it. Only a processed refund has a processed speed, a time and an rrn.
 */
export function createRefund(
  payment: PaymentRecord,
  amount: number,
  status: RefundRecord['status'],
): RefundRecord {
  // Even the newest payment is ten minutes old, so its refund still lies in the past.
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

/** A refund that was asked for instantly but went the normal way. */
export function createSlowedRefund(payment: PaymentRecord, amount: number): RefundRecord {
  // Processed from the start, since it states a processed speed. The longer prefix lets it stand
  // beside an ordinary refund of the same payment.
  const refund = createRefund(payment, amount, 'PROCESSED');
  return {
    ...refund,
    id: refund.id.replace('rfnd_', 'rfnd_slow'),
    speed: { requested: 'OPTIMUM', processed: 'NORMAL' },
    notes: { reason: 'One of the two arrived broken' },
  };
}
