import { device } from '../device/device';
import { os } from '../os';
import type * as browser from './storeUpdates';

const LISTING_URL = `https://itunes.apple.com/lookup?id=${process.env.EXPO_PUBLIC_IOS_APP_ID}`;

type Listing = { results: { version: string }[] };

/** iPhones compare with the App Store's listing. Android builds carry no module that asks the Play Store. */
export const checkStoreUpdate: typeof browser.checkStoreUpdate = async () => {
  if (os === 'android') return null;
  const { results }: Listing = await (await fetch(LISTING_URL)).json();
  const versionCode = results[0]?.version;
  if (!versionCode) return null;
  return {
    shouldUpdate: versionCode.localeCompare(device.appVersion, 'en', { numeric: true }) > 0,
    versionCode,
    priority: 0,
    isImmediateAllowed: false,
    isFlexibleAllowed: true,
    isInProgress: false,
  };
};

/** Only asked where the Play Store has offered something. */
export const downloadStoreUpdate: typeof browser.downloadStoreUpdate = () => () => {};

export const installStoreUpdate: typeof browser.installStoreUpdate = () => {};

export const startImmediateUpdate: typeof browser.startImmediateUpdate = async () => false;
