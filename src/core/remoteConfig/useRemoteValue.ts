import { useSyncExternalStore } from 'react';
import { RemoteConfig } from './RemoteConfig';
import type { RemoteConfigKey } from './remoteConfigKeys';

/** What the company has set. The service may answer after the screen has been drawn. */
export function useRemoteValue<Value extends boolean | number | string>(
  key: RemoteConfigKey<Value>,
) {
  return useSyncExternalStore(RemoteConfig.subscribe, () => RemoteConfig.getValue(key));
}
