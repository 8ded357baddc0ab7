import { useSyncExternalStore } from 'react';
import { RemoteConfig } from './RemoteConfig';
import type { RemoteConfigKey } from './remoteConfigKeys';

/** A figure or text that the company sets. The service may answer after the screen has been drawn. */
export function useRemoteValue<Value extends number | string>(key: RemoteConfigKey<Value>) {
  return useSyncExternalStore(RemoteConfig.subscribe, () => RemoteConfig.getValue(key));
}
