type BatteryNavigator = Navigator & { getBattery?: () => Promise<{ level: number }> };

/** From 0 to 1; a device that doesn't tell counts as full. */
export async function getBatteryLevel() {
  const battery = await (navigator as BatteryNavigator).getBattery?.();
  return battery?.level ?? 1;
}
