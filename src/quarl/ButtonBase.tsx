import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Text, type TextProps } from './old/Text';
import { useFocusRing } from './useFocusRing';

const SIZES = {
  xsmall: { height: 28, side: 10, text: 'xsmall', icon: 14 },
  small: { height: 36, side: 14, text: 'medium', icon: 16 },
  medium: { height: 44, side: 18, text: 'medium', icon: 18 },
  large: { height: 48, side: 24, text: 'large', icon: 20 },
} as const;
const TOUCH_HEIGHT = 44;

export type ButtonSize = keyof typeof SIZES;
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
  onClick?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

/** The one shape and behaviour of the buttons of both generations. */
export function ButtonBase(props: ButtonBaseProps) {
  const { label, drawIcon, isIconRight, colors, isFullWidth, isDisabled, isLoading } = props;
  const ring = useFocusRing();
  const size = SIZES[props.size];
  const hasLabel = label !== undefined && label !== null && label !== '';
  const icon = drawIcon?.(hasLabel ? size.icon : size.icon + 2);
  const textStyle: TextProps['style'] = { color: colors.ink, flexShrink: 1 };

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
          isDisabled && styles.disabled,
          ring,
        ]}
      >
        <View style={[styles.content, isLoading && styles.hidden]}>
          {!isIconRight && icon}
          {hasLabel && (
            <Text size={size.text} weight="bold" align="center" style={textStyle}>
              {label}
            </Text>
          )}
          {isIconRight && icon}
        </View>
        {isLoading && (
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
    borderRadius: 4,
  },
  row: { flexDirection: 'row' },
  fullWidth: { alignSelf: 'stretch' },
  fullBox: { flex: 1 },
  disabled: { opacity: 0.4 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
