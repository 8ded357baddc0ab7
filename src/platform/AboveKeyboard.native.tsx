/*
 * Fills its parent and pads its children by the keyboard's height while that is open.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';

export function AboveKeyboard({ children }: { children: ReactNode }) {
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
      {children}
    </KeyboardAvoidingView>
  );
}
