/*
 * Gets a push token for the device, asking for permission only where it isn't granted yet, and
 * tracks how that ended. The token request goes through the permission request first; whatever
 * throws on the way to the token becomes the empty text and an 'Error' event.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import i18n from '#/i18n/i18n';
import { device } from '#/platform/device/device';
import { os } from '#/platform/os';
import {
  askSystemToAllowPush,
  askToAllowPush,
  createPushChannel,
  getPushToken,
  isPushAllowed,
  isRegisteredForPush,
  registerForPush,
} from '#/platform/pushMessages';

const FIRST_ANDROID_THAT_ASKS = 13;

export function createNotificationChannel() {
  createPushChannel({
    id: 'transaction',
    name: 'Transaction',
    description: i18n.t('notificationModal.channelDescription'),
    sound: 'money.wav',
  });
}

/** True only for a full grant: messages that a phone takes in silently inform nobody. */
export function hasNotificationPermission() {
  return isPushAllowed();
}

export async function requestNotificationPermission() {
  if (await hasNotificationPermission()) return true;
  // Android has a system dialog for this from 13 on: '13' gives true and '12' false, while a
  // version that isn't a number becomes NaN, which compares as false.
  const isSystemAsking = os === 'android' && Number(device.osVersion) >= FIRST_ANDROID_THAT_ASKS;
  const isAllowed = await (isSystemAsking ? askSystemToAllowPush() : askToAllowPush());
  // This runs after a refusal too, so being registered doesn't mean being allowed.
  if (!isRegisteredForPush()) await registerForPush();
  return isAllowed;
}

function trackOutcome(objectName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName,
    actionName: 'Dev-PN',
    screen: AppScreenNames.PUSH_NOTIFICATION,
    properties,
  });
}

/** The empty text when the user refuses, or the phone has no token to give. */
export async function requestNotificationToken() {
  try {
    const isAllowed = await requestNotificationPermission();
    // The token is read before the outcome is tracked, so a failure here counts as 'Error' alone
    // and not as 'Enabled' first.
    const token = isAllowed ? await getPushToken() : '';
    trackOutcome(isAllowed ? 'Enabled' : 'Disabled');
    return token;
  } catch (error) {
    const message = error instanceof Error && error.message;
    trackOutcome('Error', { errorMessage: message || 'Something went wrong' });
    return '';
  }
}
