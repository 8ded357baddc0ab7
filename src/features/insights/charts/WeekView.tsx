/*
 * Shows a week's bars with their amounts above them and picks a day by tap. The layout of the bars
 * is shared by the drawing and by the search for the pressed one. Without data, empty places for
 * the range are drawn, but BarPicker still gets the empty list and therefore lets no touch
 * through.
 */
import type { GestureResponderEvent } from 'react-native';
import { toAmount } from '#/core/formats/money';
import { generatePlaceholderData } from '#/features/insights/dayPoints';
import { toHumanize } from '#/features/insights/toHumanize';
import { testId } from '#/shared/theme/testIds';
import { BarChart } from './BarChart';
import { BarPicker } from './BarPicker';
import { findPressedBar, layOutBars } from './barLayout';
import { ChartLabel } from './ChartLabel';
import type { ChartProps } from './ChartProps';
import { GridLine } from './GridLine';

/** Few days: each bar says its amount, a tap picks it, and a tap beside it lets it go. */
export function WeekView(props: ChartProps) {
  const { data, dateRange, width, height, tooltipValues, showValues } = props;
  // The top leaves room for the amount above the highest bar: its text stands at 35 - 8 = 27, and
  // the crosshair begins at 35 - 22 = 13.
  const plot = { left: 24, right: width - 24, top: 35, base: height };
  const bars = layOutBars(data.length > 0 ? data : generatePlaceholderData(dateRange), plot);

  // Beside the bars nothing is found, and the undefined that is passed on unpicks the day. What
  // counts is where the finger is lifted.
  const handleRelease = ({ nativeEvent }: GestureResponderEvent) =>
    showValues(findPressedBar(bars, nativeEvent.locationX)?.point);

  return (
    <BarPicker
      data={data}
      tooltipValues={tooltipValues}
      showValues={showValues}
      touches={{ onStartShouldSetResponder: () => true, onResponderRelease: handleRelease }}
      testID={testId('week-view')}
    >
      <BarChart
        bars={bars}
        width={width}
        height={height}
        tooltipValues={tooltipValues}
        labelHeight={22}
      >
        <GridLine plot={plot} y={height} />
        {bars
          .filter(({ point }) => point.sum !== 0)
          .map(({ x, y, point }) => (
            <ChartLabel key={point.createdAt} x={x} y={y - 8}>
              {toHumanize(toAmount(point.sum))}
            </ChartLabel>
          ))}
      </BarChart>
    </BarPicker>
  );
}
