import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** Reports what happened on the list of payment links or in its search. */
export function trackPaymentLinks(
  objectName: string,
  actionName: string,
  properties?: Record<string, unknown>,
) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.PAYMENT_LINKS,
    properties,
  });
}

export const trackInTab = (objectName: string, actionName: string, properties?: object) =>
  trackPaymentLinks(objectName, actionName, { tab: 'Payment Links', ...properties });
