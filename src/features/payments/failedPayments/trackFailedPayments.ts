import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** Reports what happened on the screen of the failed payments. */
export function trackFailedPayments(
  objectName: string,
  actionName: string,
  properties?: Record<string, unknown>,
) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.FAILED_PAYMENTS,
    properties: { version: 'v2', ...properties },
  });
}
