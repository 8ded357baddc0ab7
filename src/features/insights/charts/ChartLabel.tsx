/*
 * Writes a text inside an SVG chart in the theme's bold font and smallest chart size, so that
 * dates and amounts look alike.
 */
import { Text, type TextProps } from 'react-native-svg';
import type { OldColor } from '#/quarl/themes';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface ChartLabelProps {
  x: number;
  /** The line that the letters stand on. */
  y: number;
  /**
   * Which part of the text stands at `x`: its middle by default, or its beginning with "start", as
   * on the value axis.
   */
  anchor?: TextProps['textAnchor'];
  color?: OldColor;
  children: string;
}

export function ChartLabel({
  x,
  y,
  anchor = 'middle',
  color = 'shade.960',
  children,
}: ChartLabelProps) {
  const theme = useTheme();
  const { family, size } = theme.quarlOld.fonts;
  return (
    <Text
      x={x}
      y={y}
      textAnchor={anchor}
      fontFamily={family.lato.bold}
      fontSize={size.xxsmall}
      fill={getColor(theme, color)}
    >
      {children}
    </Text>
  );
}
