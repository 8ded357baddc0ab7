/*
 * Draws its children only while two conditions hold together: the day lies within the event's
 * days, and the remote flag is true. The same combined value decides whether a view is reported,
 * so hidden content leaves no event.
 */
import { type ReactNode, useEffect } from 'react';
import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import type { RemoteConfigKey } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { type EventDates, useDateEvent } from './useDateEvent';

type DateBasedWidgetProps = {
  dates: EventDates;
  featureFlag: RemoteConfigKey<boolean>;
  screen: AnalyticsEvent['screen'];
  /** What analytics calls the event. */
  widgetType?: string;
  children: ReactNode;
};

/** Shows its content in the days of an event only, while the company has that switched on. */
export function DateBasedWidget(props: DateBasedWidgetProps) {
  const { dates, featureFlag, screen, widgetType, children } = props;
  const isSwitchedOn = useRemoteValue(featureFlag);
  // The hook stands first so that it runs on each render; behind a false flag, && would skip it
  // and change the order of hooks.
  const isShown = useDateEvent(dates) && isSwitchedOn;
  const { key } = featureFlag;

  useEffect(() => {
    if (!isShown) return;
    AnalyticsTracker.track({
      objectName: 'Date Based Widget',
      actionName: 'Viewed',
      screen,
      properties: { featureFlag: key, type: widgetType },
    });
  }, [isShown, key, screen, widgetType]);

  return isShown ? children : null;
}
