/*
 * Turns an order that has ended into a notice whose title depends on the order's kind and end, and
 * ignores one still without an end. A successful refund earns its points before the check for a
 * watching screen, so they count even when no notice follows.
 */
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import { useTranslation } from '#/i18n/i18n';
import { useMerchantNotice } from '#/shared/components/snackbar/useMerchantNotice';
import { forgetOrder, isOrderWatched, type OrderState } from './moneyOrders';

const TITLES = {
  capture: {
    SUCCESS: 'capturePayment.headingSuccess',
    FAILURE: 'capturePayment.headingFailure',
  },
  refund: { SUCCESS: 'issueRefund.headingSuccess', FAILURE: 'issueRefund.headingFailure' },
} as const;

/** Tells how an order ended, wherever the merchant is by then. */
export function useOrderNotice() {
  const { t } = useTranslation();
  const showNotice = useMerchantNotice();

  return ({ order, end }: OrderState) => {
    if (!end) return;
    const isSuccess = end === 'SUCCESS';
    if (isSuccess && order.kind === 'refund') addSuccessPoints(SuccessPoints.REFUND_SUCCESS);
    // Its confirmation tells it better.
    if (isOrderWatched(order.variables.id)) return;
    // Reached only when nothing watches the order, so a watching screen still finds it.
    forgetOrder(order.variables.id);
    showNotice({
      variant: isSuccess ? 'positive' : 'negative',
      title: t(TITLES[order.kind][end]),
      outlivesScreen: true,
    });
  };
}
