/*
 * Posts the user's comment with the id of the error event it belongs to, and tracks the outcome of
 * the attempt. The caller learns by a boolean whether the service accepted it, and can offer
 * another try on false.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { buildConfig } from '#/platform/buildConfig';

type Feedback = { comments: string; errorEventId: string };

function trackFeedback(
  actionName: string,
  responseStatus: number | string,
  { comments, errorEventId }: Feedback,
) {
  AnalyticsTracker.track({
    objectName: 'Feedback Error Feedback',
    actionName,
    screen: AppScreenNames.FEEDBACK,
    properties: { responseStatus, description: comments, errorEventId },
  });
}

/** Files what the user says about a crash beside its report, and tells whether it arrived. */
export async function sendFeedback(feedback: Feedback) {
  try {
    const response = await fetch(buildConfig.SENTRY_FEEDBACK_URL, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        Authorization: `DSN ${buildConfig.SENTRY_DSN}`,
      },
      body: JSON.stringify({
        name: 'mockUsername',
        email: buildConfig.FEEDBACK_EMAIL,
        comments: feedback.comments,
        event_id: feedback.errorEventId,
      }),
    });
    // `fetch` doesn't reject on an HTTP error, so a 400 gets here too: it is tracked as `Result`
    // with 400, and the function returns false.
    trackFeedback('Result', response.status, feedback);
    return response.ok;
  } catch {
    // A request that fails has no status, so a word takes its place.
    trackFeedback('Result Error', 'Failed', feedback);
    return false;
  }
}
