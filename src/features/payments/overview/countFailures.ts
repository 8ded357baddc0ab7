/*
 * Reduces the answer about failed payments to one number per group and a total, merging two of the
 * groups into one.
 */
import type { FAILED_PAYMENTS_OVERVIEW_QUERY } from '#/features/payments/documents';
import type { ResultOf } from '#/graphql/graphql';

type FailedPaymentsOverview = ResultOf<
  typeof FAILED_PAYMENTS_OVERVIEW_QUERY
>['failedPaymentsOverview'];

/**
 * Starting from 0 makes an empty or undefined list count as 0 instead of throwing.
 */
const addUp = (reasons: readonly { count: number }[] = []) =>
  reasons.reduce((sum, { count }) => sum + count, 0);

/** How many payments failed through whom; nothing without a usable answer. */
export function countFailures(overview?: FailedPaymentsOverview) {
  // This also catches an undefined `overview`, and narrows the type so that the groups can be read
  // below.
  if (overview?.__typename !== 'FailedPaymentsOverviewSuccessResponse') return undefined;
  const customer = addUp(overview.customer);
  const bank = addUp(overview.bank);
  const businessAndOthers = addUp(overview.business) + addUp(overview.others);
  return { customer, bank, businessAndOthers, total: customer + bank + businessAndOthers };
}
