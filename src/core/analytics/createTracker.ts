import AnalyticsTracker, { type AnalyticsEvent } from './AnalyticsTracker';

type Properties = Record<string, unknown>;

/** Sends a screen's or sheet's events: what was acted on, then what happened to it. */
export function createTracker(screen: AnalyticsEvent['screen']) {
  return (objectName: string, actionName: string, properties?: Properties) => {
    AnalyticsTracker.track({ objectName, actionName, screen, properties });
  };
}

export type Tracker = ReturnType<typeof createTracker>;
