/*
 * Renders the same text as a small plain line or as a coloured bubble with an arrow; isNew alone
 * decides, and the owner sets it.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

/** Explains the field above it, and points at it as long as it is new. */
export function AmountHint({ isNew, children }: { isNew: boolean; children: string }) {
  // Stays above the early return, because React needs the same hooks on each render.
  const color = getColor(useTheme(), 'highlight.700');
  if (!isNew) {
    return (
      <Text size="xsmall" color="shade.960">
        {children}
      </Text>
    );
  }
  return (
    <View>
      <View style={[styles.arrow, { borderBottomColor: color }]} />
      <View padding={[1, 1.5]} backgroundColor="highlight.700" style={styles.bubble}>
        <Text size="small" weight="bold" color="light.900">
          {children}
        </Text>
      </View>
    </View>
  );
}

/**
 * The arrow is a box without size: its transparent side borders leave a triangle of the coloured
 * bottom border, 12 wide and 6 high, that points up.
 */
const styles = StyleSheet.create({
  arrow: {
    width: 0,
    height: 0,
    marginLeft: 32,
    borderWidth: 6,
    borderTopWidth: 0,
    borderColor: 'transparent',
  },
  bubble: { borderRadius: 4 },
});
