import type { AppStateStatus } from 'react-native';
import type { OfferedUpdate } from '#/platform/lifecycle/updates';

const MINIMUM_BACKGROUND_MS = 180_000;

type UpdateService = {
  checkForUpdate: () => Promise<OfferedUpdate | null>;
  downloadUpdate: () => Promise<boolean>;
  restartApp: () => Promise<void>;
};

/**
 * Follows the app to the background and back. Each return looks for an update; a
 * fetched one starts on a later return, when the user has been away long enough
 * to have finished what they did.
 */
export function createUpdateInstaller(service: UpdateService) {
  let leftAt: number | undefined;
  let isDownloaded = false;

  async function fetchUpdate() {
    const update = await service.checkForUpdate();
    return update !== null && !update.failedInstall && (await service.downloadUpdate());
  }

  return async function followAppState(state: AppStateStatus) {
    if (state === 'background') leftAt = Date.now();
    if (state !== 'active') return;
    const awayFor = leftAt === undefined ? 0 : Date.now() - leftAt;
    leftAt = undefined;
    if (!isDownloaded) isDownloaded = await fetchUpdate();
    else if (awayFor >= MINIMUM_BACKGROUND_MS) await service.restartApp();
  };
}
