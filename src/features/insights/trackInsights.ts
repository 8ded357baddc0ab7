import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** Reports what was pressed on the insights screen. */
export function trackInsights(objectName: string, properties: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName,
    actionName: 'Clicked',
    screen: AppScreenNames.PAYMENT_INSIGHTS,
    properties,
  });
}
