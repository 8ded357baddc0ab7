/*
 * Remembers the phone's motion setting, so that `isMotionReduced` can answer at once.
 */
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const remember = (isEnabled: boolean) => {
  isReduced = isEnabled;
};
// Until this answers, or if it fails, motion counts as allowed.
AccessibilityInfo.isReduceMotionEnabled().then(remember, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

export function isMotionReduced() {
  return isReduced;
}
