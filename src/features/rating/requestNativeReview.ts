import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import AuthStorage from '#/core/store/AuthStorage';
import { requestReview } from '#/platform/otherApps/review';
import { readTimesShown } from './successPoints';

/** Asks the system for its review sheet, which shows it as rarely as it sees fit. */
export async function requestNativeReview(
  successPoints: string,
  screen: AnalyticsEvent['screen'] = AppScreenNames.HOME,
) {
  const timesShown = String((await readTimesShown()) + 1);
  const trackPopup = (actionName: string, outcome?: Record<string, string>) =>
    AnalyticsTracker.track({
      objectName: 'Native Rating Popup',
      actionName,
      screen,
      properties: { ...outcome, successPoints, isNativePopup: true, timesShown },
    });

  try {
    if (!(await requestReview())) return;
  } catch (error) {
    const failureReason = JSON.stringify(error instanceof Error ? error.message : error);
    trackPopup('Not Displayed', { status: 'failure', failureReason });
    return;
  }
  trackPopup('Displayed');
  // The store reports its own failure; the review has been asked for all the same.
  await AuthStorage.setItem('TIMES_RATING_SHOWN', timesShown).catch(() => {});
}
