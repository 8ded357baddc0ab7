import AnalyticsTracker from './AnalyticsTracker';
import type { AppScreenName } from './screenNames';

type Properties = Record<string, unknown>;

/** Sends a screen's events: what was acted on, then what happened to it. */
export function createTracker(screen: AppScreenName) {
  return (objectName: string, actionName: string, properties?: Properties) => {
    AnalyticsTracker.track({ objectName, actionName, screen, properties });
  };
}

export type Tracker = ReturnType<typeof createTracker>;
