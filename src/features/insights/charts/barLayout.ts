import type { AnalyticsDayPoint } from '#/features/insights/dayPoints';

/** Where a day's bar stands, in px from the chart's top left corner. */
export interface BarPlace {
  point: AnalyticsDayPoint;
  /** Its middle. */
  x: number;
  /** Its top. */
  y: number;
  width: number;
}

/** The part of a chart between its axes. */
export interface Plot {
  left: number;
  right: number;
  top: number;
  /** What all bars stand on. */
  base: number;
}

const BAR_SHARE_OF_SLOT = 0.5;
const SLOT_OF_LONE_BAR = 20;

/** Room for the amounts on the left of a plot. */
export const VALUE_AXIS_WIDTH = 44;

export function getMonthPlot(width: number, height: number, margin = 0): Plot {
  return { left: margin + VALUE_AXIS_WIDTH, right: width - margin, top: 30, base: height };
}

export function layOutBars(points: readonly AnalyticsDayPoint[], plot: Plot): BarPlace[] {
  const { left, right, top, base } = plot;
  const largest = Math.max(...points.map(({ sum }) => sum));
  const distance = (right - left) / (points.length + 1);
  const slot = points.length < 2 ? SLOT_OF_LONE_BAR : (right - left) / (points.length + 3);

  return points.map((point, index) => ({
    point,
    x: left + distance * (index + 1),
    y: largest ? base - (base - top) * (point.sum / largest) : base,
    width: Math.max(1, slot * BAR_SHARE_OF_SLOT),
  }));
}

export function findNearestBar(bars: readonly BarPlace[], x: number): BarPlace | undefined {
  const distance = (bar: BarPlace) => Math.abs(bar.x - x);
  return [...bars].sort((one, other) => distance(one) - distance(other))[0];
}

/** A finger needs more room than the bar itself: as much again on both sides. */
export function findPressedBar(bars: readonly BarPlace[], x: number): BarPlace | undefined {
  return bars.find((bar) => Math.abs(bar.x - x) <= bar.width * 1.5);
}
