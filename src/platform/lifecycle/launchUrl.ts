/**
 * The link that opened the app. Once read it leaves the address bar, or each
 * reload would follow it again.
 */
export async function takeLaunchUrl(): Promise<string | null> {
  const { href, pathname } = window.location;
  if (pathname === '/') return null;
  window.history.replaceState(null, '', '/');
  return href;
}
