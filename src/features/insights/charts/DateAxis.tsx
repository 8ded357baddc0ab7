import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { G } from 'react-native-svg';
import { dateLocale } from '#/i18n/i18n';
import type { BarPlace } from './barLayout';
import { ChartLabel } from './ChartLabel';

const LABEL_WIDTH = 24;

/** Every day has its label, or every second, third … when they would touch. */
function chooseLabelled(bars: readonly BarPlace[]) {
  const [first, second] = bars;
  if (!first || !second) return bars;
  const interval = Math.ceil(LABEL_WIDTH / (second.x - first.x));
  return bars.filter((_bar, index) => index % interval === 0);
}

/** The day of the month under the bars, and the weekday's letter under that. */
export function DateAxis({ bars, base }: { bars: readonly BarPlace[]; base: number }) {
  return chooseLabelled(bars).map(({ x, point: { createdAt } }) => {
    const day = parseISO(createdAt);
    return (
      <G key={createdAt}>
        <ChartLabel x={x} y={base + 18} color="shade.970">
          {format(day, 'd')}
        </ChartLabel>
        <ChartLabel x={x} y={base + 38}>
          {format(day, 'EEEEE', { locale: dateLocale })}
        </ChartLabel>
      </G>
    );
  });
}
