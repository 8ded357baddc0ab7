/*
 * Plays both stores' update services, and offers an update at every check. The turbo half reports
 * a whole download through `tellApp` and restarts the app on installing; the Expo half starts an
 * update that ends as cancelled.
 */
import type { NativeSide } from './appRun';
import type { EventEmitter, ExpoAnswers } from './expoModules';
import type { TurboAnswers } from './turboModules';

/** Waiting, on its way, there. */
const DOWNLOAD_STATUSES = [1, 2, 11];

/** The Play Store and the App Store, which always have a newer build. */
export function createStores(
  { engine, tellApp }: NativeSide,
  restart: () => void,
): { turbo: TurboAnswers; expo: ExpoAnswers } {
  return {
    turbo: {
      SpInAppUpdates: {
        checkNeedsUpdate: () => ({
          updateAvailability: 2,
          versionCode: 90,
          updatePriority: 0,
          isImmediateUpdateAllowed: true,
          isFlexibleUpdateAllowed: true,
        }),
        startUpdate() {
          const progress = { bytesDownloaded: '30', totalBytesToDownload: '70' };
          // The statuses go out in order before `startUpdate` returns, each with the same progress
          // of 30 out of 70 bytes.
          for (const status of DOWNLOAD_STATUSES) {
            tellApp('in_app_update_status', { status, ...progress });
          }
        },
        installUpdate: restart,
      },
    },
    expo: {
      ExpoInAppUpdates: {
        checkForUpdate: async () => ({ updateAvailable: true, storeVersion: '2.0.0' }),
        // Must stay a method and not an arrow function, since `this` is the module's emitter. The
        // event goes through `engine.later` instead of being emitted within the call.
        async startUpdate(this: EventEmitter) {
          engine.later(() => this.emit('updateCancelled'));
          return true;
        },
      },
    },
  };
}
