import { receivePayment } from './incomingPayments';
import type { OrderRecord } from './records';
import type { World } from './world';

/** The payment that a merchant makes to the company, to have more in the balance. */
export function payOrder(
  world: World,
  { id, merchantId, amount, currency }: OrderRecord,
  isCaptured: boolean,
) {
  const transfer = {
    merchantId,
    amount,
    currency,
    description: 'Funds for the balance',
    notes: { order_id: id },
    customer: { email: null, phone: '9876500001' },
    method: { __typename: 'PaymentMethodNetBanking', bankName: 'Kaveri Bank' },
  } as const;
  return receivePayment(world, transfer, { isCaptured });
}
