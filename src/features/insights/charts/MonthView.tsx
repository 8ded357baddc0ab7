/*
 * Turns touches on a month's chart into picked days. The bars are laid out on each render, and the
 * same places serve both for drawing and for finding the one nearest to the finger. Each touch
 * notes its time before it picks, and the release compares the last two times to recognise a
 * double tap.
 */
import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { generatePlaceholderData } from '#/features/insights/dayPoints';
import { testId } from '#/shared/theme/testIds';
import { BarChart } from './BarChart';
import { BarPicker } from './BarPicker';
import { findNearestBar, getMonthPlot, layOutBars } from './barLayout';
import type { ChartProps } from './ChartProps';
import { ValueAxis } from './ValueAxis';

const DOUBLE_TAP_INTERVAL = 300;

/** Many days: a finger slides along the bars, and a double tap lets the picked one go. */
export function MonthView(props: ChartProps) {
  const { data, dateRange, width, height, tooltipValues, showValues } = props;
  const plot = getMonthPlot(width, height, 24);
  const bars = layOutBars(data.length > 0 ? data : generatePlaceholderData(dateRange), plot);
  // A ref, because noting a touch needn't render anything.
  const touchTimes = useRef({ last: 0, beforeLast: 0 });

  const pickNearest = ({ nativeEvent }: GestureResponderEvent) => {
    const point = findNearestBar(bars, nativeEvent.locationX)?.point;
    // A finger that moves within the reach of one bar would otherwise report the same day again
    // and again.
    if (point?.createdAt !== tooltipValues?.createdAt) showValues(point);
  };

  const handleTouch = (event: GestureResponderEvent) => {
    touchTimes.current = {
      last: event.nativeEvent.timestamp,
      beforeLast: touchTimes.current.last,
    };
    pickNearest(event);
  };

  const handleRelease = () => {
    // Measured from touch to touch, not to the release: touches at 1000 and 1200 ms are 200 apart
    // and unpick the day.
    const { last, beforeLast } = touchTimes.current;
    if (last - beforeLast < DOUBLE_TAP_INTERVAL) showValues();
  };

  return (
    <BarPicker
      data={data}
      tooltipValues={tooltipValues}
      showValues={showValues}
      touches={{
        onStartShouldSetResponder: () => true,
        // Keeps the touch when a surrounding scroll view asks for it, so that sliding along the
        // bars isn't cut short.
        onResponderTerminationRequest: () => false,
        onResponderGrant: handleTouch,
        onResponderMove: pickNearest,
        onResponderRelease: handleRelease,
      }}
      testID={testId('month-view')}
    >
      <BarChart bars={bars} width={width} height={height} tooltipValues={tooltipValues}>
        <ValueAxis bars={bars} plot={plot} />
      </BarChart>
    </BarPicker>
  );
}
