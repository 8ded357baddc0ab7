import type { AnalyticsDayPoint } from '#/features/insights/dayPoints';
import type { DayRange } from '#/features/insights/insightsPeriod';

/** How a chart knows which day is picked, and tells of another. */
export interface DayPicking {
  tooltipValues?: AnalyticsDayPoint;
  /** Gets the day whose bar was touched, or nothing to let the picked one go. */
  showValues: (day?: AnalyticsDayPoint) => void;
}

export interface ChartProps extends DayPicking {
  data: readonly AnalyticsDayPoint[];
  /** Without data, its days stand there with nothing on them. */
  dateRange: DayRange;
  width: number;
  /** Down to what the bars stand on; the dates come below. */
  height: number;
}
