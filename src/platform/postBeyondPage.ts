/**
 * Posts what has to arrive even if the page reloads meanwhile. Browsers let only 64 kB of
 * such requests be under way, and one counts until its answer has been read.
 */
export async function postBeyondPage(address: string, body?: string) {
  const headers = { 'content-type': 'application/json' };
  const request = { method: 'POST', headers, body };
  const response = await fetch(address, { ...request, keepalive: true }).catch(() =>
    // Refused for want of room, perhaps. A page that stays can do without.
    fetch(address, request),
  );
  await response.text();
  return response;
}
