/*
 * Gives a selection tick on iPhones, or a plain vibration if that rejects, and a 10 ms buzz
 * elsewhere.
 */
import { selectionAsync } from 'expo-haptics';
import { Vibration } from 'react-native';
import { os } from '../os';

export function hapticVibrate() {
  if (os === 'ios') selectionAsync().catch(() => Vibration.vibrate());
  else Vibration.vibrate(10);
}
