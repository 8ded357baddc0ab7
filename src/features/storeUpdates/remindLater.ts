import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import AuthStorage from '#/core/store/AuthStorage';

/** Days count as a calendar does: from one evening to the next morning is one. */
export function hasPassed(days: number, since: string | null | undefined, now: Date) {
  return !since || !(differenceInCalendarDays(now, new Date(since)) < days);
}

/** Whether a user who put the update off may be asked again. */
async function isRemindLaterDaysPassed() {
  const days = RemoteConfig.getValue(RemoteConfigKeys.INAPP_UPDATE_REMIND_LATER_DAYS);
  const avoidedDate = await AuthStorage.getItem('INAPP_UPDATE_AVOIDED_DATE').catch(() => undefined);
  return hasPassed(days, avoidedDate, new Date());
}

/** Whether the card may be shown at all, once the store has something newer. */
export async function mayOfferUpdate() {
  const isSwitchedOn = RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_INAPP_UPDATE);
  return isSwitchedOn && (await isRemindLaterDaysPassed());
}

export async function rememberLater() {
  await AuthStorage.setItem('INAPP_UPDATE_AVOIDED_DATE', new Date().toISOString());
}
