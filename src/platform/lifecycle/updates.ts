type RunningUpdate = { label: string; appVersion: string };
export type OfferedUpdate = { label: string; failedInstall: boolean };

/** The update that is running; null for the scripts that came with the app. */
export async function getRunningUpdate(): Promise<RunningUpdate | null> {
  return null;
}

/** A browser loads the newest scripts by itself and is never offered any. */
export async function checkForUpdate(): Promise<OfferedUpdate | null> {
  return null;
}

/** Fetches the offered update; tells whether the next start will run it. */
export async function downloadUpdate(): Promise<boolean> {
  return false;
}
