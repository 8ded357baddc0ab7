import { createId } from './ids';
import { capture, getCharges } from './ledger';
import type { OrderRecord, PaymentRecord } from './records';
import type { World } from './world';

/** The payment that a merchant makes to the company, to have more in the balance. */
export function payOrder(
  world: World,
  { id, merchantId, amount, currency }: OrderRecord,
  isCapturedAtOnce: boolean,
): PaymentRecord {
  const payment: PaymentRecord = {
    id: createId('pay_'),
    merchantId,
    amount,
    currency,
    convertedAmount: amount,
    ...getCharges(amount),
    status: 'AUTHORIZED',
    createdAt: world.now(),
    description: 'Funds for the balance',
    notes: { order_id: id },
    customer: { email: null, phone: '9876500001' },
    method: { __typename: 'PaymentMethodNetBanking', bankName: 'Kaveri Bank' },
    feeBearer: 'PLATFORM',
    error: null,
  };
  if (isCapturedAtOnce) capture(payment);
  world.payments.unshift(payment);
  return payment;
}
