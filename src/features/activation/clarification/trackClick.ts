import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** Reports a press of one of the page's own buttons. */
export function trackClick(objectName: 'Back' | 'Activation FAQ' | 'Save and Verify') {
  const screen = AppScreenNames.NEEDS_CLARIFICATION;
  AnalyticsTracker.track({ objectName, actionName: 'Clicked', screen });
}
