/*
 * Adds the refunds screen's name to an event and passes it to the analytics tracker, so callers
 * needn't give it.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** Reports what happened on the refunds screen. */
export function trackRefunds(
  objectName: string,
  actionName: string,
  properties?: Record<string, unknown>,
) {
  AnalyticsTracker.track({ objectName, actionName, screen: AppScreenNames.REFUNDS, properties });
}
