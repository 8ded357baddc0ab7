/** A page that was being closed is gone after this time, and doesn't send again. */
const SECOND_TRY_MS = 500;

/**
 * Posts a report that has to arrive even if the page is closed. Browsers allow only 64 kB of such
 * requests at a time, and count each until its answer is read.
 */
export async function postBeyondPage(address: string, body?: string) {
  const headers = { 'content-type': 'application/json' };
  const request = { method: 'POST', headers, body };
  const response = await fetch(address, { ...request, keepalive: true }).catch(async () => {
    // The request may have exceeded that limit, so it is sent again without `keepalive`. On a page
    // that is being closed the error means nothing.
    await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_MS));
    return fetch(address, request);
  });
  await response.text();
  return response;
}
