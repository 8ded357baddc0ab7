import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import AuthStorage from '#/core/store/AuthStorage';
import { requestNativeReview } from '#/features/rating/requestNativeReview';
import { isNativeRatingPopupAvailable } from '#/platform/otherApps/review';

const COUNTER = 'PAYMENT_HANDLE_SHARE_SUCCESS_SHOWN_COUNT';
const THRESHOLD = RemoteConfigKeys.NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_PH_SHARE;

/**
 * Every so many links that were shared from Home ask for a review. As long as none may be
 * asked for, the count goes on. What the store can't keep it has reported.
 */
export async function countShare() {
  try {
    const shares = Number((await AuthStorage.getItem(COUNTER)) ?? 0) + 1;
    const mayAsk =
      shares >= RemoteConfig.getValue(THRESHOLD) &&
      RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_NATIVE_APP_RATING) &&
      isNativeRatingPopupAvailable();
    if (mayAsk) requestNativeReview(String(shares));
    await AuthStorage.setItem(COUNTER, mayAsk ? '0' : String(shares));
  } catch {}
}
