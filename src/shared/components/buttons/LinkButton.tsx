/*
 * Draws a compact button from tables: one gives the measures for each size, two give the colours
 * for each variant, enabled or disabled. The component picks one row from each, and getFrameStyle
 * turns the colours into a background and a border. Pressable then supplies the pressed state
 * twice, once for the frame and once for the content, so both change together.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Text } from '#/quarl/old/Text';
import type { OldColor } from '#/quarl/themes';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { type Theme, useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

type Variant = 'primary' | 'secondary' | 'tertiary' | 'link';

type LinkButtonProps = {
  children?: string;
  variant?: Variant;
  size?: keyof typeof SIZES;
  fontWeight?: 'regular' | 'bold';
  /** Shows only together with its side. */
  icon?: OldIcon;
  iconAlign?: 'left' | 'right';
  /** Grows to fill its row. */
  block?: boolean;
  disabled?: boolean;
  onClick?: () => void;
  testID?: string;
};

/**
 * The "lone" values are for a button without text, which gets less padding at the sides and a
 * larger icon.
 */
const SIZES = {
  xsmall: {
    height: 24,
    side: 8,
    loneSide: 2,
    text: 'xxsmall',
    icon: 'xsmall',
    loneIcon: 'small',
    gap: 4,
  },
  small: {
    height: 28,
    side: 16,
    loneSide: 4,
    text: 'xsmall',
    icon: 'small',
    loneIcon: 'medium',
    gap: 4,
  },
  medium: {
    height: 36,
    side: 24,
    loneSide: 6,
    text: 'medium',
    icon: 'medium',
    loneIcon: 'large',
    gap: 8,
  },
  large: {
    height: 40,
    side: 24,
    loneSide: 8,
    text: 'medium',
    icon: 'medium',
    loneIcon: 'large',
    gap: 8,
  },
} as const;
/**
 * The touch area grows by half of what the button lacks on each side: xsmall gets (44 - 24) / 2 =
 * 10, large gets 2.
 */
const TOUCH_HEIGHT = 44;

/**
 * Only the ink is required. Without a face the background stays clear, and without a line there is
 * no border.
 */
type Look = {
  ink: OldColor;
  pressedInk?: OldColor;
  face?: OldColor;
  pressedFace?: OldColor;
  line?: OldColor;
};

const LOOKS: Record<Variant, Look> = {
  primary: { ink: 'light.900', face: 'primary.800', pressedFace: 'primary.600' },
  secondary: {
    ink: 'primary.800',
    face: 'primary.920',
    pressedFace: 'primary.950',
    line: 'primary.970',
  },
  tertiary: { ink: 'primary.800', pressedFace: 'primary.950' },
  link: { ink: 'primary.800', pressedInk: 'primary.600' },
};

/**
 * These have no pressed colours, as a disabled Pressable takes no presses.
 */
const DISABLED_LOOKS: Record<Variant, Look> = {
  primary: { ink: 'light.950', face: 'primary.500' },
  secondary: { ink: 'shade.700', face: 'shade.910', line: 'shade.930' },
  tertiary: { ink: 'shade.700' },
  link: { ink: 'shade.700' },
};

/**
 * A look without a pressedFace keeps its face while pressed. With neither, as for "link", the
 * background stays undefined.
 */
function getFrameStyle(theme: Theme, { face, pressedFace = face, line }: Look, isPressed: boolean) {
  const color = isPressed ? pressedFace : face;
  return {
    backgroundColor: color && getColor(theme, color),
    ...(line && { borderWidth: 1, borderColor: getColor(theme, line) }),
  };
}

/** A button that takes little room; as a "link" it takes no more than its text. */
export function LinkButton({
  children,
  variant = 'primary',
  size = 'medium',
  fontWeight = 'bold',
  icon: Icon,
  iconAlign,
  block = false,
  disabled = false,
  onClick,
  testID = 'link-button',
}: LinkButtonProps) {
  const theme = useTheme();
  const ring = useFocusRing();
  const { height, side, loneSide, text, icon, loneIcon, gap } = SIZES[size];
  const look = (disabled ? DISABLED_LOOKS : LOOKS)[variant];
  // An empty string counts as no text here, as it does below for the icon's size. A "link" ignores
  // this value and has no side padding at all.
  const padding = children ? side : loneSide;

  return (
    <View style={[styles.place, block && styles.block]}>
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        hitSlop={(TOUCH_HEIGHT - height) / 2}
        onPress={() => onClick?.()}
        testID={testID}
        style={({ pressed }) => [
          styles.box,
          { minHeight: height, paddingHorizontal: variant === 'link' ? 0 : padding },
          getFrameStyle(theme, look, pressed),
          ring,
        ]}
      >
        {({ pressed }) => {
          // Of the enabled looks, only "link" changes its ink. The others change their face, and
          // their content fades to 0.7 instead.
          const ink = pressed && look.pressedInk ? look.pressedInk : look.ink;
          // Built once and placed on one side below; without iconAlign neither side takes it, so
          // the icon doesn't show.
          const drawing = Icon && (
            <Icon
              size={children ? icon : loneIcon}
              fill={ink}
              testID={testId(`button-${iconAlign}-icon`)}
            />
          );
          return (
            <View style={[styles.content, { gap }, pressed && look.pressedFace && styles.pressed]}>
              {iconAlign === 'left' && drawing}
              {children && (
                <Text size={text} weight={fontWeight} color={ink} align="center">
                  {children}
                </Text>
              )}
              {iconAlign === 'right' && drawing}
            </View>
          );
        }}
      </Pressable>
    </View>
  );
}

/**
 * The outer View centres itself in its parent, so the button isn't stretched across a column;
 * "block" lets it grow along the parent's main axis.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center' },
  block: { flexGrow: 1 },
  box: { justifyContent: 'center', borderRadius: 2 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
