/** A phone runs the app once. */
export function onChangeByOtherTab(_listener: () => void) {
  return () => {};
}
