/*
 * Draws a horizontal line between a plot's left and right edges; the charts pass it as a child, so
 * it lies behind the bars.
 */
import { Line } from 'react-native-svg';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import type { Plot } from './barLayout';

/** Crosses a plot at a height. */
export function GridLine({ plot: { left, right }, y }: { plot: Plot; y: number }) {
  const stroke = getColor(useTheme(), 'shade.920');
  return <Line x1={left} x2={right} y1={y} y2={y} stroke={stroke} strokeWidth={1} />;
}
