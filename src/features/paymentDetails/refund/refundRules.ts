import type { CurrencyCodeEnum, PaymentRefundStatusEnum } from '#/graphql/generated/enums';
import type { ResultOf } from '#/graphql/graphql';
import type { PAYMENTS_INSTANT_REFUND_ELIGIBILITY } from '../documents';

// Every amount here is a whole number in the currency's lowest unit.

export type RefundEligibility = NonNullable<
  ResultOf<typeof PAYMENTS_INSTANT_REFUND_ELIGIBILITY>['paymentInstantRefundEligibility']
>;
export type Money = { value: number; currency: { code: CurrencyCodeEnum } };

export const LEAST_REFUND = 100;

/** The one reason that doesn't stop a refund here: the merchant may add funds to it. */
const LOW_BALANCE = 'Your account does not have sufficient balance to refund this payment.';

type RefundStatus = { status?: PaymentRefundStatusEnum | null };

/** A failed refund gives nothing back, so it never counts. One without a status does. */
const hasNotFailed = ({ status }: RefundStatus) => status !== 'FAILED';

export function listRefundIds(refunds: readonly (RefundStatus & { id: string })[]) {
  return refunds.filter(hasNotFailed).map(({ id }) => id);
}

/** The server sends some values as text. */
export function getTotalRefundedAmount(
  refunds: readonly (RefundStatus & { amount: Pick<Money, 'value'> })[],
) {
  return refunds
    .filter(hasNotFailed)
    .reduce((total, { amount }) => total + Number(amount.value), 0);
}

export function getPendingRefundAmount(
  charged: number,
  refunds: Parameters<typeof getTotalRefundedAmount>[0],
) {
  return Number(charged) - getTotalRefundedAmount(refunds);
}

/**
 * Whether a refund that is new on a payment can be the one that was ordered. It needn't have the
 * speed that was asked for: the server may choose another, or tell none.
 */
export function isOrdered(made: RefundStatus & { amount: Money }, ordered: Money) {
  return (
    hasNotFailed(made) &&
    Number(made.amount.value) === ordered.value &&
    made.amount.currency.code === ordered.currency.code
  );
}

export function isRefundable(amount: number | undefined, pending: number): amount is number {
  return amount !== undefined && amount >= LEAST_REFUND && amount <= pending;
}

export function isPartialRefund(amount: number | undefined, pending: number) {
  return amount !== undefined && amount > 0 && amount < pending;
}

/** Whether nothing that the server said stands against the refund. */
export function isAllowed(eligibility: RefundEligibility | undefined) {
  if (eligibility?.isAllowed !== false) return true;
  const { INSUFFICIENT_FUNDS } = (eligibility.messages ?? {}) as {
    INSUFFICIENT_FUNDS?: { reason?: string };
  };
  return INSUFFICIENT_FUNDS?.reason === LOW_BALANCE;
}

/** A refund in another currency is left to the server, which knows the rate. */
export function isCovered(refund: Money, balance: Money) {
  return refund.currency.code !== balance.currency.code || refund.value <= Number(balance.value);
}

export function isInstantFromStart({ option }: RefundEligibility) {
  return option === 'ONLY_OPTIMUM' || option === 'DEFAULT_OPTIMUM';
}

export function isInstantLocked(eligibility: RefundEligibility | undefined, isInstant: boolean) {
  const option = eligibility?.option;
  return option === 'DISABLED' || (option === 'ONLY_OPTIMUM' && isInstant);
}
