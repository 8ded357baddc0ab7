import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useKeyboardHeight } from './useKeyboardHeight';

/** Fills the room that the on-screen keyboard leaves free. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  return <View style={{ flex: 1, paddingBottom: useKeyboardHeight() }}>{children}</View>;
}
