/*
 * Draws a button from plain colours and a size, without knowing the theme's variants. At rest it
 * shows icon and label; while busy it shows either the loading label or a spinner over the hidden
 * content. Whichever label isn't shown stays mounted without height, so that both keep counting
 * towards the width. A busy button is disabled too, so a second press can't call `onClick` again.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { isMotionReduced } from '#/platform/motion/reducedMotion';
import { DURATIONS } from './motion';
import { Text, type TextProps } from './old/Text';
import { CORNER } from './themes';
import { useFocusRing } from './useFocusRing';

const SIZES = {
  /** Stands inside a notice. */
  xsmall: { height: 28, side: 10, text: 'xsmall', icon: 16 },
  small: { height: 36, side: 14, text: 'small', icon: 16 },
  medium: { height: 44, side: 18, text: 'medium', icon: 20 },
  large: { height: 52, side: 24, text: 'large', icon: 20 },
} as const;
/**
 * The least height that takes touches, in px. A button of 28 gets (44 - 28) / 2 = 8 more on each
 * side; for one of 52 the sum would be -4, so it is held at 0.
 */
const TOUCH_HEIGHT = 44;

export type ButtonSize = keyof typeof SIZES;
/**
 * Without a `line` the border turns transparent but keeps its 1 px, so buttons with and without
 * one are equally large.
 */
export type ButtonColors = { ink: string; face: string; pressedFace: string; line?: string };

export type ButtonBaseProps = {
  label?: ReactNode;
  drawIcon?: (size: number) => ReactNode;
  isIconRight?: boolean;
  size: ButtonSize;
  colors: ButtonColors;
  isFullWidth?: boolean;
  isDisabled?: boolean;
  isLoading?: boolean;
  /** What a busy button says, such as "Saving..."; left out, it shows a spinner. */
  loadingLabel?: string;
  onClick?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

/** The one shape and behaviour of the buttons of both generations. */
export function ButtonBase(props: ButtonBaseProps) {
  const { label, drawIcon, isIconRight, colors, isFullWidth, isDisabled, isLoading } = props;
  const { loadingLabel } = props;
  const ring = useFocusRing();
  const size = SIZES[props.size];
  // Without a label the side padding goes, and the least width equals the height, which leaves a
  // square around the icon. A label of 0 still counts as one.
  const hasLabel = label !== undefined && label !== null && label !== '';
  // An empty string counts as no loading label, so the spinner shows.
  const hasLoadingLabel = Boolean(loadingLabel);
  // Behind a spinner the content only turns transparent and keeps its full size. With a loading
  // label it gives up its height as well, or the two would stand one below the other. A medium
  // button with labels 100 and 80 px wide stays 100 + 2 * 18 + 2 = 138 px wide in both states.
  const contentStyle = [
    styles.content,
    isLoading && (hasLoadingLabel ? styles.measured : styles.hidden),
  ];
  const icon = drawIcon?.(size.icon);
  // Both labels share these props, since a difference in type would change the measured widths.
  // `flexShrink` lets a long label wrap within a narrow button.
  const textProps: TextProps = {
    size: size.text,
    weight: 'bold',
    align: 'center',
    style: { color: colors.ink, flexShrink: 1 },
  };

  return (
    // The row lets the button keep its own width in a column that would stretch it.
    <View style={[styles.row, isFullWidth && styles.fullWidth]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={props.accessibilityLabel}
        aria-busy={isLoading}
        disabled={isDisabled || isLoading}
        hitSlop={Math.max(0, (TOUCH_HEIGHT - size.height) / 2)}
        onPress={() => props.onClick?.()}
        testID={props.testID}
        style={({ pressed }) => [
          styles.box,
          {
            minHeight: size.height,
            minWidth: size.height,
            paddingHorizontal: hasLabel ? size.side : 0,
            backgroundColor: pressed ? colors.pressedFace : colors.face,
            borderColor: colors.line ?? 'transparent',
          },
          isFullWidth && styles.fullBox,
          pressed && !isMotionReduced() && styles.pressed,
          ring,
        ]}
      >
        <View style={contentStyle} aria-hidden={isLoading && hasLoadingLabel}>
          {!isIconRight && icon}
          {hasLabel && <Text {...textProps}>{label}</Text>}
          {isIconRight && icon}
        </View>
        {hasLoadingLabel && (
          <View style={!isLoading && styles.measured} aria-hidden={!isLoading}>
            <Text {...textProps}>{loadingLabel}</Text>
          </View>
        )}
        {isLoading && !hasLoadingLabel && (
          <View style={styles.spinner} aria-hidden>
            <ActivityIndicator size="small" color={colors.ink} />
          </View>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    paddingVertical: 4,
    borderRadius: CORNER,
    transitionProperty: 'transform',
    transitionDuration: `${DURATIONS.press}ms`,
  } as ViewStyle,
  pressed: { transform: [{ scale: 0.98 }] },
  row: { flexDirection: 'row' },
  fullWidth: { alignSelf: 'stretch' },
  fullBox: { flex: 1 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  hidden: { opacity: 0 },
  /** Holds the button's width, so that it stays when the labels change places. */
  measured: { height: 0, opacity: 0, overflow: 'hidden' },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
