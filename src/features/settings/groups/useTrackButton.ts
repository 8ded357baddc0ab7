import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { useUserRole } from '#/core/gates/useUserRole';

/** The second version counts the presses of its controls by how far the merchant has come. */
export function useTrackButton(screen: AppScreenName) {
  const { merchantActivationStatus } = useUserRole();
  return (objectName: string, actionName = 'Clicked', properties?: Record<string, unknown>) =>
    AnalyticsTracker.track({
      objectName,
      actionName,
      screen,
      properties: { ...properties, version: 'v2', activationStatus: merchantActivationStatus },
    });
}
