import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** What analytics calls the page on which a new key is shown. */
export const NEW_KEY_POP_UP = { popUpLabel: 'New API Key details' };

export const trackOnApiKeys = (objectName: string, actionName: string, properties?: object) =>
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.API_KEYS,
    properties: { ...properties },
  });

/** Tells how a request has ended: without a message, well. */
export const trackOutcome = (objectName: string, errorResponse?: string) =>
  trackOnApiKeys(
    objectName,
    'Request',
    errorResponse === undefined ? { status: 'success' } : { status: 'failure', errorResponse },
  );
