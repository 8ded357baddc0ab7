import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';

const VERSION = { version: 'v2' };

/** What the events of the form and of its first steps have in common. */
export const FORM_PROPERTIES = { ...VERSION, tab: 'Bank Account Details' };

export function createPennyTestTracker(screen: AnalyticsEvent['screen']) {
  return (objectName: string, actionName: string, properties?: Record<string, string>) =>
    AnalyticsTracker.track({
      objectName,
      actionName,
      screen,
      properties: { ...properties, ...VERSION },
    });
}
