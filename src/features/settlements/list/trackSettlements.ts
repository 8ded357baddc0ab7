import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** Reports what happened in the list, wherever it stands. */
export function trackListing(
  objectName: string,
  actionName: string,
  properties?: Record<string, unknown>,
) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.SETTLEMENT_LISTING,
    properties,
  });
}

/** Reports it for the experiment that compares two versions of the settlement screens. */
export function trackExperiment(
  settlementsExperimentName: 'V1' | 'V2',
  objectName: string,
  actionName: string,
  properties?: Record<string, unknown>,
) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.SETTLEMENTS,
    properties: { settlementsExperimentName, ...properties },
  });
}
