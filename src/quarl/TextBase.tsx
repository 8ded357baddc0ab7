/*
 * Wraps the native text with alignment, line limit, underline, press handling and a focus ring,
 * and marks its children as lying inside a text. Texts further down read that mark through
 * useIsInsideText to decide whether they need defaults of their own.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native';
import { pressByKey } from '#/platform/accessibility/keyboardFocus';
import { useFocusRing } from './useFocusRing';

/**
 * False where no TextBase lies above, so an outermost text sets its own defaults.
 */
const IsInsideText = createContext(false);

/** A text within a text takes on whatever it doesn't set itself. */
export function useIsInsideText() {
  return useContext(IsInsideText);
}

export type TextBaseProps = {
  children?: ReactNode;
  align?: 'left' | 'center' | 'right';
  maxLines?: number;
  underline?: boolean;
  selectable?: boolean;
  onPress?: () => void;
  accessibilityRole?: 'header' | 'link' | 'alert' | 'button';
  accessibilityLabel?: string;
  'aria-disabled'?: boolean;
  style?: StyleProp<TextStyle>;
  id?: string;
  testID?: string;
};

/** What the texts of both generations do alike. */
export function TextBase({
  children,
  align,
  maxLines,
  underline,
  onPress,
  accessibilityRole = onPress && 'link',
  style,
  ...rest
}: TextBaseProps) {
  // Hooks must run on each render, so the ring is fetched even for a text without `onPress`, and
  // left out of its style below.
  const ring = useFocusRing();
  // The handler is called without the press event. In the style list later entries win, so the
  // caller's `style` can override alignment, underline and ring.
  return (
    <NativeText
      {...rest}
      {...(onPress && pressByKey('Enter', onPress))}
      accessibilityRole={accessibilityRole}
      numberOfLines={maxLines}
      onPress={onPress && (() => onPress())}
      style={[
        align && { textAlign: align },
        underline && { textDecorationLine: 'underline' },
        onPress && ring,
        style,
      ]}
    >
      <IsInsideText value={true}>{children}</IsInsideText>
    </NativeText>
  );
}
