import { KeyboardAvoidingView, Modal, Pressable, StyleSheet } from 'react-native';
import type { ModalWindowProps } from './ModalWindow';
import { useOpenWindow } from './openWindows';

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
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onBackPress}
      testID={testID}
    >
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
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, pointerEvents: 'box-none' } });
