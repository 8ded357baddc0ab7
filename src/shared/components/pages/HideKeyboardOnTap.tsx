/*
 * Fills the room it is given and lets a tap there put the keyboard away.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { dismissKeyboardOnTap } from '#/platform/input/keyboard';

export function HideKeyboardOnTap({ children }: { children: ReactNode }) {
  return (
    <View {...dismissKeyboardOnTap} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
