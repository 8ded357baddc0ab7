/*
 * Draws the head of the card, with the total of the last days, and below it a bar chart of the
 * same days. The total shows at once, while the chart waits for useIsDrawn and leaves a gap of its
 * own height until then. Width and height come from the parent, and the bars and their axis are
 * laid out from one shared plot.
 */
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { BarChart, DATES_HEIGHT } from '#/features/insights/charts/BarChart';
import { getMonthPlot, layOutBars } from '#/features/insights/charts/barLayout';
import { ValueAxis } from '#/features/insights/charts/ValueAxis';
import type { AnalyticsDayPoint } from '#/features/insights/dayPoints';
import { useTranslation } from '#/i18n/i18n';
import { Maximize } from '#/quarl/icons/Maximize';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useIsDrawn } from '#/shared/components/useIsDrawn';

interface GraphProps {
  data: readonly AnalyticsDayPoint[];
  /** In the currency's lowest unit. */
  totalPayments: number;
  width: number;
  /**
   * Height of the plot without the dates beneath it. The gap adds DATES_HEIGHT on top, so the card
   * doesn't jump when the bars take its place.
   */
  height: number;
}

/** The last days at a glance: their total above a chart that is only looked at. */
export function Graph({ data, totalPayments, width, height }: GraphProps) {
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const isDrawn = useIsDrawn();

  return (
    <>
      <View flexDirection="row" alignItems="center">
        <View flex={1} flexDirection="row" flexWrap="wrap" alignItems="baseline" gap={1}>
          <Amount amount={toAmount(totalPayments)} currency={activeCurrency} size="xlarge" />
          <Text size="xsmall" color="shade.960">
            {t('analytics.lastSevenDays')}
          </Text>
        </View>
        <Maximize size="medium" fill="shade.960" />
      </View>
      {/* It has many parts, and would hold up Home's figures. */}
      {isDrawn ? (
        <Bars data={data} width={width} height={height} />
      ) : (
        <View height={`${height + DATES_HEIGHT}px`} />
      )}
    </>
  );
}

/**
 * A component of its own, so that the layout is only worked out once the bars are really shown.
 * The axis gets the same bars and plot as the chart, which keeps its marks in line with them.
 */
function Bars({ data, width, height }: Omit<GraphProps, 'totalPayments'>) {
  const plot = getMonthPlot(width, height);
  const bars = layOutBars(data, plot);
  return (
    <BarChart bars={bars} width={width} height={height}>
      <ValueAxis bars={bars} plot={plot} />
    </BarChart>
  );
}
