import { useWindowDimensions } from 'react-native';
import { generatePlaceholderData, getDayPoints } from '#/features/insights/dayPoints';
import type { paymentAnalytics } from '#/features/insights/documents';
import type { DayRange } from '#/features/insights/insightsPeriod';
import type { ResultOf } from '#/graphql/graphql';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { Graph } from './Graph';

/** What the page and the card leave free on both sides of the chart, in px. */
export const SIDES = 64;

/** As high as the total and the chart together. */
export const SUMMARY_HEIGHT = 216;

interface AnalyticsSummaryProps {
  range: DayRange;
  /** Missing until it has loaded. */
  result?: ResultOf<typeof paymentAnalytics>['paymentAnalytics'];
}

/** What came in lately, as a total and day by day. */
export function AnalyticsSummary({ range, result }: AnalyticsSummaryProps) {
  const { width } = useWindowDimensions();
  if (!result) return <Shimmer width={width - SIDES} height={SUMMARY_HEIGHT} />;

  const { points, total } = getDayPoints(result);
  return (
    <Graph
      data={points.length > 0 ? points : generatePlaceholderData(range)}
      totalPayments={total}
      width={width - SIDES}
      height={132}
    />
  );
}
