import { Modal, StyleSheet, View } from 'react-native';
import { os } from '../os';
import { useOpenWindow } from './openWindows';
import { TopLayer } from './TopLayer';

export function PrivacyCover({ color }: { color: string }) {
  useOpenWindow();
  const cover = <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />;
  if (os === 'ios') return <TopLayer>{cover}</TopLayer>;
  // Android draws a modal window outside the app's own, where only another one hides it.
  return (
    <Modal transparent animationType="none" statusBarTranslucent navigationBarTranslucent>
      {cover}
    </Modal>
  );
}
