import { AppScreenNames } from '#/core/analytics/screenNames';
import { useUserRole } from '#/core/gates/useUserRole';
import { trackNotifications } from './trackNotifications';

/** The second version counts the presses of its controls once more, by how far the merchant has come. */
export function useTrackButton() {
  const { merchantActivationStatus } = useUserRole();
  return (objectName: string, actionName: string, properties?: Record<string, unknown>) =>
    trackNotifications(objectName, actionName, {
      ...properties,
      screen: AppScreenNames.NOTIFICATION_SETTINGS_V2,
      version: 'v2',
      activationStatus: merchantActivationStatus,
    });
}
