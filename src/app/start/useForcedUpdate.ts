/*
 * Fetches the remote configuration once per mount, copies two values into shared settings and
 * compares the minimum build with the device's. The hook returns false until the configuration has
 * come, and keeps to that if fetching fails, so its caller draws the normal app first.
 */
import { useEffect, useState } from 'react';
import { SENTRY_CONFIG } from '#/core/errors/sentryConfig';
import { APOLLO_CACHE_CUSTOM_MERGE_CONFIG } from '#/core/graphql/client';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { device } from '#/platform/device/device';
import { os } from '#/platform/os';
import { isUpdateRequired } from './forcedUpdate';

const MINIMUM_BUILD =
  os === 'ios'
    ? RemoteConfigKeys.MIN_SUPPORT_VERSION_IOS
    : RemoteConfigKeys.MIN_SUPPORT_VERSION_ANDROID;

/** Fetches the remote configuration, and tells whether it rules this build out. */
export function useForcedUpdate() {
  const [updateRequired, setUpdateRequired] = useState(false);

  useEffect(() => {
    const applyRemoteConfig = () => {
      // These settings are changed in place, which redraws nothing; code that reads them before
      // this point sees the earlier values.
      SENTRY_CONFIG.traceSampleRate = RemoteConfig.getValue(RemoteConfigKeys.SENTRY_SAMPLING_RATE);
      APOLLO_CACHE_CUSTOM_MERGE_CONFIG.disableCustomMerge = RemoteConfig.getValue(
        RemoteConfigKeys.DISABLE_APOLLO_CACHE_CUSTOM_MERGE,
      );
      // A minimum of 81 rules out build `80`, while a minimum of 80 doesn't. A build number that
      // can't be parsed gives NaN and forces no update.
      setUpdateRequired(isUpdateRequired(RemoteConfig.getValue(MINIMUM_BUILD), device.buildNumber));
    };
    // Without an answer from the service every build may be used.
    RemoteConfig.init().then(applyRemoteConfig, () => {});
  }, []);

  return updateRequired;
}
