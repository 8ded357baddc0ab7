import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import {
  getTrackingStatus,
  requestTracking,
  type TrackingStatus,
} from '#/platform/reports/trackingPermission';

const UNDECIDED: TrackingStatus[] = ['unavailable', 'not-determined'];

/** Asks once whether the user may be followed. The app is the same whatever comes of it. */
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
    // Nobody waits for the answer.
  }
}
