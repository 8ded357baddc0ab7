/*
 * Wraps a `View` so that layout lengths and colours can be given as theme tokens. `takeLayout`
 * parts the layout props from the rest and turns their lengths into style values; the rest goes to
 * the `View` untouched.
 */
import { type DimensionValue, View, type ViewProps } from 'react-native';
import { type LayoutPropsOf, takeLayout } from './layout';
import { useQuarlTheme } from './QuarlProvider';
import { getThemeColor } from './themeColor';
import type { Color, QuarlTheme, Spacing } from './themes';

/** A spacing token, or a length that stands as it is. */
type Length = Spacing | `${number}px` | `${number}%` | 'auto';

export type BoxProps = ViewProps &
  LayoutPropsOf<Length> & {
    backgroundColor?: Color;
    borderColor?: Color;
    borderWidth?: number;
    borderStyle?: 'solid' | 'dashed';
    /** In px. */
    borderRadius?: number;
  };

/**
 * "spacing.3" becomes the theme's spacing under the key 3, "24px" becomes 24, and "50%" and "auto"
 * pass through as they are.
 */
function toLength(theme: QuarlTheme, length: Length): DimensionValue {
  if (length.startsWith('spacing.')) {
    return theme.spacing[length.slice('spacing.'.length) as unknown as keyof QuarlTheme['spacing']];
  }
  // Phones want plain numbers for px.
  return length.endsWith('px') ? Number.parseFloat(length) : (length as DimensionValue);
}

export function Box({
  backgroundColor,
  borderColor,
  borderWidth,
  borderStyle,
  borderRadius,
  style,
  ...props
}: BoxProps) {
  const theme = useQuarlTheme();
  const { layout, rest } = takeLayout<Length, typeof props>(props, (length) =>
    toLength(theme, length),
  );
  // The caller's `style` comes last, so it overrides the layout, colours and borders set by props.
  return (
    <View
      {...rest}
      style={[
        layout,
        backgroundColor && { backgroundColor: getThemeColor(theme, backgroundColor) },
        borderColor && { borderColor: getThemeColor(theme, borderColor) },
        { borderWidth, borderStyle, borderRadius },
        style,
      ]}
    />
  );
}
