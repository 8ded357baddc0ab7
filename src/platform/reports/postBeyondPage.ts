/** By then a page that was being left is gone. */
const SECOND_TRY_MS = 500;

/**
 * Posts what has to arrive even if the page reloads meanwhile. Browsers let only 64 kB of
 * such requests be under way, and one counts until its answer has been read.
 */
export async function postBeyondPage(address: string, body?: string) {
  const headers = { 'content-type': 'application/json' };
  const request = { method: 'POST', headers, body };
  const response = await fetch(address, { ...request, keepalive: true }).catch(async () => {
    // Refused for want of room, perhaps, which a page that stays can do without. One that is
    // being left hears of a failure too, though its request arrives.
    await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_MS));
    return fetch(address, request);
  });
  await response.text();
  return response;
}
