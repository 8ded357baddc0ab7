import { device } from '#/platform/device/device';
import { os } from '#/platform/os';

/** Fill these in to report a build under another release than its own. */
const SentryReleaseOverrides = {
  ios: { release: '', dist: '' },
  android: { release: '', dist: '' },
};

/** Under which names the error reporter files this build. */
export function getRelease() {
  const { release, dist } = SentryReleaseOverrides[os];
  return {
    version: release || `${device.bundleId}@${device.appVersion}+${device.buildNumber}`,
    dist: dist || device.buildNumber,
  };
}
