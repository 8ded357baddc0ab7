import AnalyticsTracker, { type AnalyticsEvent } from './AnalyticsTracker';

/** Counts how often merchants help themselves, and how often that works out. */
export function useSelfServeEvents(screen: AnalyticsEvent['screen']) {
  const track = (actionName: string, selfServeAction: string) =>
    AnalyticsTracker.track({
      objectName: 'Self Serve',
      actionName,
      screen,
      properties: { selfServeAction },
    });

  return {
    trackInitiatedEvent: (selfServeAction: string) => track('Initiated', selfServeAction),
    trackSuccessEvent: (selfServeAction: string) => track('Success', selfServeAction),
  };
}
