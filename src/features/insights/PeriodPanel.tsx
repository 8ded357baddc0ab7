/*
 * Lays out the panel with a period's total and payment count above the controls that lead to
 * another period. It keeps no state: the view, the range and the loaded figures come from the
 * parent, and each choice goes back up through a callback. The paginator reports a new range or
 * asks for the picker, while the segments report a new view. While the figures load, only the
 * total is replaced, and the controls stay in place.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { SegmentControl } from '#/shared/components/tabs/SegmentControl';
import { testId } from '#/shared/theme/testIds';
import { countPayments } from './countPayments';
import type { DayRange, InsightsView } from './insightsPeriod';
import { Paginator } from './Paginator';
import type { usePaymentInsights } from './usePaymentInsights';

/**
 * In the order they are shown. Each view also serves as React key, as option value and in the test
 * id, such as "month-filter-option", so the views must stay unique.
 */
const SEGMENTS = [
  { view: 'month', textKey: 'analytics.monthViewButton' },
  { view: 'week', textKey: 'analytics.weekViewButton' },
  { view: 'custom', textKey: 'analytics.customViewButton' },
] as const;

interface PeriodPanelProps {
  view: InsightsView;
  range: DayRange;
  latestDay: Date;
  /**
   * What the hook returned to the parent. Only its type is imported, so this panel starts no
   * request of its own.
   */
  insights: ReturnType<typeof usePaymentInsights>;
  onViewChange: (view: InsightsView) => void;
  onRangeChange: (range: DayRange) => void;
  onOpenPicker: () => void;
}

/** The period's total, and the ways to another period. */
export function PeriodPanel(props: PeriodPanelProps) {
  const { view, range, latestDay, insights, onViewChange, onRangeChange, onOpenPicker } = props;
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  // Added to the bottom padding to keep the controls clear of the system's own area: an inset of
  // 34 gives 58px.
  const { bottom } = useSafeAreaInsets();
  const count = insights.paymentCount;

  // The placeholders take 24 + 2 * 6 = 36px and 14 + 2 * 4 = 22px, so a change of the text sizes
  // needs new numbers here. The cast in the segments' onChange holds because each option's value
  // comes from SEGMENTS.
  return (
    <View backgroundColor="background.400" gap={2} padding={[2, 3, `${bottom + 24}px`]}>
      <View gap={0.5}>
        {insights.isLoading ? (
          // As high as what takes its place, or else the chart above would jump.
          <>
            <Shimmer width={140} height={24} style={{ marginVertical: 6 }} />
            <Shimmer width={96} height={14} style={{ marginVertical: 4 }} />
          </>
        ) : (
          <>
            <Amount
              amount={toAmount(insights.currentAmount)}
              currency={activeCurrency}
              size="xlarge"
            />
            <Text color="shade.960">{countPayments(count, activeCurrency, t)}</Text>
          </>
        )}
      </View>
      <View gap={2}>
        <Paginator
          graphView={view}
          dates={range}
          latestDay={latestDay}
          onPress={onOpenPicker}
          onChange={onRangeChange}
        />
        <SegmentControl
          value={view}
          size="small"
          onChange={(value) => onViewChange(value as InsightsView)}
        >
          {SEGMENTS.map((segment) => (
            <SegmentControl.Option
              key={segment.view}
              value={segment.view}
              testID={testId(`${segment.view}-filter-option`)}
            >
              {t(segment.textKey)}
            </SegmentControl.Option>
          ))}
        </SegmentControl>
      </View>
    </View>
  );
}
