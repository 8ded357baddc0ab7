import { askStandIn } from './standIns';

/** Whether the user lets other companies follow them; "unavailable" where nobody asks. */
export function getTrackingStatus() {
  return askStandIn<string>('trackingStatus', 'unavailable');
}

export function requestTracking() {
  return askStandIn<string>('trackingRequest', 'unavailable');
}
