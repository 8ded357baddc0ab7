import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import type { ReactNode } from 'react';
import { type GestureResponderHandlers, StyleSheet, View } from 'react-native';
import { useCountry } from '#/core/country/CountryProvider';
import { writeMoney } from '#/core/formats/money';
import type { AnalyticsDayPoint } from '#/features/insights/dayPoints';
import { dateLocale, useTranslation } from '#/i18n/i18n';
import { adjustBySteps } from '#/platform/accessibility/adjustable';
import { keepSidewaysSwipes } from '#/platform/input/sidewaysSwipes';
import { useFocusRing } from '#/quarl/useFocusRing';
import { countPayments } from '../countPayments';
import type { DayPicking } from './ChartProps';

interface BarPickerProps extends DayPicking {
  /** The days to choose from: none while the chart only shows empty places. */
  data: readonly AnalyticsDayPoint[];
  /** What fingers do on the chart. */
  touches: GestureResponderHandlers;
  testID: string;
  /** The chart. */
  children: ReactNode;
}

/**
 * Takes the touches of a chart. A keyboard or a screen reader meets one slider
 * that goes from day to day, instead of a button for each of a month's bars.
 */
export function BarPicker(props: BarPickerProps) {
  const { data, tooltipValues, showValues, touches, testID, children } = props;
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const ring = useFocusRing('inside');
  const isEmpty = data.length === 0;
  const position = data.findIndex(({ createdAt }) => createdAt === tooltipValues?.createdAt);

  /** A step back from the first day picks none. */
  const handleStep = (step: 1 | -1) => {
    const next = position + step;
    if (next >= -1 && next < data.length) showValues(data[next]);
  };

  const describe = ({ createdAt, sum, count = 0 }: AnalyticsDayPoint) => {
    const day = format(parseISO(createdAt), 'd MMMM', { locale: dateLocale });
    const amount = writeMoney({ value: sum, currency: { code: activeCurrency } });
    return `${day}: ${amount}, ${countPayments(count, activeCurrency, t)}`;
  };

  return (
    <View
      role="slider"
      aria-label={t('analytics.header')}
      aria-valuemin={0}
      aria-valuemax={data.length}
      aria-valuenow={position + 1}
      aria-valuetext={tooltipValues ? describe(tooltipValues) : 'No day chosen'}
      aria-disabled={isEmpty}
      {...adjustBySteps(handleStep)}
      {...touches}
      style={[keepSidewaysSwipes, ring, isEmpty && styles.untouchable]}
      testID={testID}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
});
