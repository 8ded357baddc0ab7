import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { isUserPresent } from '#/core/presence';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import AuthStorage from '#/core/store/AuthStorage';
import { isNativeRatingPopupAvailable } from '#/platform/otherApps/review';
import { usePopUp } from '#/shared/components/sheets/usePopUp';
import { Rating } from './Rating';
import { requestNativeReview } from './requestNativeReview';
import { readRatingHistory, SUCCESS_POINTS_THRESHOLD } from './successPoints';

/** Asks for a rating once the app has been useful enough, by the system's sheet or else by its own. */
async function askForRating(openSheet: () => void) {
  if (!(await isUserPresent())) return;
  const { mayAskAgain, timesShown, successPoints } = await readRatingHistory();
  if (!mayAskAgain || Number(successPoints) <= SUCCESS_POINTS_THRESHOLD) return;

  await AuthStorage.setItem('SUCCESS_POINTS', '0');
  const isNativePopup = RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_NATIVE_APP_RATING);
  if (isNativePopup && isNativeRatingPopupAvailable()) {
    requestNativeReview(successPoints);
    return;
  }
  const timesShownNow = String(Number(timesShown) + 1);
  await AuthStorage.setItem('TIMES_RATING_SHOWN', timesShownNow);
  openSheet();
  AnalyticsTracker.track({
    objectName: 'Rating Screen',
    actionName: 'Displayed',
    screen: AppScreenNames.RATING,
    properties: { successPoints, isNativePopup, timesShown: timesShownNow },
  });
}

/** Belongs on the home screen, and considers asking each time that comes into view. */
export function RatingPrompt() {
  const isFocused = useIsFocused();
  const [isRating, setIsRating] = useState(false);
  const isOpen = usePopUp(isRating);

  useEffect(() => {
    // If the store can't be read, nobody is asked for a rating.
    if (isFocused) askForRating(() => setIsRating(true)).catch(() => {});
  }, [isFocused]);

  return <Rating isVisible={isOpen} onClose={() => setIsRating(false)} />;
}
