import { Pressable, StyleSheet } from 'react-native';
import { focusRing } from '#/platform/keyboardFocus';
import type { Icon } from './icons/drawIcon';
import { useQuarlTheme } from './QuarlProvider';
import { Text } from './Text';

type LinkButtonProps = {
  children: string;
  /** Stands to the right of the label. */
  icon?: Icon;
  onClick: () => void;
  testID?: string;
};

/** A button that looks like a link: it takes no more room than its label. */
export function LinkButton({ children, icon: Icon, onClick, testID }: LinkButtonProps) {
  const { primary } = useQuarlTheme().quarlOld.colors;
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={8}
      onPress={() => onClick()}
      style={({ pressed }) => [styles.box, pressed && styles.pressed, focusRing(primary[700])]}
      testID={testID}
    >
      <Text weight="bold" color="action.text.link.default">
        {children}
      </Text>
      {Icon && <Icon size="small" color="action.text.link.default" />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 28,
    borderRadius: 2,
  },
  pressed: { opacity: 0.6 },
});
