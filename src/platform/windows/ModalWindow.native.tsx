import { KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import type { ModalWindowProps } from './ModalWindow';
import { useOpenWindow } from './openWindows';
import { WindowFrame } from './WindowFrame';

export function ModalWindow({
  visible,
  onBackPress,
  onBackdropPress,
  backdropColor,
  avoidsKeyboard = false,
  accessibilityLabel,
  testID,
  children,
}: ModalWindowProps) {
  useOpenWindow(visible);
  return (
    <WindowFrame isOpen={visible} onBackPress={onBackPress} testID={testID}>
      {backdropColor && (
        <Pressable
          accessible={false}
          onPress={onBackdropPress}
          style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }]}
        />
      )}
      <KeyboardAvoidingView
        behavior="padding"
        enabled={avoidsKeyboard}
        accessibilityLabel={accessibilityLabel}
        style={styles.content}
      >
        {children}
      </KeyboardAvoidingView>
    </WindowFrame>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, pointerEvents: 'box-none' } });
