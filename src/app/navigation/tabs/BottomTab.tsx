/*
 * Draws one cell of the bottom bar: an icon above its label, with a short line at the top edge
 * while the tab is open. It keeps no state of its own; the bar passes in whether the tab is active
 * and what a press does.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

type BottomTabProps = { label: string; icon: OldIcon; isActive: boolean; onPress: () => void };

export function BottomTab({ label, icon: Icon, isActive, onPress }: BottomTabProps) {
  const theme = useTheme();
  const ring = useFocusRing();
  // Icon and label share this colour, so that they change together when the tab opens or closes.
  const color = isActive ? 'primary.800' : 'shade.950';

  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={[styles.cell, { borderTopColor: getColor(theme, 'primary.930') }, ring]}
    >
      {isActive && (
        <View backgroundColor="primary.900" width={5.6} height={0.3} style={styles.indicator} />
      )}
      <Icon size="large" fill={color} strokeWidth={isActive ? 2.25 : undefined} />
      <Text size="xxsmall" color={color} weight={isActive ? 'bold' : 'regular'}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The indicator is taken out of the layout, so its coming and going doesn't shift the icon and
 * label.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, borderTopWidth: 1 },
  indicator: { position: 'absolute', top: 0, borderRadius: 2 },
});
