/*
 * Works out what a merchant's money adds up to from payments, refunds and adjustments, and changes
 * those records on capture and refund. No balance is stored: each record is turned into signed
 * movements, and the balance is the sum of those whose source isn't in a settlement. Amounts of a
 * payment or refund are in the payment's currency until convert brings them into the merchant's
 * own. A new refund therefore affects the refundable amount, the payment's status and the balance
 * as soon as it is in the list.
 */
import type { SchemaType } from '../schemaTypes';
import { createId } from './ids';
import type { MerchantRecord, PaymentRecord, RefundRecord } from './records';
import type { WorldData } from './world';

export type Ledger = Pick<WorldData, 'payments' | 'refunds' | 'adjustments'>;

function sum(amounts: number[]) {
  return amounts.reduce((total, amount) => total + amount, 0);
}

export function getRefunds({ refunds }: Ledger, payment: PaymentRecord): RefundRecord[] {
  return refunds.filter(({ paymentId }) => paymentId === payment.id);
}

/** How much of a payment can still be refunded, in the payment's currency. */
export function getRefundableAmount(world: Ledger, payment: PaymentRecord): number {
  if (payment.status !== 'CAPTURED') return 0;
  // Refunds still in processing count as spent, so the same money can't be promised twice; a
  // failed one gives its amount back.
  const refunds = getRefunds(world, payment).filter(({ status }) => status !== 'FAILED');
  return payment.amount - sum(refunds.map(({ amount }) => amount));
}

export function getPaymentStatus(
  world: Ledger,
  payment: PaymentRecord,
): SchemaType<'PaymentStatusEnum'> {
  // REFUNDED is derived here and not written to the record, which stays CAPTURED. A partly
  // refunded payment also shows as CAPTURED.
  const isReturned = payment.status === 'CAPTURED' && getRefundableAmount(world, payment) === 0;
  return isReturned ? 'REFUNDED' : payment.status;
}

/** An amount of the payment's currency in the merchant's own. */
export function convert(payment: PaymentRecord, amount: number): number {
  // Uses the payment's own rate, so later rates don't matter. With 1000 converted to 83500, an
  // amount of 333 gives 27805.5, rounded to 27806.
  return Math.round((amount * payment.convertedAmount) / payment.amount);
}

/**
 * A change of the merchant's balance, in the merchant's currency and negative for money that
 * leaves.
 */
export type Movement = {
  /** The payment, refund or adjustment behind it. */
  sourceId: string;
  component: SchemaType<'SettlementBreakupComponentEnum'>;
  amount: number;
  createdAt: Date;
};

function getPaymentMovements(payment: PaymentRecord): Movement[] {
  if (payment.status !== 'CAPTURED') return [];
  const source = { sourceId: payment.id, createdAt: payment.createdAt };
  // The fee contains the tax, so the two are split to avoid charging the tax twice. For a payment
  // of 100000 in the merchant's currency, fee 2360 and tax 360 give movements of 100000, -2000 and
  // -360, which leaves 97640.
  const charges = convert(payment, payment.fee);
  const tax = convert(payment, payment.tax);
  return [
    { ...source, component: 'PAYMENT', amount: payment.convertedAmount },
    { ...source, component: 'FEE', amount: tax - charges },
    { ...source, component: 'TAX', amount: -tax },
  ];
}

function getRefundMovements(refund: RefundRecord, payment?: PaymentRecord): Movement[] {
  // A refund lowers the balance while it is still processing. Without its payment there is no rate
  // to convert by, so it yields nothing.
  if (refund.status === 'FAILED' || !payment) return [];
  const source = { sourceId: refund.id, createdAt: refund.createdAt };
  return [
    { ...source, component: 'REFUND', amount: -convert(payment, refund.amount) },
    { ...source, component: 'FEE', amount: -convert(payment, refund.fee) },
  ];
}

type Source = { id: string; merchantId: string };

/** The balance changes of those payments, refunds and adjustments for which `isChosen` is true. */
export function listMovements(world: Ledger, isChosen: (source: Source) => boolean): Movement[] {
  const findPayment = ({ paymentId }: RefundRecord) =>
    world.payments.find(({ id }) => id === paymentId);
  // Adjustments go in as they are, since their amounts are already signed and in the merchant's
  // currency. The last filter drops empty lines, such as the fee of a refund at normal speed.
  return [
    ...world.payments.filter(isChosen).flatMap(getPaymentMovements),
    ...world.refunds
      .filter(isChosen)
      .flatMap((refund) => getRefundMovements(refund, findPayment(refund))),
    ...world.adjustments.filter(isChosen).map(({ id, kind, amount, createdAt }) => ({
      sourceId: id,
      component: kind,
      amount,
      createdAt,
    })),
  ].filter(({ amount }) => amount !== 0);
}

export function addUp(movements: Movement[]): number {
  return sum(movements.map(({ amount }) => amount));
}

/**
 * The money that isn't part of a settlement. A failed settlement returns its money to the balance.
 */
export function getBalance(
  world: Ledger & Pick<WorldData, 'settlements'>,
  merchant: MerchantRecord,
): number {
  const settlements = world.settlements.filter(({ status }) => status !== 'FAILED');
  // Holds ids of payments, refunds and adjustments alike. A refund has its own id, so it still
  // lowers the balance after its payment was settled.
  const settledIds = new Set(settlements.flatMap(({ sourceIds }) => sourceIds));
  return addUp(
    listMovements(world, ({ id, merchantId }) => merchantId === merchant.id && !settledIds.has(id)),
  );
}

const FEE_RATE = 0.02;
const TAX_RATE = 0.18;

/** The fee includes the tax. */
export function getCharges(amount: number): { fee: number; tax: number } {
  // Rounds twice, to whole units each time: 12345 gives a charge of 247 and a tax of 44, so the
  // fee is 291.
  const charge = Math.round(amount * FEE_RATE);
  const tax = Math.round(charge * TAX_RATE);
  return { fee: charge + tax, tax };
}

/**
 * Changes the given record in place and works out the charges afresh from its amount.
 */
export function capture(payment: PaymentRecord) {
  Object.assign(payment, { status: 'CAPTURED', ...getCharges(payment.amount) });
}

/** The fee includes the tax. */
export const INSTANT_REFUND_FEE = 599;
/**
 * Already inside the fee above: 508 plus 18 percent of it, rounded, makes 599.
 */
export const INSTANT_REFUND_TAX = 91;

type RefundOrder = { amount: number; isInstant: boolean; comment?: string };

/**
 * Takes the amount as given, so callers have to compare it with getRefundableAmount first. An
 * instant refund is finished on creation; a normal one starts as PROCESSING, without a fee or a
 * processing time.
 */
export function refund(
  world: Ledger & { now: () => Date },
  payment: PaymentRecord,
  { amount, isInstant, comment }: RefundOrder,
): RefundRecord {
  const now = world.now();
  const record: RefundRecord = {
    id: createId('rfnd_'),
    merchantId: payment.merchantId,
    paymentId: payment.id,
    amount,
    fee: isInstant ? INSTANT_REFUND_FEE : 0,
    currency: payment.currency,
    status: isInstant ? 'PROCESSED' : 'PROCESSING',
    speed: {
      requested: isInstant ? 'OPTIMUM' : 'NORMAL',
      processed: isInstant ? 'INSTANT' : null,
    },
    notes: comment ? { comment } : {},
    createdAt: now,
    processedAt: isInstant ? now : null,
    rrn: null,
  };
  // Newest first, as with incoming payments.
  world.refunds.unshift(record);
  return record;
}
