import { askStandIn } from '../standIns';

/** Whether the user lets other companies follow them; "unavailable" where nobody asks. */
export type TrackingStatus = 'unavailable' | 'not-determined' | 'granted' | 'denied';

export function getTrackingStatus() {
  return askStandIn<TrackingStatus>('trackingStatus', 'unavailable');
}

export function requestTracking() {
  return askStandIn<TrackingStatus>('trackingRequest', 'unavailable');
}
