/*
 * Collects the device and network details that go out as the context of a batch. The collector
 * also uses the device id from here as the anonymous id of its records.
 */
import { Dimensions } from 'react-native';
import { getNetwork } from '#/platform/device/connectivity';
import { device, getDeviceId } from '#/platform/device/device';

/** What every batch of events says about the device. */
export async function getCommonProperties() {
  try {
    const { height, width } = Dimensions.get('screen');
    // Either lookup failing fails the whole call.
    const [deviceID, { carrier, ipAddress }] = await Promise.all([getDeviceId(), getNetwork()]);
    return {
      screenResolution: `${height} x ${width}`,
      OS: device.osName,
      OSVersion: device.osVersion,
      mobileServiceProvider: carrier,
      brand: device.brand,
      appVersion: `${device.appVersion}.${device.buildNumber}`,
      deviceID,
      IPAddress: ipAddress,
      deviceModel: device.model,
      isTablet: device.isTablet,
    };
  } catch (cause) {
    // The collector counts this as a failed delivery and keeps the batch for a later attempt.
    throw new Error('Error getting common properties', { cause });
  }
}
