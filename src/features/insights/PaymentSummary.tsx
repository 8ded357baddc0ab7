/*
 * Shows a period's average per day and, below it, how far the period's amount rose or fell against
 * the one before. Both amounts come in as props and everything is worked out again on each render,
 * so no state is kept here. The kind of period picks the texts, the day count is handed to them,
 * and the sign of the change picks the arrow.
 */
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { ArrowDown } from '#/quarl/icons/ArrowDown';
import { ArrowUp } from '#/quarl/icons/ArrowUp';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { countDays, type DayRange, type InsightsView } from './insightsPeriod';
import { SummaryCard } from './SummaryCard';

/**
 * Translation keys by kind of period. Each InsightsView needs its entry, as TEXTS[type] is read
 * without a fallback.
 */
const TEXTS = {
  month: { caption: 'analytics.monthlyAvgVolume', comparison: 'analytics.fromPrevMonth' },
  week: { caption: 'analytics.weeklyAvgVolume', comparison: 'analytics.fromPrevWeek' },
  custom: { caption: 'analytics.customAvgVolume', comparison: 'analytics.fromPrevXDays' },
} as const;

interface PaymentSummaryProps {
  type: InsightsView;
  dates: DayRange;
  /** Of this period and of the one before, in the currency's lowest unit. */
  currentAmount: number;
  previousAmount: number;
}

/** The average of a day, and how the period compares with the one before. */
export function PaymentSummary(props: PaymentSummaryProps) {
  const { type, dates, currentAmount, previousAmount } = props;
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const days = countDays(dates);
  // A previous amount of 0 stops at the && and gives 0, which avoids a division by zero and shows
  // "--", just as an unchanged amount does. From 300 to 500 it is 200 / 300 * 100, shown as 66.7%.
  const change = previousAmount && ((currentAmount - previousAmount) / previousAmount) * 100;

  // The average is rounded before toAmount, to whole lowest units: 1000 over 7 days becomes 143.
  return (
    <SummaryCard testID={testId('summary-container')}>
      <Text size="small">
        <Amount amount={toAmount(Math.round(currentAmount / days))} currency={activeCurrency} />{' '}
        {constructTranslatedSentence(t(TEXTS[type].caption), [days])}
      </Text>
      {change === 0 ? (
        <Text size="small">--</Text>
      ) : (
        <View flexDirection="row" alignItems="center" gap={0.5}>
          <ChangeArrow isRise={change > 0} />
          <Text size="small" style={{ flexShrink: 1 }}>
            {`${Math.abs(change).toFixed(1)}% `}
            {constructTranslatedSentence(t(TEXTS[type].comparison), [days])}
          </Text>
        </View>
      )}
    </SummaryCard>
  );
}

/**
 * The percentage is printed without its sign, so this label is what tells a screen reader the
 * direction.
 */
function ChangeArrow({ isRise }: { isRise: boolean }) {
  const Arrow = isRise ? ArrowUp : ArrowDown;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={isRise ? 'Up' : 'Down'}>
      <Arrow size="small" fill={isRise ? 'primary.900' : 'negative.900'} />
    </View>
  );
}
