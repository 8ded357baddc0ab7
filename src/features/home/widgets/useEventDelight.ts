import { parseISO } from 'date-fns/parseISO';
import { useSyncExternalStore } from 'react';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { type EventDelight, RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useDateEvent } from './useDateEvent';

/** As text, which changes only when the event does. */
const readEvent = () => JSON.stringify(RemoteConfig.getValue(RemoteConfigKeys.EVENT_DELIGHT_DATA));

/** An event that the company celebrates on Home for some days, such as a feast. */
export function useEventDelight() {
  const isSwitchedOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_EVENT_DELIGHT);
  const event = useSyncExternalStore(RemoteConfig.subscribe, readEvent);
  const eventDelightData: EventDelight = JSON.parse(event);
  const { from, to } = eventDelightData.dates ?? {};
  const eventDelightDateInterval = {
    fromDate: parseISO(String(from)),
    toDate: parseISO(String(to)),
  };
  const isEventTime = useDateEvent(eventDelightDateInterval);

  return {
    eventDelightData,
    eventDelightDateInterval,
    isEventLogoVisible: isEventTime && isSwitchedOn,
  };
}
