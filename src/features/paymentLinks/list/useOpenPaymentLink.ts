/*
 * Gives lists a press handler that counts towards the rating points, opens the details and reports
 * the press under the screen named by the caller.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import type { ListedPaymentLink } from './PaymentLinkItem';

/** Opens a link that was pressed in a list on this screen. */
export function useOpenPaymentLink(screen: AppScreenName) {
  const { navigate } = useAppNavigation();

  // Only `id` travels to the details screen. The status, amount and date are those of the row as
  // listed, and serve the report alone.
  return ({ id, status, amount, dates }: ListedPaymentLink) => {
    addSuccessPoints(SuccessPoints.DETAILS_VIEW_OPENED);
    navigate(RouteNames.PAYMENT_LINK_DETAILS, { id });
    AnalyticsTracker.track({
      objectName: 'Item',
      actionName: 'Clicked',
      screen,
      properties: {
        tab: 'Payment Links',
        itemId: id,
        itemStatus: status,
        itemAmount: toAmount(amount.generated.value),
        itemDate: dates.createdAt,
      },
    });
  };
}
