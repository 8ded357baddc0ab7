import { subDays } from 'date-fns/subDays';
import { getPeriod } from '#/shared/lists/period';

/** The periods that an overview offers; all end with today. */
export const periodPresets = [
  { labelKey: 'paymentOverview.today', daysBefore: 0 },
  { labelKey: 'paymentOverview.last7days', daysBefore: 6 },
  { labelKey: 'paymentOverview.last30days', daysBefore: 29 },
  { labelKey: 'paymentOverview.last90days', daysBefore: 89 },
] as const;

export function getPeriodUntilToday(daysBefore: number, today = new Date()) {
  return getPeriod(subDays(today, daysBefore), today);
}
