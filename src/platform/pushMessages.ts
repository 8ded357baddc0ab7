import { askStandIn } from './standIns';

export type PushMessage = { data?: Record<string, unknown> };

/** Where Android files the app's messages; people can silence one channel and keep the others. */
export type PushChannel = { id: string; name: string; description: string; sound: string };

export function createPushChannel(_channel: PushChannel) {}

export function isPushAllowed() {
  return askStandIn('pushAllowed', false);
}

/** The phones' own question, as the messaging service asks it. */
export function askToAllowPush() {
  return askStandIn('pushQuestion', false);
}

/** The same question where the system asks it of each app. */
export const askSystemToAllowPush = askToAllowPush;

export function isRegisteredForPush() {
  return true;
}

export async function registerForPush() {}

/** Under which name push messages reach this installation. */
export async function getPushToken() {
  const token = await askStandIn('pushToken', '');
  if (!token) throw new Error('Push messages are not available');
  return token;
}

/** Calls with what each message carries that arrives while the app is in front. */
export function onForegroundPush(_listener: (data: PushMessage['data']) => void) {
  return () => {};
}

/** The notification whose tap opened the app. */
export function getOpeningPush() {
  return askStandIn<PushMessage | null>('openingPush', null);
}
