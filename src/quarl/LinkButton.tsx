import { Pressable, StyleSheet, View } from 'react-native';
import type { Icon } from './icons/drawIcon';
import { Text } from './Text';
import { useFocusRing } from './useFocusRing';

type LinkButtonProps = {
  children: string;
  /** Stands to the right of the label. */
  icon?: Icon;
  onClick: () => void;
  testID?: string;
};

/** A button that looks like a link: it takes no more room than its label. */
export function LinkButton({ children, icon: Icon, onClick, testID }: LinkButtonProps) {
  const ring = useFocusRing();
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={8}
      onPress={() => onClick()}
      style={({ pressed }) => [styles.box, pressed && styles.pressed, ring]}
      testID={testID}
    >
      <Text weight="bold" color="action.text.link.default" style={styles.label}>
        {children}
      </Text>
      {Icon && (
        <View>
          <Icon size="small" color="action.text.link.default" />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 28,
    borderRadius: 4,
  },
  label: { flexShrink: 1 },
  pressed: { opacity: 0.7 },
});
