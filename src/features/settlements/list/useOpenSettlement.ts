/*
 * Gives a list row its press handler, which credits success points, opens the details page with
 * nothing but the settlement's id, and reports the click with the status, amount and date the row
 * already holds.
 */
import { toAmount } from '#/core/formats/money';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import type { SETTLEMENTS_QUERY } from '#/features/settlements/documents';
import type { ResultOf } from '#/graphql/graphql';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { trackListing } from './trackSettlements';

/**
 * Taken from the query's result, so a field dropped from the query stops the handler below from
 * compiling.
 */
export type ListedSettlement = ResultOf<
  typeof SETTLEMENTS_QUERY
>['settlements']['settlements'][number];

/** Opens a settlement from its row. */
export function useOpenSettlement() {
  const { navigate } = useAppNavigation();

  return ({ id, status, amount, createdAt }: ListedSettlement) => {
    addSuccessPoints(SuccessPoints.DETAILS_VIEW_OPENED);
    navigate(RouteNames.SETTLEMENT_DETAILS, { id });
    trackListing('Item', 'Clicked', {
      tab: 'Settlements',
      itemId: id,
      itemStatus: status,
      itemAmount: toAmount(amount.settlement.value),
      itemDate: createdAt,
    });
  };
}
