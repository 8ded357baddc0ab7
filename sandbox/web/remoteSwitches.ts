import { type RemoteConfigKey, RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import type { World } from '../world/world';

const keys: RemoteConfigKey[] = Object.values(RemoteConfigKeys);

/** What a person can switch, as the app reads it now. Lists and records are left to tests. */
export function listRemoteSwitches({ remoteConfig }: World) {
  return keys
    .map(({ key, defaultValue }) => ({ key, value: remoteConfig[key] ?? defaultValue }))
    .filter(({ value }) => typeof value !== 'object');
}
