/*
 * Derives the settlement types from the query by id, splits a breakup into credits and debits with
 * a total for each, and maps components to translation keys.
 */
import type { SETTLEMENT_BY_ID_QUERY } from '#/features/settlements/documents';
import type { ResultOf } from '#/graphql/graphql';

/**
 * The query may answer with no settlement; `NonNullable` removes that case, so whoever uses this
 * type must have checked first.
 */
export type Settlement = NonNullable<ResultOf<typeof SETTLEMENT_BY_ID_QUERY>['settlementById']>;
export type SettlementBreakupItem = NonNullable<Settlement['breakUp']>[number];
export type SettlementBreakupComponent = SettlementBreakupItem['component'];

/**
 * `Number` makes sure that values are added and not joined as text. An empty list gives 0, while
 * one value that isn't numeric turns the sum into NaN.
 */
function addUp(items: readonly SettlementBreakupItem[]) {
  return items.reduce((sum, { amount }) => sum + Number(amount.value), 0);
}

/** What came into a settlement and what went off it, with totals in the currency's lowest unit. */
export function getBreakupTotals(breakUp: readonly SettlementBreakupItem[]) {
  // An item of a type other than these two lands in neither list and so in neither total.
  const credits = breakUp.filter(({ transactionType }) => transactionType === 'CREDIT');
  const debits = breakUp.filter(({ transactionType }) => transactionType === 'DEBIT');
  return {
    credits,
    debits,
    grossSettlement: addUp(credits),
    grossDeductions: addUp(debits),
  };
}

/** Keys of the group "settlementsDetailView". */
export const componentToLabelKeyMap = {
  PAYMENT: 'payments',
  REFUND: 'refunds',
  TAX: 'gst',
  FEE: 'fees',
  TRANSFER: 'transfer',
  TRANSFER_INTERNATIONAL: 'transfer',
  REVERSAL: 'reversal',
  ADJUSTMENT: 'adjustment',
  FEE_CREDITS: 'feeCredits',
  DISPUTE: 'dispute',
  PAYMENT_INTERNATIONAL: 'internationalPayment',
  REFUND_DOMESTIC: 'domesticRefund',
  PAYMENT_DOMESTIC: 'domesticPayment',
  SETTLEMENTS_ONDEMAND: 'settlementsOnDemand',
  REFUND_INTERNATIONAL: 'refundInternational',
  PAYOUT: 'payout',
  REFUND_CREDITS: 'refundCredits',
  COMMISSION: 'commission',
  FUND_ACCOUNT_VALIDATION: 'fundAccountValidation',
  SETTLEMENT_TRANSFER: 'settlementTransfer',
  CREDIT_REPAYMENT: 'creditRepayment',
} as const satisfies Record<SettlementBreakupComponent, string>;
