import { parseISO } from 'date-fns/parseISO';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteSwitch } from '#/core/remoteConfig/useRemoteSwitch';
import { useDateEvent } from './useDateEvent';

/** An event that the company celebrates on Home for some days, such as a feast. */
export function useEventDelight() {
  const isSwitchedOn = useRemoteSwitch(RemoteConfigKeys.FEATURE_ENABLE_EVENT_DELIGHT);
  const eventDelightData = RemoteConfig.getValue(RemoteConfigKeys.EVENT_DELIGHT_DATA);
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
