import { whenInFront } from '#/platform/lifecycle/appState';

let presence = Promise.resolve(true);
let closings = 0;

/** `proof` settles once the device lock knows whether the user has been recognised. */
export function setPresence(proof: Promise<boolean>) {
  presence = proof.catch(() => false);
  presence.then((isPresent) => {
    if (!isPresent) closings += 1;
  });
}

/**
 * Waits until the device lock is settled, and tells whether it is open. Links and shortcuts wait
 * for this, since no screen can open behind the lock.
 */
export function isUserPresent() {
  return presence;
}

/**
 * Starts watching the device lock. The returned function waits until the app is in front, and tells
 * whether it was locked since.
 */
export function watchLock() {
  const earlierClosings = closings;
  return async () => {
    await whenInFront();
    await presence;
    return closings !== earlierClosings;
  };
}
