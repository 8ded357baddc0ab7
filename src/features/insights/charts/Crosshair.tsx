import { Line } from 'react-native-svg';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

/** Leads from above the selected bar to what the screen says about its day. */
export function Crosshair({ x, y }: { x: number; y: number }) {
  const stroke = getColor(useTheme(), 'primary.950');
  return <Line x1={x} x2={x} y1={y} y2={0} stroke={stroke} strokeWidth={1} strokeDasharray="4" />;
}
