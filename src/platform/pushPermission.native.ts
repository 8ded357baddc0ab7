/*
 * Asks for push permission, registers the device and reads its token through Firebase messaging,
 * which needs a configured default app. Android's own permission question and its notification
 * channels go past Firebase.
 */
import {
  AuthorizationStatus,
  getMessaging,
  getToken,
  hasPermission,
  isDeviceRegisteredForRemoteMessages,
  registerDeviceForRemoteMessages,
  requestPermission,
} from '@react-native-firebase/messaging';
import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';
import { PermissionsAndroid } from 'react-native';
import type { PushChannel } from './pushPermission';

/**
 * The id names the channel and the rest describes it. These fixed settings come after the spread,
 * so they win over a field of the same name.
 */
export function createPushChannel({ id, ...channel }: PushChannel) {
  setNotificationChannelAsync(id, {
    ...channel,
    importance: AndroidImportance.MAX,
    enableLights: true,
    enableVibrate: true,
    showBadge: true,
  });
}

export async function isPushAllowed() {
  return (await hasPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED;
}

export async function askToAllowPush() {
  return (await requestPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED;
}

/**
 * Shows Android's dialog itself; an answer other than "granted" gives false.
 */
export async function askSystemToAllowPush() {
  const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;
  const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

export const isRegisteredForPush = () => isDeviceRegisteredForRemoteMessages(getMessaging());

export const registerForPush = () => registerDeviceForRemoteMessages(getMessaging());

export const getPushToken = () => getToken(getMessaging());
