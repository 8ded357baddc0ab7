/*
 * Collects, once as the module loads, what the phone tells of the app and itself; missing texts
 * become empty and a missing API level 0. The id is fetched on request.
 */
import {
  applicationId,
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import {
  brand,
  DeviceType,
  deviceName,
  deviceType,
  modelId,
  osVersion,
  platformApiLevel,
} from 'expo-device';
import { os } from '../os';

export const device = {
  bundleId: applicationId ?? '',
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  osName: os,
  osVersion: osVersion ?? '',
  apiLevel: platformApiLevel ?? 0,
  brand: brand ?? '',
  model: (os === 'ios' ? modelId : deviceName) ?? '',
  isTablet: deviceType === DeviceType.TABLET,
};

export async function getDeviceId() {
  // The vendor id can be null on iOS; callers then get an empty text.
  return os === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId();
}
