/*
 * Chooses what stands above the chart: loading lines, a note that there is no data, the picked
 * day, or the period's summary. The choice depends only on the props, and the first case that fits
 * wins.
 */
import { View } from '#/quarl/old/View';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { testId } from '#/shared/theme/testIds';
import type { AnalyticsDayPoint } from './dayPoints';
import type { DayRange, InsightsView } from './insightsPeriod';
import { NoData } from './NoData';
import { PaymentSummary } from './PaymentSummary';
import { SummaryCard } from './SummaryCard';
import { Tooltip } from './Tooltip';
import type { usePaymentInsights } from './usePaymentInsights';

interface SummaryAreaProps {
  view: InsightsView;
  range: DayRange;
  insights: ReturnType<typeof usePaymentInsights>;
  selectedDay?: AnalyticsDayPoint;
  onOpenDay: (day: { createdAt: string }) => void;
}

function Summary({ view, range, insights, selectedDay, onOpenDay }: SummaryAreaProps) {
  // Comes first, so that neither the empty note nor a day that is still picked shows while figures
  // are being loaded.
  if (insights.isLoading) {
    return (
      <SummaryCard testID={testId('summary-loading')}>
        <Shimmer width={247} height={12} />
        <Shimmer width={205} height={12} />
      </SummaryCard>
    );
  }
  // Counts the points, not the money: days that add up to 0 still get a summary.
  if (insights.points.length === 0) return <NoData />;
  // The point's fields are spread because Tooltip takes them as its own props.
  if (selectedDay) return <Tooltip {...selectedDay} onClick={onOpenDay} />;
  return (
    <PaymentSummary
      type={view}
      dates={range}
      currentAmount={insights.currentAmount}
      previousAmount={insights.previousAmount}
    />
  );
}

/** Speaks of the picked day, or else of the whole period. */
export function SummaryArea(props: SummaryAreaProps) {
  return (
    <View padding={[3, 3, 0.5]}>
      <Summary {...props} />
    </View>
  );
}
