import { useSyncExternalStore } from 'react';
import { RemoteConfig } from './RemoteConfig';
import type { RemoteConfigKey } from './remoteConfigKeys';

/** Whether a feature is switched on. The service may answer after the screen has been drawn. */
export function useRemoteSwitch(key: RemoteConfigKey<boolean>) {
  return useSyncExternalStore(RemoteConfig.subscribe, () => RemoteConfig.getValue(key));
}
