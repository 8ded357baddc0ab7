import { subDays } from 'date-fns/subDays';
import { getPeriod, type Period } from '#/shared/lists/period';

/** The periods that an overview offers; all end with today. */
export const periodPresets = [
  { labelKey: 'paymentOverview.today', daysBefore: 0 },
  { labelKey: 'paymentOverview.last7days', daysBefore: 6 },
  { labelKey: 'paymentOverview.last30days', daysBefore: 29 },
  { labelKey: 'paymentOverview.last90days', daysBefore: 89 },
] as const;

type PeriodPreset = (typeof periodPresets)[number];

/** The days that a preset meant when it was picked. */
export type PickedPeriod = Pick<PeriodPreset, 'labelKey'> & { days: Period };

export function pickPeriod(
  { labelKey, daysBefore }: PeriodPreset,
  today = new Date(),
): PickedPeriod {
  return { labelKey, days: getPeriod(subDays(today, daysBefore), today) };
}
