/**
 * Keeps what is on the screen out of screenshots and recordings, until the returned function is
 * called. Browsers can't.
 */
export function blockScreenCapture() {
  return () => {};
}
