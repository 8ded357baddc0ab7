import { useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { createNotificationChannel } from '#/core/push/pushRegistration';
import AuthStorage from '#/core/store/AuthStorage';
import { onForegroundPush } from '#/platform/pushMessages';
import { requestATTPermission } from './requestTrackingPermission';

function reportPush(data: Record<string, unknown> | undefined) {
  AnalyticsTracker.track({
    objectName: 'Push Notification',
    actionName: 'Received',
    screen: AppScreenNames.HOME,
    properties: { campaign: { medium: 'Push', content: data?.nm } },
  });
}

/** What each start does beside drawing the app. */
export function useStartUp() {
  useEffect(() => {
    // Users count as new only until the app is closed for the first time.
    AuthStorage.setItem('NEW_SIGNUP', 'false').catch(() => {});
    requestATTPermission();
    createNotificationChannel();
    return onForegroundPush(reportPush);
  }, []);
}
