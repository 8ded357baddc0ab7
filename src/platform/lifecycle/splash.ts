/** The phone's launch picture stays until `hideSplash` takes it away. A browser shows none. */
export function keepSplash() {}

export function hideSplash() {}
