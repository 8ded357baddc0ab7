import { toAmount } from '#/core/formats/money';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import type { ListedPaymentLink } from './PaymentLinkItem';
import { trackInTab } from './trackPaymentLinks';

/** Opens a link from a list, which `refetchPaymentLinks` reloads when the link has changed. */
export function useOpenPaymentLink(refetchPaymentLinks: () => void) {
  const { navigate } = useAppNavigation();

  return ({ id, status, amount, dates }: ListedPaymentLink) => {
    addSuccessPoints(SuccessPoints.DETAILS_VIEW_OPENED);
    navigate(RouteNames.PAYMENT_LINK_DETAILS, { id, refetchPaymentLinks });
    trackInTab('Item', 'Clicked', {
      itemId: id,
      itemStatus: status,
      itemAmount: toAmount(amount.generated.value),
      itemDate: dates.createdAt,
    });
  };
}
