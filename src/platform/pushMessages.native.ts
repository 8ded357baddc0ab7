import { getInitialNotification, getMessaging, onMessage } from '@react-native-firebase/messaging';
import type { PushMessage } from './pushMessages';

export function onForegroundPush(listener: (data: PushMessage['data']) => void) {
  return onMessage(getMessaging(), (message) => listener(message.data));
}

export function getOpeningPush() {
  return getInitialNotification(getMessaging());
}
