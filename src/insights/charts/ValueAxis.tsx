/*
 * Draws the chart's horizontal lines and labels them with rounded amounts, scaled to the largest
 * sum among the bars.
 */
import { G, Line } from 'react-native-svg';
import { toAmount } from '#/core/formats/money';
import { toHumanize } from '#/insights/toHumanize';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import type { BarPlace, Plot } from './barLayout';
import { ChartLabel } from './ChartLabel';

/** Lines across the chart at nothing, half and all of the highest bar. */
export function ValueAxis({ bars, plot }: { bars: readonly BarPlace[]; plot: Plot }) {
  const stroke = getColor(useTheme(), 'shade.920');
  const { left, right, top, base } = plot;
  const largest = Math.max(...bars.map(({ point }) => point.sum));
  // When the largest sum is 0, all three labels would read the same, so only the base line stays.
  const shares = largest ? [0, 0.5, 1] : [0];
  return shares.map((share) => {
    // SVG's y grows downwards: with base 200 and top 20, half lies at 110.
    const y = base - (base - top) * share;
    return (
      <G key={share}>
        <Line x1={left} x2={right} y1={y} y2={y} stroke={stroke} strokeWidth={1} />
        <ChartLabel x={left - 6} y={y + 4} anchor="end">
          {toHumanize(Math.round(toAmount(largest * share)))}
        </ChartLabel>
      </G>
    );
  });
}
