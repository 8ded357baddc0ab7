import type { Payment } from '#/graphql/Payment';

/** In the currency's lowest unit. A customer who bears the fee paid it on top of the price. */
export function getCaptureAmount({ amount, feeBearer }: Pick<Payment, 'amount' | 'feeBearer'>) {
  const addedFee = feeBearer === 'CUSTOMER' ? Number(amount.fee ?? 0) : 0;
  return Number(amount.charged.value) - addedFee;
}
