/** Calls the listener after another tab of the browser has changed what both of them store. */
export function onChangeByOtherTab(listener: () => void) {
  window.addEventListener('storage', listener);
  return () => window.removeEventListener('storage', listener);
}
