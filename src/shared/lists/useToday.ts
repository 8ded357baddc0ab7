import { startOfToday } from 'date-fns/startOfToday';
import { useSyncExternalStore } from 'react';
import { onMinute } from '#/platform/lifecycle/onMinute';

const readToday = () => startOfToday().getTime();

/** The start of the current day. It changes at midnight, so that open screens are drawn again. */
export function useToday() {
  return useSyncExternalStore(onMinute, readToday);
}
