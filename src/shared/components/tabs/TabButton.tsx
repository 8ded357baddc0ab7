/*
 * Draws one tab with an optional icon, a title on one line and an underline when active. Its state
 * lies elsewhere: the caller says whether it is active, and Pressable whether it is pressed.
 * Pressable passes that on twice, to the style for the background and to the child function for
 * the colour of icon and title.
 */
import { type LayoutChangeEvent, Pressable, StyleSheet, View } from 'react-native';
import { pressByKey } from '#/platform/accessibility/keyboardFocus';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Text } from '#/quarl/old/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { getTestIdProps, testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface TabButtonProps {
  title: string;
  active?: boolean;
  icon?: OldIcon;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  disabled?: boolean;
  testID?: string;
  /** The bar scrolls, so the button takes the width of its title. */
  scrollEnabled?: boolean;
}

interface Look {
  active: boolean;
  disabled: boolean;
  pressed: boolean;
}

/**
 * Pressed is checked first, then disabled; a disabled tab can't be pressed, so the two don't
 * compete.
 */
function getTitleColor({ active, disabled, pressed }: Look) {
  if (pressed) return active ? 'primary.900' : 'shade.970';
  if (disabled) return active ? 'primary.700' : 'shade.940';
  return active ? 'primary.800' : 'shade.960';
}

export function TabButton(props: TabButtonProps) {
  const { title, active = false, icon: Icon, onPress, disabled = false, scrollEnabled } = props;
  const theme = useTheme();
  const ring = useFocusRing('inside');
  const underline = disabled ? 'primary.930' : 'primary.800';

  // The space key is wired up only for an enabled tab, since `pressByKey` isn't told about
  // `disabled`. In the style list the active colour must follow `styles.button`, whose transparent
  // border it replaces. Without scrolling each tab takes an equal share of the bar.
  return (
    <Pressable
      {...(!disabled && pressByKey(' ', onPress))}
      role="tab"
      aria-selected={active}
      disabled={disabled}
      onPress={onPress}
      onLayout={props.onLayout}
      style={({ pressed }) => [
        styles.button,
        ring,
        !scrollEnabled && styles.equalShare,
        active && { borderBottomColor: getColor(theme, underline) },
        pressed && { backgroundColor: getColor(theme, active ? 'primary.920' : 'tone.940') },
      ]}
      {...getTestIdProps(props.testID ?? 'ds-tab-button')}
    >
      {({ pressed }) => {
        // Icon and title share one colour, so they change together.
        const color = getTitleColor({ active, disabled, pressed });
        return (
          <>
            {Icon && (
              <View style={styles.icon}>
                <Icon size="small" fill={color} testID={testId('tab-button-icon')} />
              </View>
            )}
            <Text size="medium" weight={active ? 'bold' : 'regular'} color={color} maxLines={1}>
              {title}
            </Text>
          </>
        );
      }}
    </Pressable>
  );
}

/**
 * The border is 3 wide on every tab and merely transparent when inactive, so selecting a tab
 * doesn't shift its title.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    minWidth: 48,
    paddingVertical: 8,
    borderTopLeftRadius: 2,
    borderTopRightRadius: 2,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  equalShare: { flex: 1 },
  icon: { marginRight: 4 },
});
