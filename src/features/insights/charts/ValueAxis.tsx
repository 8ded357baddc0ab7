/*
 * Draws the chart's horizontal lines and writes the amount that each stands for at its left.
 */
import { G } from 'react-native-svg';
import { toAmount } from '#/core/formats/money';
import { toHumanize } from '#/features/insights/toHumanize';
import { type BarPlace, type Plot, VALUE_AXIS_WIDTH } from './barLayout';
import { ChartLabel } from './ChartLabel';
import { GridLine } from './GridLine';

/** Lines across the chart at nothing, half and all of the highest bar. */
export function ValueAxis({ bars, plot }: { bars: readonly BarPlace[]; plot: Plot }) {
  const largest = Math.max(...bars.map(({ point }) => point.sum));
  // Without any money the three lines would all say 0, so only the one at the base remains.
  const shares = largest ? [0, 0.5, 1] : [0];
  return shares.map((share) => {
    // With a base of 200 and a top of 30, the half line is at 200 - 170 * 0.5 = 115.
    const y = plot.base - (plot.base - plot.top) * share;
    return (
      <G key={share}>
        <GridLine plot={plot} y={y} />
        <ChartLabel x={plot.left - VALUE_AXIS_WIDTH} y={y + 4} anchor="start">
          {toHumanize(Math.round(toAmount(largest * share)))}
        </ChartLabel>
      </G>
    );
  });
}
