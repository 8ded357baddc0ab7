/*
 * Sends the update events to analytics, all of them under the home screen, and turns a caught
 * error into the text they carry.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/**
 * Further keys are allowed by the Record and end up in the event's properties beside updateType.
 */
type UpdateEvent = {
  updateType: 'Flexible' | 'Immediate';
  objectName?: 'InApp Update' | 'InApp Update Availability' | 'InApp Update Card';
  actionName: string;
} & Record<string, unknown>;

export function trackUpdate({
  objectName = 'InApp Update',
  actionName,
  updateType,
  ...details
}: UpdateEvent) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.HOME,
    properties: { updateType, ...details },
  });
}

export function trackCard(updateVersionCode: string) {
  const objectName = 'InApp Update Card';
  trackUpdate({ updateType: 'Flexible', objectName, actionName: 'Shown', updateVersionCode });
}

export function describeFailure(error: unknown) {
  // An Error with an empty message gets the fallback text, as does a thrown value that is no
  // Error.
  return (error instanceof Error && error.message) || 'InApp Update Failed';
}
