/*
 * Hands defaults, fetching and reads to Firebase Remote Config, where fetched values become
 * readable only after activate().
 */
import {
  activate as activateConfig,
  fetchConfig,
  getRemoteConfig,
  getValue,
} from '@react-native-firebase/remote-config';

export async function setDefaults(values: Record<string, string | number | boolean>) {
  getRemoteConfig().defaultConfig = values;
}

export async function fetchValues(minimumAgeSeconds: number) {
  const service = getRemoteConfig();
  // The spread carries the other settings over. An age of 60 seconds becomes 60000 here.
  service.settings = {
    ...service.settings,
    minimumFetchIntervalMillis: minimumAgeSeconds * 1000,
  };
  await fetchConfig(service);
}

export async function activate() {
  await activateConfig(getRemoteConfig());
}

export function readValue(key: string) {
  return getValue(getRemoteConfig(), key);
}
