/*
 * Connects the app's push functions to Firebase messaging and Android's notification channels.
 * Where hasFirebase is false, permission reads as refused, no opening message is found and
 * listening does nothing. registerForPush and getPushToken make no such check themselves.
 */
import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  isDeviceRegisteredForRemoteMessages,
  onMessage,
  registerDeviceForRemoteMessages,
  requestPermission,
} from '@react-native-firebase/messaging';
import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';
import { PermissionsAndroid } from 'react-native';
import { isRestarted } from './lifecycle/restart.native';
import type { PushChannel, PushMessage } from './pushMessages';
import { hasFirebase } from './reports/firebase';

/**
 * Android keeps a channel's sound and importance as first created, so changing them later takes a
 * new id.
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

/**
 * Only full authorization counts; a provisional one on an iPhone gives false.
 */
export async function isPushAllowed() {
  return hasFirebase && (await hasPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED;
}

export async function askToAllowPush() {
  return (
    hasFirebase && (await requestPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED
  );
}

/**
 * Both "denied" and "never_ask_again" give false.
 */
export async function askSystemToAllowPush() {
  if (!hasFirebase) return false;
  const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;
  const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

/**
 * True without Firebase, so that a caller who registers only when needed has nothing to do.
 */
export const isRegisteredForPush = () =>
  !hasFirebase || isDeviceRegisteredForRemoteMessages(getMessaging());

export const registerForPush = () => registerDeviceForRemoteMessages(getMessaging());

export const getPushToken = () => getToken(getMessaging());

export function onForegroundPush(listener: (data: PushMessage['data']) => void) {
  // Callers get a function to unsubscribe with in either case.
  if (!hasFirebase) return () => {};
  return onMessage(getMessaging(), (message) => listener(message.data));
}

/**
 * Null after a restart, so that the message that opened the app isn't acted on a second time.
 */
export async function getOpeningPush() {
  return isRestarted || !hasFirebase ? null : getInitialNotification(getMessaging());
}
