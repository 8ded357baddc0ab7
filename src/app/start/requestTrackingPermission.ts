import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import {
  getTrackingStatus,
  requestTracking,
  type TrackingStatus,
} from '#/platform/reports/trackingPermission';

const UNDECIDED: TrackingStatus[] = ['unavailable', 'not-determined'];

/**
 * Asks once whether the user allows tracking across apps. Nothing in the app depends on the answer.
 */
export async function requestATTPermission() {
  try {
    if (!UNDECIDED.includes(await getTrackingStatus())) return;
    const status = await requestTracking();
    AnalyticsTracker.track({
      objectName: 'ATT permission',
      actionName: 'Received',
      screen: AppScreenNames.WALKTHROUGH,
      properties: { status },
    });
  } catch {
    // A failure changes nothing for the user.
  }
}
