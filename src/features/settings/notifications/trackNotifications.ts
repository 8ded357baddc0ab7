import { useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** The version of the screen that something happens on. */
export type NotificationScreen = (typeof AppScreenNames)[
  | 'NOTIFICATION_SETTINGS'
  | 'NOTIFICATION_SETTINGS_V2'];

/** Most of what happens on either version is counted as the first one's. */
export function trackNotifications(
  objectName: string,
  actionName: string,
  {
    screen = AppScreenNames.NOTIFICATION_SETTINGS,
    ...properties
  }: { screen?: NotificationScreen; [property: string]: unknown } = {},
) {
  AnalyticsTracker.track({ objectName, actionName, screen, properties });
}

/** Counts each opening of either version. */
export function useNotificationsView() {
  useEffect(() => trackNotifications('Notification Settings', 'Viewed'), []);
}
