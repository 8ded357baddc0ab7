/*
 * Sends the bank account's events under one screen name and version; a version among the caller's
 * properties would win, being spread last.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

export function trackBankAccount(
  objectName: string,
  actionName: 'Displayed' | 'Clicked',
  properties: Record<string, unknown>,
) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.BANK_ACCOUNT_AND_SETTLEMENTS,
    properties: { version: 'v2', ...properties },
  });
}
