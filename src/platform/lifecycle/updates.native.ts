/*
 * Answers the app's questions about script updates through `expo-updates`: which one runs, whether
 * another is offered, and fetching it.
 */
import {
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEmbeddedLaunch,
  isEnabled,
  runtimeVersion,
  UpdateCheckResultNotAvailableReason,
  updateId,
} from 'expo-updates';
import type * as browser from './updates';

export const getRunningUpdate: typeof browser.getRunningUpdate = async () =>
  isEmbeddedLaunch || !updateId ? null : { label: updateId, appVersion: runtimeVersion ?? '' };

export const checkForUpdate: typeof browser.checkForUpdate = async () => {
  // With updates disabled the check itself would reject.
  if (!isEnabled) return null;
  const { isAvailable, manifest, reason } = await checkForUpdateAsync();
  // An update that failed to install counts as not available, yet is still reported, marked by
  // `failedInstall`.
  const failedInstall = reason === UpdateCheckResultNotAvailableReason.UPDATE_PREVIOUSLY_FAILED;
  if (!isAvailable && !failedInstall) return null;
  // Without a manifest that has an id, the label is empty.
  return { label: manifest && 'id' in manifest ? manifest.id : '', failedInstall };
};

/** Packages count only with a signature: an update address in app.json needs a signing certificate beside it. */
export const downloadUpdate: typeof browser.downloadUpdate = async () =>
  (await fetchUpdateAsync()).isNew;
