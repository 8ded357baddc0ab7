import type { AnalyticsDayPoint } from '#/features/insights/dayPoints';
import type { DayRange } from '#/features/insights/insightsPeriod';

/** How a chart knows which day is picked, and tells of another. */
export interface DayPicking {
  tooltipValues?: AnalyticsDayPoint;
  /** Called with the touched day, or with nothing to unpick the current one. */
  showValues: (day?: AnalyticsDayPoint) => void;
}

export interface ChartProps extends DayPicking {
  data: readonly AnalyticsDayPoint[];
  /** The days on the axis while there is no data. */
  dateRange: DayRange;
  width: number;
  /** Down to what the bars stand on; the dates come below. */
  height: number;
}
