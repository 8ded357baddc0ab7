import { getBatteryLevelAsync } from 'expo-battery';

/** From 0 to 1; no value where the device doesn't tell. */
export async function getBatteryLevel() {
  const level = await getBatteryLevelAsync();
  return level < 0 ? undefined : level;
}
