/** What fits beside the close button on a narrow phone. */
const LONGEST_HOST = 30;

/**
 * An address without its scheme. A long host is cut at its start: who owns a page
 * shows at the host's end, and "kestrane.example.…" would pass for the company's.
 */
export function formatAddress(url: string) {
  if (!URL.canParse(url)) return url;
  const { host, pathname, search } = new URL(url);
  const shownHost = host.length > LONGEST_HOST ? `…${host.slice(-LONGEST_HOST)}` : host;
  return `${shownHost}${pathname}${search}`;
}
