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
import { readRatingHistory, readTimesShown, SUCCESS_POINTS_THRESHOLD } from './successPoints';

/** Asks for a rating once the app has been useful enough, by the system's sheet or else by its own. */
async function askForRating(openSheet: (successPoints: string) => void) {
  if (!(await isUserPresent())) return;
  const { mayAskAgain, successPoints } = await readRatingHistory();
  if (!mayAskAgain || Number(successPoints) <= SUCCESS_POINTS_THRESHOLD) return;

  const isNativePopup = RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_NATIVE_APP_RATING);
  if (!isNativePopup || !isNativeRatingPopupAvailable()) return openSheet(successPoints);
  await AuthStorage.setItem('SUCCESS_POINTS', '0');
  requestNativeReview(successPoints);
}

async function countSheet(successPoints: string) {
  const timesShown = String((await readTimesShown()) + 1);
  AnalyticsTracker.track({
    objectName: 'Rating Screen',
    actionName: 'Displayed',
    screen: AppScreenNames.RATING,
    properties: {
      successPoints,
      isNativePopup: RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_NATIVE_APP_RATING),
      timesShown,
    },
  });
  await AuthStorage.setItem('SUCCESS_POINTS', '0');
  await AuthStorage.setItem('TIMES_RATING_SHOWN', timesShown);
}

/** Belongs on the home screen, and considers asking each time that comes into view. */
export function RatingPrompt() {
  const isFocused = useIsFocused();
  const [successPoints, setSuccessPoints] = useState('');
  // Whoever has left before the sheet's turn comes is asked another time.
  const isOpen = usePopUp(successPoints !== '', () => {
    countSheet(successPoints).catch(() => {});
  });

  useEffect(() => {
    // If the store can't be read, nobody is asked for a rating.
    if (isFocused) askForRating(setSuccessPoints).catch(() => {});
  }, [isFocused]);

  return <Rating isVisible={isOpen} onClose={() => setSuccessPoints('')} />;
}
