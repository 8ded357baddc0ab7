import { Modal, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { os } from '../os';
import { useOpenWindow } from './openWindows';

export function PrivacyCover({ color }: { color: string }) {
  useOpenWindow();
  const cover = <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />;
  if (os === 'ios') return <FullWindowOverlay>{cover}</FullWindowOverlay>;
  // Android draws a modal window outside the app's own, where only another one hides it.
  return (
    <Modal transparent animationType="none" statusBarTranslucent navigationBarTranslucent>
      {cover}
    </Modal>
  );
}
