import { StyleSheet, View } from 'react-native';
import { ModalWindow } from './ModalWindow';
import { TopLayer } from './TopLayer';

/** Hides the whole app with its messages, and keeps the keyboard and Back from reaching it. */
export function PrivacyCover({ color }: { color: string }) {
  return (
    <>
      <ModalWindow visible>{null}</ModalWindow>
      <TopLayer>
        <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
      </TopLayer>
    </>
  );
}
