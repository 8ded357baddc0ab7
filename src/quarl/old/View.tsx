/*
 * Adds layout props and colour tokens to the native view. takeLayout parts the layout props from
 * the rest and is given toLength to convert them, so a `padding` of 2 means 16 px.
 */
import { View as NativeView, type ViewProps as NativeViewProps } from 'react-native';
import { takeLayout } from '../layout';
import { useQuarlTheme } from '../QuarlProvider';
import type { OldColor } from '../themes';
import { getColor } from './colors';
import { type LayoutProps, type Length, toLength } from './length';

export type ViewProps = NativeViewProps & LayoutProps & { backgroundColor?: OldColor };

export function View({ backgroundColor, style, ...props }: ViewProps) {
  const theme = useQuarlTheme();
  const { layout, rest } = takeLayout<Length, typeof props>(props, toLength);
  // A token whose family does not exist makes getColor throw, and the render with it.
  const fill = backgroundColor && { backgroundColor: getColor(theme, backgroundColor) };
  // Later styles win, so the caller's `style` overrides both layout props and token colour.
  return <NativeView {...rest} style={[layout, fill, style]} />;
}
