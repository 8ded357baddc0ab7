import type { ComponentType } from 'react';
import { getColor } from '../old/colors';
import { useQuarlTheme } from '../QuarlProvider';
import { getThemeColor } from '../themeColor';
import type { Color, OldColor } from '../themes';

export type IconSize = 'xsmall' | 'small' | 'medium' | 'large' | 'xlarge' | number;

const SIZES = { xsmall: 14, small: 16, medium: 20, large: 24, xlarge: 32 };

/** Strokes are measured in the drawing's own 24 units, so that small icons would come out faint. */
function measure(size: IconSize, strokeWidth?: number) {
  const pixels = typeof size === 'number' ? size : SIZES[size];
  return { size: pixels, strokeWidth: strokeWidth ?? (pixels < 24 ? 2 : 1.75) };
}

/** What an icon is drawn from: a lucide icon, or an SVG of our own that takes the same. */
export type Drawing = ComponentType<{
  size?: number;
  color?: string;
  strokeWidth?: number;
  testID?: string;
}>;

/** `fill` is a colour of the older set ("shade.950") or any CSS colour. */
export type OldIconProps = {
  size?: IconSize;
  fill?: OldColor | (string & {});
  /** Left out, it suits the size. */
  strokeWidth?: number;
  testID?: string;
};
export type OldIcon = ComponentType<OldIconProps>;

const OLD_COLOR = /^[a-zA-Z]+\.\d+$/;

export function drawOldIcon(Drawing: Drawing): OldIcon {
  return function OldIcon({ size = 'medium', fill = 'shade.970', strokeWidth, testID }) {
    const theme = useQuarlTheme();
    const color = OLD_COLOR.test(fill) ? getColor(theme, fill) : fill;
    return <Drawing {...measure(size, strokeWidth)} color={color} testID={testID} />;
  };
}

export type IconProps = {
  size?: IconSize;
  color?: Color;
  /** Left out, it suits the size. */
  strokeWidth?: number;
  testID?: string;
};
export type Icon = ComponentType<IconProps>;

export function drawIcon(Drawing: Drawing): Icon {
  return function Icon({
    size = 'medium',
    color = 'surface.text.subtle.lowContrast',
    strokeWidth,
    testID,
  }) {
    const theme = useQuarlTheme();
    return (
      <Drawing
        {...measure(size, strokeWidth)}
        color={getThemeColor(theme, color)}
        testID={testID}
      />
    );
  };
}
