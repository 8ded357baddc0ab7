import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { generatePlaceholderData, getDayPoints } from '#/features/insights/dayPoints';
import { getLastSevenDays } from '#/features/insights/insightsPeriod';
import { useDailyAnalytics } from '#/features/insights/useDailyAnalytics';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { Graph } from './Graph';

/** What the page and the card leave free on both sides of the chart, in px. */
export const SIDES = 64;

/** As high as the total and the chart together. */
export const SUMMARY_HEIGHT = 216;

/** The last seven days. A failed request leaves the chart empty, and no total. */
export function AnalyticsSummary() {
  const { width } = useWindowDimensions();
  const [range] = useState(() => getLastSevenDays(new Date()));
  const { data, loading } = useDailyAnalytics('SUM', range);

  if (loading && !data) return <Shimmer width={width - SIDES} height={SUMMARY_HEIGHT} />;

  const { points, total } = getDayPoints(data?.paymentAnalytics);
  return (
    <Graph
      data={points.length > 0 ? points : generatePlaceholderData(range)}
      totalPayments={data?.paymentAnalytics && total}
      width={width - SIDES}
      height={132}
    />
  );
}
