import { askStandIn } from '../standIns';

/** Whether the device has a review sheet of its own at all. */
export function isNativeRatingPopupAvailable() {
  return true;
}

/** Asks the system for its review sheet; tells whether the sheet was launched. */
export function requestReview() {
  return askStandIn('reviewSheet', false);
}
