import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { generatePlaceholderData, getDayPoints } from '#/features/insights/dayPoints';
import { getLastSevenDays } from '#/features/insights/insightsPeriod';
import { useDailyAnalytics } from '#/features/insights/useDailyAnalytics';
import { View } from '#/quarl/old/View';
import { CardShimmer } from '#/shared/components/CardShimmer';
import { Graph } from './Graph';

/** The last seven days. A failed request leaves the chart empty, and no total. */
export function AnalyticsSummary() {
  const { width } = useWindowDimensions();
  const [range] = useState(() => getLastSevenDays(new Date()));
  const { data, loading } = useDailyAnalytics('SUM', range);

  if (loading) {
    return (
      <View margin={[0, 2]}>
        <CardShimmer width={width - 32} height={232} />
      </View>
    );
  }

  const { points, total } = getDayPoints(data?.paymentAnalytics);
  return (
    <View backgroundColor="background.100" padding={[2, 1.5, 0]}>
      <Graph
        data={points.length > 0 ? points : generatePlaceholderData(range)}
        totalPayments={data?.paymentAnalytics && total}
        width={width - 24}
        height={150}
      />
    </View>
  );
}
