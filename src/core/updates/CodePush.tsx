import { type ReactNode, useEffect } from 'react';
import { onAppStateChange } from '#/platform/lifecycle/appState';
import { restartApp } from '#/platform/lifecycle/restart';
import { checkForUpdate, downloadUpdate } from '#/platform/lifecycle/updates';
import { reportUpdates } from './reportUpdates';
import { createUpdateInstaller } from './updateInstaller';

/** Keeps the app's scripts up to date while it runs. */
export function CodePush({ children }: { children: ReactNode }) {
  useEffect(() => {
    reportUpdates();
    const followAppState = createUpdateInstaller({ checkForUpdate, downloadUpdate, restartApp });
    return onAppStateChange((state) => {
      // The check usually fails because the device is offline, and is repeated at the next return
      // to the app.
      followAppState(state).catch(() => {});
    });
  }, []);

  return children;
}
