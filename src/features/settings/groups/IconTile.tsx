import { StyleSheet } from 'react-native';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { View } from '#/quarl/old/View';

export function IconTile({ icon: Icon }: { icon: OldIcon }) {
  return (
    <View aria-hidden backgroundColor="background.600" style={styles.tile}>
      <Icon size={24} fill="shade.950" />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: 48, height: 48, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
});
