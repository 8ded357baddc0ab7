/** Takes the phone's launch picture away. A browser shows none. */
export function hideSplash() {}
