import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type FadeInProps = {
  /** In ms. */
  duration: number;
  /** Unseen for so long, in ms. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Lets its content appear softly. The browser does that by itself, however busy the page is. */
export function FadeIn({ duration, delay = 0, style, children }: FadeInProps) {
  const timing = { animationDuration: `${duration}ms`, animationDelay: `${delay}ms` } as ViewStyle;
  return <View style={[styles.fade, timing, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  fade: {
    animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }],
    animationFillMode: 'backwards',
  } as ViewStyle,
});
