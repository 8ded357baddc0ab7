import appConfig from '../../../app.json';
import { browserStorage } from '../storage/browserStorage';

/** What the app tells others about the device it runs on. */
export const device = {
  bundleId: appConfig.expo.android.package,
  appVersion: appConfig.expo.version,
  buildNumber: String(appConfig.expo.android.versionCode),
  osName: 'android',
  osVersion: '14',
  /** Android's own count of its versions; 0 on iOS. */
  apiLevel: 34,
  brand: 'Browser',
  model: 'Browser',
  isTablet: false,
};

const DEVICE_ID_ENTRY = 'device-id';

function makeDeviceId() {
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** Tells this installation from all others. */
export async function getDeviceId() {
  const known = browserStorage.getItem(DEVICE_ID_ENTRY);
  if (known) return known;
  const deviceId = makeDeviceId();
  browserStorage.setItem(DEVICE_ID_ENTRY, deviceId);
  return deviceId;
}
