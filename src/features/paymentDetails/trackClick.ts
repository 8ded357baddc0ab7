import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** Reports a press on the payment's details or on a modal of theirs. */
export function trackClick(objectName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName,
    actionName: 'Clicked',
    screen: AppScreenNames.PAYMENT_DETAILS,
    properties,
  });
}
