import { type RemoteConfigKey, RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { PERSONS_REMOTE_CONFIG } from '../world/remoteConfig';
import type { World } from '../world/world';

const keys: RemoteConfigKey[] = Object.values(RemoteConfigKeys);

const served: Record<string, unknown> = PERSONS_REMOTE_CONFIG;

/** What a person can switch, as the app reads it now. Lists and records are left to tests. */
export function listRemoteSwitches({ remoteConfig }: World) {
  return keys
    .map(({ key, defaultValue }) => {
      const value = remoteConfig[key] ?? defaultValue;
      return { key, value, isChanged: String(value) !== String(served[key] ?? defaultValue) };
    })
    .filter(({ value }) => typeof value !== 'object');
}
