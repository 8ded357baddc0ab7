/*
 * Draws one product as a pressable tile, an icon disc above a small centred caption, and keeps no
 * data of its own. The caller decides what a press does and which of two colour schemes the disc
 * takes.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { ProductIconDisc } from './ProductIconDisc';

type AcceptPaymentsProductItemProps = {
  title: string | null;
  icon: OldIcon;
  onClick: () => void;
  /**
   * Trades the disc's default colours for shade.700 behind a background.100 icon.
   */
  showDarkBackground?: boolean;
  testID: string;
};

/** A product as a tile. */
export function AcceptPaymentsProductItem({
  title,
  icon,
  onClick,
  showDarkBackground = false,
  testID,
}: AcceptPaymentsProductItemProps) {
  const ring = useFocusRing();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onClick()}
      style={[styles.tile, ring]}
      testID={testID}
    >
      <View alignItems="center" gap={1}>
        {showDarkBackground ? (
          <ProductIconDisc icon={icon} color="shade.700" iconColor="background.100" />
        ) : (
          <ProductIconDisc icon={icon} />
        )}
        <Text size="small" align="center">
          {title}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * With flex 1, tiles side by side share the width equally, however long their captions are.
 */
const styles = StyleSheet.create({ tile: { flex: 1, paddingHorizontal: 4 } });
