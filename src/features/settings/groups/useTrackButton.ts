import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { useUserRole } from '#/core/gates/useUserRole';

/** Reports presses in the grouped settings, with the merchant's activation status. */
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
