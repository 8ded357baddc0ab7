import type { SchemaType } from '../schemaTypes';
import { createId } from './ids';
import type { MerchantRecord, PaymentRecord, RefundRecord } from './records';
import type { WorldData } from './world';

type Ledger = Pick<WorldData, 'payments' | 'refunds'>;

function sum(amounts: number[]) {
  return amounts.reduce((total, amount) => total + amount, 0);
}

export function getRefunds({ refunds }: Ledger, payment: PaymentRecord): RefundRecord[] {
  return refunds.filter(({ paymentId }) => paymentId === payment.id);
}

/** What can still be given back, in the payment's currency. */
export function getRefundableAmount(world: Ledger, payment: PaymentRecord): number {
  if (payment.status !== 'CAPTURED') return 0;
  const refunds = getRefunds(world, payment).filter(({ status }) => status !== 'FAILED');
  return payment.amount - sum(refunds.map(({ amount }) => amount));
}

export function getPaymentStatus(
  world: Ledger,
  payment: PaymentRecord,
): SchemaType<'PaymentStatusEnum'> {
  const isReturned = payment.status === 'CAPTURED' && getRefundableAmount(world, payment) === 0;
  return isReturned ? 'REFUNDED' : payment.status;
}

/** An amount of the payment's currency in the merchant's own. */
export function convert(payment: PaymentRecord, amount: number): number {
  return Math.round((amount * payment.convertedAmount) / payment.amount);
}

/** What came in, less fees, refunds and what was paid out to the merchant's bank. */
export function getBalance(world: Ledger, merchant: MerchantRecord): number {
  const payments = world.payments.filter(({ merchantId }) => merchantId === merchant.id);
  const paymentsById = new Map(payments.map((payment) => [payment.id, payment]));
  const received = payments
    .filter(({ status }) => status === 'CAPTURED')
    .map((payment) => convert(payment, payment.amount - payment.fee));
  const returned = world.refunds
    .filter(({ status }) => status !== 'FAILED')
    .map(({ paymentId, amount, fee }) => {
      const payment = paymentsById.get(paymentId);
      return payment ? convert(payment, amount + fee) : 0;
    });
  return sum(received) - sum(returned) - merchant.settledAmount;
}

const FEE_RATE = 0.02;
const TAX_RATE = 0.18;

/** The fee includes the tax. */
export function getCharges(amount: number): { fee: number; tax: number } {
  const charge = Math.round(amount * FEE_RATE);
  const tax = Math.round(charge * TAX_RATE);
  return { fee: charge + tax, tax };
}

export function capture(payment: PaymentRecord) {
  Object.assign(payment, { status: 'CAPTURED', ...getCharges(payment.amount) });
}

export const INSTANT_REFUND_FEE = 599;

type RefundOrder = { amount: number; isInstant: boolean; comment?: string };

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
  world.refunds.unshift(record);
  return record;
}
