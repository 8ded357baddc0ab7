import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { RECENT_TRANSACTION_HOME_WIDGET_LOAD } from '#/core/analytics/performanceTraceNames';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useFeatureGates } from '#/core/gates/FeatureGate';
import { useStorageString } from '#/core/store/storageHooks';
import { registerPushToken } from '#/features/auth/session/pushToken';
import { useTranslation } from '#/i18n/i18n';
import { AppPerformanceTrackModule } from '#/platform/reports/performanceTraces';
import { useDeeplinkContext } from '#/routes/DeeplinkContext';
import { setLocale } from '#/shared/components/dates/calendarLocale';

/**
 * What each opening of the home screen sets off beside its drawing: the link that brought
 * the user is followed, their alerts are sent to this device, and calendars speak their language.
 */
export function useHomeOpening() {
  const mayUse = useFeatureGates();
  const link = useDeeplinkContext();
  const followLink = useEffectEvent(() => link.followLink(mayUse));

  useEffect(() => {
    AppPerformanceTrackModule?.startTrace(RECENT_TRANSACTION_HOME_WIDGET_LOAD);
    AnalyticsTracker.track({
      objectName: 'Home Page',
      actionName: 'Viewed',
      screen: AppScreenNames.HOME,
    });
    followLink();
  }, []);

  const client = useApolloClient();
  const [userId] = useStorageString('USER_ID');
  const receiveAlerts = useEffectEvent(() => registerPushToken(client));

  useEffect(() => {
    if (userId) receiveAlerts();
  }, [userId]);

  const { language } = useTranslation();

  useEffect(() => setLocale(language), [language]);
}
