/*
 * Counts the successes of several flows, each under its own key in AuthStorage, and asks the
 * system for a review when a flow reaches its threshold from the remote config. The counter then
 * starts again from zero, whether or not a review could be asked for. The points and the
 * RATING_SUBMITTED mark that govern the home screen's question aren't consulted here. A review
 * shown this way does raise TIMES_RATING_SHOWN, and so uses up one of that question's showings.
 */
import type { AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import AuthStorage from '#/core/store/AuthStorage';
import { isNativeRatingPopupAvailable } from '#/platform/otherApps/review';
import { requestNativeReview } from './requestNativeReview';

/** Where each flow counts its successes, and after how many the user is asked. */
const ratingFlowConfig = {
  paymentLinkSuccess: {
    counter: 'PAYMENT_LINK_CREATE_SUCCESS_SHOWN_COUNT',
    threshold: RemoteConfigKeys.NATIVE_RATING_POPUP_MAX_TIMES_FOR_PL_CREATE,
  },
  addFundSuccess: {
    counter: 'ADD_FUNDS_SUCCESS_SHOWN_COUNT',
    threshold: RemoteConfigKeys.NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_ADD_FUND,
  },
  paymentRefundSuccess: {
    counter: 'PAYMENT_REFUND_SUCCESS_SHOWN_COUNT',
    threshold: RemoteConfigKeys.NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_PAYMENT_REFUND,
  },
  smsNotificationToggleSuccess: {
    counter: 'SMS_NOTIFICATION_TOGGLE_SUCCESS_SHOWN_COUNT',
    threshold: RemoteConfigKeys.NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_SMS_NOTIFICATION_TOGGLE,
  },
  emailNotificationChangeSuccess: {
    counter: 'EMAIL_NOTIFICATION_CHANGE_SUCCESS_SHOWN_COUNT',
    threshold: RemoteConfigKeys.NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_EMAIL_NOTIFICATION_CHANGE,
  },
  qrCodeCreationSuccess: {
    counter: 'QR_CODE_CREATION_SUCCESS_SHOWN_COUNT',
    threshold: RemoteConfigKeys.NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_QR_CODE_CREATE,
  },
} as const;

type RatingFlow = keyof typeof ratingFlowConfig;

const DELAY_MS = 1000;

/** Counts a success, and every so many of them asks for a review. */
export async function triggerRatingSheet(
  flow: RatingFlow,
  screen: AnalyticsEvent['screen'],
  delayed = false,
) {
  try {
    const { counter, threshold } = ratingFlowConfig[flow];
    const isSwitchedOn = RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_NATIVE_APP_RATING);
    // An absent counter reads as 0, so the first success gives 1. The sum is stored before the
    // threshold is checked, which keeps it across restarts of the app.
    const successes = Number((await AuthStorage.getItem(counter)) ?? 0) + 1;
    await AuthStorage.setItem(counter, String(successes));
    // With a threshold of 3, the successes 1 and 2 end here and the third goes on.
    if (successes < RemoteConfig.getValue(threshold)) return;

    if (isSwitchedOn && isNativeRatingPopupAvailable()) {
      // The flow's own count is passed as successPoints, so in these events that property holds
      // successes and not the points collected for the home screen.
      const request = () => requestNativeReview(String(successes), screen);
      // Neither branch is awaited, so the catch below doesn't see what happens inside the request.
      // requestNativeReview reports a failed review itself.
      if (delayed) setTimeout(request, DELAY_MS);
      else request();
    }
    // Also reached with the feature switched off, so turning it on later doesn't set off a request
    // from successes piled up before. If this write fails, the count stays at or above the
    // threshold and the next success asks again.
    await AuthStorage.setItem(counter, '0');
  } catch (error) {
    // Errors end here, so a failing store can't break the flow whose success is being counted.
    captureError(error, {
      rank: ErrorRank.P1,
      tags: { module: 'ReviewManager', origin: 'triggerRatingSheet' },
      extra: { flow, screen },
    });
  }
}
