import { toAmount } from '#/core/formats/money';
import type { PaymentRefund } from '#/graphql/Payment';

/** In the currency's main unit. The server sends some values as text. */
export function getTotalRefundedAmount(refunds: readonly Pick<PaymentRefund, 'amount'>[]) {
  return toAmount(refunds.reduce((total, { amount }) => total + Number(amount.value), 0));
}
