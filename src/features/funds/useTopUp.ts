/*
 * Takes over once the checkout has ended. After a payment, completeTopUp starts the topUp order,
 * whose end is tracked and, on success, shown to the merchant before onAdded runs. After a
 * failure, handleCheckoutFailure tracks and shows the reason, and no order is started.
 */
import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { useTranslation } from '#/i18n/i18n';
import type { CheckoutFailure } from '#/platform/otherApps/checkout';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useOrder } from '#/shared/orders/useOrder';
import { getCheckoutFailureReason } from './getCheckoutFailureReason';
import { type TopUp, topUp } from './topUp';

interface TopUpOptions {
  /** Where its events are counted. */
  screen: AnalyticsEvent['screen'];
  onAdded: () => void;
  /**
   * Runs when the order fails, not when the checkout does.
   */
  onNotAdded?: () => void;
}

/** What follows the checkout of a top-up. */
export function useTopUp({ screen, onAdded, onNotAdded }: TopUpOptions) {
  const { t } = useTranslation();
  const { show } = useSnackbar();

  // Leaving out the failure reports a success.
  const trackResult = (objectName: string, failure?: Record<string, string>) =>
    AnalyticsTracker.track({
      objectName,
      actionName: 'Result',
      screen,
      properties: failure ? { status: 'failure', ...failure } : { status: 'success' },
    });

  const completion = useOrder(topUp, {
    onEnd(outcome) {
      // Only a payment that couldn't be read leaves it open whether the money is there.
      if (outcome.end === 'UNKNOWN') {
        // Returns before the capture event, because nothing is known about a capture here.
        trackResult('Add Funds Payment By ID', { failureReason: outcome.message });
        return;
      }
      // At any other end the payment could be read, so this event is a success even if the capture
      // failed. An end of DONE sends two successes; a failed capture sends one success and one
      // failure.
      trackResult('Add Funds Payment By ID');
      trackResult(
        'Add Funds Payment Capture',
        outcome.end === 'DONE' ? undefined : { errorMessage: outcome.message },
      );
    },
    onSuccess() {
      show({ variant: 'positive', title: t('account.fundsSuccessText') });
      onAdded();
    },
    onFailure: onNotAdded,
  });

  return {
    isCompleting: completion.isUnderWay,
    /** Sees to it that the paid money reaches the balance. */
    completeTopUp(paid: TopUp) {
      // Reports the paid checkout, before it is known whether the money reaches the balance.
      trackResult('Add Funds');
      return completion.start(paid);
    },
    handleCheckoutFailure(error: CheckoutFailure) {
      const failureReason = getCheckoutFailureReason(error);
      trackResult('Add Funds', { failureReason });
      show({ variant: 'negative', title: failureReason });
    },
  };
}
