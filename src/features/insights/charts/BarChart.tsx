import type { ReactNode } from 'react';
import { Svg } from 'react-native-svg';
import type { AnalyticsDayPoint } from '#/features/insights/dayPoints';
import { Bar } from './Bar';
import type { BarPlace } from './barLayout';
import { Crosshair } from './Crosshair';
import { DateAxis } from './DateAxis';

/** The two lines of the dates, below the bars. */
export const DATES_HEIGHT = 44;

interface BarChartProps {
  bars: readonly BarPlace[];
  width: number;
  /** Down to what the bars stand on; the dates come below. */
  height: number;
  /** The day that is picked out. */
  tooltipValues?: AnalyticsDayPoint;
  /** What stands right above a bar, such as its amount. */
  labelHeight?: number;
  /** What explains the bars' heights. */
  children: ReactNode;
}

/** Only the picture: what it shows is told, and picked, around it. */
export function BarChart(props: BarChartProps) {
  const { bars, width, height, tooltipValues, labelHeight = 0, children } = props;
  const selected = bars.find(({ point }) => point.createdAt === tooltipValues?.createdAt);
  return (
    <Svg width={width} height={height + DATES_HEIGHT} aria-hidden pointerEvents="none">
      {children}
      {bars.map((bar) => (
        <Bar
          key={bar.point.createdAt}
          x={bar.x}
          y={bar.y}
          base={height}
          width={bar.width}
          isSelected={bar === selected}
        />
      ))}
      <DateAxis bars={bars} base={height} />
      {selected && <Crosshair x={selected.x} y={selected.y - labelHeight} />}
    </Svg>
  );
}
