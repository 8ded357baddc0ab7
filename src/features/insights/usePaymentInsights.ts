import { getPeriodFigures } from './dayPoints';
import { type DayRange, type InsightsView, movePeriod } from './insightsPeriod';
import { useDailyAnalytics } from './useDailyAnalytics';

/** The figures of a period, and the amount of the one before to compare it with. */
export function usePaymentInsights(view: InsightsView, range: DayRange) {
  const sums = useDailyAnalytics('SUM', {
    start: movePeriod(view, range, -1).start,
    end: range.end,
  });
  const counts = useDailyAnalytics('COUNT', range);
  const isLoading = sums.loading || counts.loading;
  const missing = [sums, counts].filter(({ data, error }) => error || !data?.paymentAnalytics);

  return {
    ...getPeriodFigures(
      range.start,
      isLoading ? undefined : sums.data?.paymentAnalytics,
      isLoading ? undefined : counts.data?.paymentAnalytics,
    ),
    isLoading,
    hasFailed: !isLoading && missing.length > 0,

    /** Asks again for what didn't arrive. */
    retry() {
      // Another failure shows like the first.
      for (const query of missing) query.refetch().catch(() => {});
    },
  };
}
