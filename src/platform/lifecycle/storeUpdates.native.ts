/*
 * Puts two stores behind one set of functions: iPhones go through `expo-in-app-updates`, Android
 * through the Play Store's native module. Both kinds of Play Store update begin with that module's
 * `startUpdate` and hear back through device events, whose numeric codes become the shared status
 * names. The functions for the store page use the iPhone package alone.
 */
import { addUpdateListener, checkForUpdate, startUpdate } from 'expo-in-app-updates';
import { DeviceEventEmitter, TurboModuleRegistry } from 'react-native';
import type { Spec as PlayStore } from 'sp-react-native-in-app-updates/src/NativeSpInAppUpdates';
import { os } from '../os';
import type * as browser from './storeUpdates';

/**
 * This package serves Android only, and an iPhone that asks for its module ends the app.
 * `expo-in-app-updates` serves iPhones only, since on Android it would install updates without asking.
 */
const getPlayStore = () => TurboModuleRegistry.getEnforcing<PlayStore>('SpInAppUpdates');

/** The Play Store's own numbers. */
const AVAILABILITY = { newer: 2, inProgress: 3 };
const UPDATE_TYPES = { flexible: 0, immediate: 1 };
/**
 * A code that isn't listed gives undefined, which the listeners below have to expect.
 */
const INSTALL_STATUSES: Record<number, browser.InstallProgress['status']> = {
  1: 'PENDING',
  2: 'DOWNLOADING',
  4: 'INSTALLED',
  5: 'FAILED',
  6: 'CANCELED',
  11: 'DOWNLOADED',
};

/** It tells numbers as texts. */
type PlayStoreProgress = { status: number; bytesDownloaded: string; totalBytesToDownload: string };

/**
 * This check yields only a flag and a version, so fixed values fill the rest; the flexible way is
 * the one offered.
 */
async function askAppStore() {
  const { updateAvailable, storeVersion } = await checkForUpdate();
  return {
    shouldUpdate: updateAvailable,
    versionCode: storeVersion,
    priority: 0,
    isImmediateAllowed: false,
    isFlexibleAllowed: true,
    isInProgress: false,
  };
}

/**
 * The two flags exclude each other: availability 2 sets `shouldUpdate` alone, 3 sets
 * `isInProgress` alone.
 */
async function askPlayStore() {
  const update = await getPlayStore().checkNeedsUpdate();
  return {
    shouldUpdate: update.updateAvailability === AVAILABILITY.newer,
    versionCode: String(update.versionCode),
    priority: update.updatePriority,
    isImmediateAllowed: update.isImmediateUpdateAllowed,
    isFlexibleAllowed: update.isFlexibleUpdateAllowed,
    isInProgress: update.updateAvailability === AVAILABILITY.inProgress,
  };
}

export const checkStoreUpdate: typeof browser.checkStoreUpdate = () =>
  os === 'ios' ? askAppStore() : askPlayStore();

/** What the user answers when the store asks. */
const onAnswer = (listener: (status?: browser.InstallProgress['status']) => void) =>
  DeviceEventEmitter.addListener('in_app_update_result', (status: string) =>
    listener(INSTALL_STATUSES[Number(status)]),
  );

/**
 * Both listeners are in place before the download starts, so that no early event is missed.
 */
export const downloadStoreUpdate: typeof browser.downloadStoreUpdate = (onProgress) => {
  const subscriptions = [
    onAnswer((status) => {
      // Only a refusal is passed on from here; the download itself reports through the status
      // events.
      if (status === 'CANCELED') onProgress({ status });
    }),
    DeviceEventEmitter.addListener('in_app_update_status', (progress: PlayStoreProgress) => {
      // Status 2 with "512" and "2048" becomes DOWNLOADING with the numbers 512 and 2048; a code
      // without a name is dropped.
      const status = INSTALL_STATUSES[progress.status];
      if (!status) return;
      onProgress({
        status,
        bytesDownloaded: Number(progress.bytesDownloaded),
        totalBytesToDownload: Number(progress.totalBytesToDownload),
      });
    }),
  ];
  const playStore = getPlayStore();
  playStore.setStatusUpdateSubscription(true);
  // The caller gets no promise, so a start that fails reaches it as progress.
  playStore.startUpdate(UPDATE_TYPES.flexible).catch(() => onProgress({ status: 'FAILED' }));
  // Ends the listening, not the download.
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

export const installStoreUpdate: typeof browser.installStoreUpdate = () =>
  getPlayStore().installUpdate();

export const startImmediateUpdate: typeof browser.startImmediateUpdate = () =>
  new Promise((resolve, reject) => {
    // The first answer settles the promise and takes its own listener away.
    const subscription = onAnswer((status) => {
      subscription.remove();
      resolve(status !== 'CANCELED');
    });
    getPlayStore()
      .startUpdate(UPDATE_TYPES.immediate)
      .catch((error) => {
        // No answer follows a failed start, so the listener would otherwise stay behind.
        subscription.remove();
        reject(error);
      });
  });

/**
 * This `startUpdate` is the iPhone package's, not the Play Store module's method of that name.
 */
export const openStorePage: typeof browser.openStorePage = async () => {
  await startUpdate();
};

export const onStorePageClose: typeof browser.onStorePageClose = (listener) =>
  addUpdateListener('updateCancelled', listener);
