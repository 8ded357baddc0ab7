/*
 * Turns a fixed table of day counts into periods, each with the translation key of its label.
 */
import { subDays } from 'date-fns/subDays';
import { getPeriod } from '#/transactions/listModel/period';

/**
 * One less than the label says, because today counts too: 6 days before 10 March is 4 March, which
 * makes seven days.
 */
const presets = [
  { labelKey: 'paymentOverview.today', daysBefore: 0 },
  { labelKey: 'paymentOverview.last7days', daysBefore: 6 },
  { labelKey: 'paymentOverview.last30days', daysBefore: 29 },
  { labelKey: 'paymentOverview.last90days', daysBefore: 89 },
] as const;

/** The periods that an overview offers; all end with today. */
export function getPeriodPresets(today = new Date()) {
  return presets.map(({ labelKey, daysBefore }) => ({
    labelKey,
    value: getPeriod(subDays(today, daysBefore), today),
  }));
}
