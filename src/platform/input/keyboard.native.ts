/*
 * Wraps React Native's Keyboard, with each subscription handed back as a function that ends it.
 */
import { Keyboard } from 'react-native';
import { os } from '../os';

export function dismissKeyboard() {
  Keyboard.dismiss();
}

export const dismissKeyboardOnTap = {
  // Controls inside the box are asked first, so it gets only the taps that they leave. Without
  // this claim no release would be reported.
  onStartShouldSetResponder: () => true,
  onResponderRelease: dismissKeyboard,
};

export function onKeyboardShow(listener: (height: number) => void) {
  // iOS tells before the keyboard moves; Android generally reports only the finished move.
  const subscription = Keyboard.addListener(
    os === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow',
    (event) => listener(event.endCoordinates.height),
  );
  return () => subscription.remove();
}

export function onKeyboardHide(listener: () => void) {
  const subscription = Keyboard.addListener(
    os === 'ios' ? 'keyboardWillHide' : 'keyboardDidHide',
    () => listener(),
  );
  return () => subscription.remove();
}
