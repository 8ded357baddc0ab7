/*
 * Lays its children over the app: on iOS in an overlay above its other views, elsewhere in a
 * filling view that passes on touches beside them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { os } from '../os';

export function TopLayer({ children }: { children: ReactNode }) {
  if (os === 'ios') return <FullWindowOverlay>{children}</FullWindowOverlay>;
  return <View style={styles.layer}>{children}</View>;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
