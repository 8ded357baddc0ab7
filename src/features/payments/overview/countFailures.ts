import type { FAILED_PAYMENTS_OVERVIEW_QUERY } from '#/features/payments/documents';
import type { ResultOf } from '#/graphql/graphql';

type FailedPaymentsOverview = ResultOf<
  typeof FAILED_PAYMENTS_OVERVIEW_QUERY
>['failedPaymentsOverview'];

const addUp = (reasons: readonly { count: number }[] = []) =>
  reasons.reduce((sum, { count }) => sum + count, 0);

/** How many payments failed through whom. Without a usable answer there are none to show. */
export function countFailures(overview?: FailedPaymentsOverview) {
  const groups =
    overview?.__typename === 'FailedPaymentsOverviewSuccessResponse' ? overview : undefined;
  const customer = addUp(groups?.customer);
  const bank = addUp(groups?.bank);
  const businessAndOthers = addUp(groups?.business) + addUp(groups?.others);
  return { customer, bank, businessAndOthers, total: customer + bank + businessAndOthers };
}
