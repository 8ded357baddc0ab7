/** An address of the build; in a browser, one that begins with "/" lies on the app's own origin. */
export function resolveAddress(address: string | undefined): string {
  if (!address?.startsWith('/') || typeof location === 'undefined') return address ?? '';
  return new URL(address, location.origin).href;
}
