/*
 * Offers the system's review sheet where the phone has one.
 */
import { isAvailableAsync, requestReview as launchReviewSheet } from 'expo-store-review';
import { device } from '../device/device';
import { os } from '../os';

const FIRST_ANDROID_WITH_REVIEWS = 21;

export function isNativeRatingPopupAvailable() {
  return os === 'ios' || device.apiLevel >= FIRST_ANDROID_WITH_REVIEWS;
}

export async function requestReview() {
  // True means only that the sheet was requested, not that a review was given.
  if (!(await isAvailableAsync())) return false;
  await launchReviewSheet();
  return true;
}
