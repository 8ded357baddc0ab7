/*
 * Fills the window with a modal's children, starting below the top inset so that the status bar
 * doesn't cover them.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { View } from '#/quarl/old/View';

export function FullscreenPanel({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View flex={1} margin={[`${top}px`, 0, 0]} backgroundColor="background.400">
      {children}
    </View>
  );
}
