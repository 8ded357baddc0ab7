import { startOfToday } from 'date-fns/startOfToday';
import { useEachMinute } from '#/platform/lifecycle/useEachMinute';

const readToday = () => startOfToday().getTime();

/** The start of the current day. It changes at midnight, so that open screens are drawn again. */
export function useToday() {
  return useEachMinute(readToday);
}
