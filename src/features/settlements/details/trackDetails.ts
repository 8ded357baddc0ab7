import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** Reports what is done with the details of a settlement. */
export function trackDetails(
  objectName: string,
  actionName: string,
  properties?: Record<string, unknown>,
) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.SETTLEMENT_DETAILS,
    properties: { ...properties, settlementsExperimentName: 'V2' },
  });
}
