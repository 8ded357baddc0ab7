import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** The version of the settings that something happens on. */
export type SettingsScreen = (typeof AppScreenNames)['SETTINGS' | 'SETTINGS_V2'];

/** Reports presses of rows. Both versions of the settings use the first one's screen name. */
export function trackSettingsAction(action: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName: 'Actions',
    actionName: 'Clicked',
    screen: AppScreenNames.SETTINGS,
    properties: { ...properties, action },
  });
}
