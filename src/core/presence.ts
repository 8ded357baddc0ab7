import { whenInFront } from '#/platform/lifecycle/appState';

let presence = Promise.resolve(true);
let closings = 0;

/** The user has to prove that it's them, or has just done so. */
export function setPresence(proof: Promise<boolean>) {
  presence = proof.catch(() => false);
  presence.then((isPresent) => {
    if (!isPresent) closings += 1;
  });
}

/**
 * Whether the user has been recognised, once that is known. What brought them here (a link,
 * a shortcut) waits for it: followed behind the lock, it would lead nowhere.
 */
export function isUserPresent() {
  return presence;
}

/**
 * Begins to watch the lock. The function that it returns waits until somebody can see the app,
 * and tells whether the lock has closed since.
 */
export function watchLock() {
  const earlierClosings = closings;
  return async () => {
    await whenInFront();
    await presence;
    return closings !== earlierClosings;
  };
}
