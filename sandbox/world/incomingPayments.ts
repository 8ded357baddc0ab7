/*
 * Records a new payment at the head of the world's payments, authorised first and captured at once
 * if the caller asks for it.
 */
import { createId } from './ids';
import { capture, getCharges } from './ledger';
import type { PaymentRecord } from './records';
import type { World } from './world';

type Transfer = Pick<
  PaymentRecord,
  'merchantId' | 'amount' | 'currency' | 'description' | 'notes' | 'customer' | 'method'
>;

/** Money that arrives while the app runs, in the merchant's own currency. */
export function receivePayment(
  world: World,
  transfer: Transfer,
  { isCaptured }: { isCaptured: boolean },
): PaymentRecord {
  // The converted amount equals the amount, so the ledger converts this payment's fees and refunds
  // one to one.
  const payment: PaymentRecord = {
    ...transfer,
    id: createId('pay_'),
    convertedAmount: transfer.amount,
    ...getCharges(transfer.amount),
    status: 'AUTHORIZED',
    createdAt: world.now(),
    feeBearer: 'PLATFORM',
    error: null,
  };
  if (isCaptured) capture(payment);
  world.payments.unshift(payment);
  return payment;
}
