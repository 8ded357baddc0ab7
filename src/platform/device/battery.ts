type BatteryNavigator = Navigator & { getBattery?: () => Promise<{ level: number }> };

/** From 0 to 1; no value where the device doesn't tell scripts. */
export async function getBatteryLevel() {
  const battery = await (navigator as BatteryNavigator).getBattery?.();
  return battery?.level;
}
