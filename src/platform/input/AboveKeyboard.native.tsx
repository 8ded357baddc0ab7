import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

/** React Native takes the room for one that begins at the window's top, which a tab's doesn't. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const room = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={room}
      onLayout={() => room.current?.measureInWindow((_x, y) => setTop(y))}
      style={styles.room}
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.room}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
