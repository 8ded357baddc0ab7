import type { ComponentType } from 'react';
import { getColor } from '../old/colors';
import { useQuarlTheme } from '../QuarlProvider';
import { getThemeColor } from '../themeColor';
import type { Color, OldColor } from '../themes';

export type IconSize = 'xsmall' | 'small' | 'medium' | 'large' | 'xlarge' | number;

const SIZES = { xsmall: 12, small: 16, medium: 20, large: 24, xlarge: 32 };
const toPixels = (size: IconSize) => (typeof size === 'number' ? size : SIZES[size]);

/** What an icon is drawn from: a lucide icon, or an SVG of our own that takes the same. */
export type Drawing = ComponentType<{ size?: number; color?: string; testID?: string }>;

/** `fill` is a colour of the older set ("shade.950") or any CSS colour. */
export type OldIconProps = {
  size?: IconSize;
  fill?: OldColor | (string & {});
  testID?: string;
};
export type OldIcon = ComponentType<OldIconProps>;

const OLD_COLOR = /^[a-zA-Z]+\.\d+$/;

export function drawOldIcon(Drawing: Drawing): OldIcon {
  return function OldIcon({ size = 'medium', fill = 'shade.970', testID }) {
    const theme = useQuarlTheme();
    const color = OLD_COLOR.test(fill) ? getColor(theme, fill) : fill;
    return <Drawing size={toPixels(size)} color={color} testID={testID} />;
  };
}

export type IconProps = { size?: IconSize; color?: Color; testID?: string };
export type Icon = ComponentType<IconProps>;

export function drawIcon(Drawing: Drawing): Icon {
  return function Icon({ size = 'medium', color = 'surface.text.subtle.lowContrast', testID }) {
    const theme = useQuarlTheme();
    return <Drawing size={toPixels(size)} color={getThemeColor(theme, color)} testID={testID} />;
  };
}
