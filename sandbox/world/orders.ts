/*
 * Turns an order into an incoming payment: it builds a net banking transfer from the order and the
 * merchant's contact details, and returns what `receivePayment` makes of it.
 */
import { receivePayment } from './incomingPayments';
import { getMerchantOf } from './merchants';
import type { OrderRecord } from './records';
import type { World } from './world';

/** The payment that a merchant makes to the company, to have more in the balance. */
export function payOrder(world: World, order: OrderRecord, isCaptured: boolean) {
  const { id, merchantId, amount, currency } = order;
  // Throws when the order's merchant isn't in the world, so no payment is received for it.
  const { email, phone } = getMerchantOf(world, order).contactPerson;
  const transfer = {
    merchantId,
    amount,
    currency,
    description: 'Funds for the balance',
    notes: { order_id: id },
    customer: { email: email.value, phone: phone.value?.number ?? null },
    method: { __typename: 'PaymentMethodNetBanking', bankName: 'Kaveri Bank' },
  } as const;
  return receivePayment(world, transfer, { isCaptured });
}
