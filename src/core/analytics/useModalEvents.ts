/*
 * Builds the four trackers of a pop-up, each with its object and action names fixed, leaving only
 * optional properties to the caller.
 */
import AnalyticsTracker, { type AnalyticsEvent } from './AnalyticsTracker';

type Properties = Record<string, unknown>;

/** Reports what happens to a pop-up; the base properties go out with each event. */
export function useModalEvents(screen: AnalyticsEvent['screen'], baseProperties?: Properties) {
  // Properties given at the call win over the base ones: a base step of 1 and a call with step 2
  // send 2.
  const createTracker = (objectName: string, actionName: string) => (properties?: Properties) =>
    AnalyticsTracker.track({
      objectName,
      actionName,
      screen,
      properties: { ...baseProperties, ...properties },
    });

  return {
    trackModalOpened: createTracker('Pop Up', 'Opened'),
    trackModalClosed: createTracker('Pop Up', 'Closed'),
    trackModalClicked: createTracker('Pop Up CTA', 'Clicked'),
    trackModalViewed: createTracker('Pop Up', 'Viewed'),
  };
}
