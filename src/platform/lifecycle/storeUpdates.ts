import { askStandIn } from '../standIns';

/** What the store says about a newer build; the priority is the one that the release was given. */
type StoreUpdate = {
  shouldUpdate: boolean;
  versionCode: string;
  priority: number;
  isImmediateAllowed: boolean;
  isFlexibleAllowed: boolean;
  /** Downloaded by an earlier run, and not installed yet. */
  isInProgress: boolean;
};

type InstallStatus = 'PENDING' | 'DOWNLOADING' | 'FAILED' | 'DOWNLOADED' | 'CANCELED' | 'INSTALLED';

export type InstallProgress = {
  status: InstallStatus;
  bytesDownloaded?: number;
  totalBytesToDownload?: number;
};

/** Null where no store looks after the app. */
export function checkStoreUpdate() {
  return askStandIn<StoreUpdate | null>('storeUpdate', null);
}

/** Downloads beside the running app, and tells how that goes. Returns how to stop listening. */
export function downloadStoreUpdate(onProgress: (progress: InstallProgress) => void) {
  let isListening = true;
  askStandIn<InstallProgress[]>('storeUpdateProgress', []).then((steps) => {
    for (const step of steps) if (isListening) onProgress(step);
  });
  return () => {
    isListening = false;
  };
}

/** Replaces the app with what was downloaded. */
export function installStoreUpdate() {}

/** Lets the store take over the screen; tells whether the user agreed. */
export function startImmediateUpdate() {
  return askStandIn('immediateUpdate', false);
}

/** The App Store's page of the app, which iPhones show inside the app. */
export async function openStorePage() {}

export function onStorePageClose(_listener: () => void) {
  return () => {};
}
