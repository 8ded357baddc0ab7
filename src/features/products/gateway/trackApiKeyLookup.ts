import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { formatApolloError } from '#/core/formats/text';

type Lookup = { apiKey?: string; error?: Error };

/** Reports whether the merchant has an API key that the app can use, and else why not. */
export function trackApiKeyLookup(
  { objectName, screen }: Pick<AnalyticsEvent, 'objectName' | 'screen'>,
  { apiKey, error }: Lookup,
) {
  const failureReason = error ? formatApolloError(error.message) : 'API key not available';
  AnalyticsTracker.track({
    objectName,
    actionName: 'Result',
    screen,
    properties: apiKey ? { status: 'success' } : { status: 'failure', failureReason },
  });
}
