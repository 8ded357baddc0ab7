/*
 * Draws an icon as a round button whose ground shows only while it is pressed. The contrast picks
 * both the icon's colour and the pressed ground, so that they suit the same surface.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { Icon } from './icons/drawIcon';
import { useQuarlTheme } from './QuarlProvider';
import type { Contrast } from './Text';
import { useFocusRing } from './useFocusRing';

type IconButtonProps = {
  icon: Icon;
  size?: 'small' | 'medium' | 'large';
  /** "high" is for dark surfaces. */
  contrast?: Contrast;
  /**
   * Required, because the button has no text that a screen reader could read out.
   */
  accessibilityLabel: string;
  onClick: () => void;
  isDisabled?: boolean;
  testID?: string;
};

/**
 * `size` changes the icon alone: the circle that takes the touches stays 44 px wide. "high" gives
 * the icon `surface.text.normal.highContrast`, and "low" gives it
 * `surface.text.subtle.lowContrast`.
 */
export function IconButton({
  icon: Icon,
  size = 'medium',
  contrast = 'low',
  accessibilityLabel,
  onClick,
  isDisabled = false,
  testID,
}: IconButtonProps) {
  const { quarlOld } = useQuarlTheme();
  const { shade, light } = quarlOld.colors;
  const ring = useFocusRing();
  const pressedFace = contrast === 'high' ? light[930] : shade[920];

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      disabled={isDisabled}
      onPress={() => onClick()}
      testID={testID}
      style={({ pressed }) => [
        styles.circle,
        pressed && { backgroundColor: pressedFace },
        isDisabled && styles.disabled,
        ring,
      ]}
    >
      <Icon
        size={size}
        color={`surface.text.${contrast === 'high' ? 'normal' : 'subtle'}.${contrast}Contrast`}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  disabled: { opacity: 0.4 },
});
