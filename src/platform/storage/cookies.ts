import { resolveAddress } from '../addresses';
import { postBeyondPage } from '../reports/postBeyondPage';

const COOKIE_RESET_URL = resolveAddress(process.env.EXPO_PUBLIC_COOKIE_RESET_URL);

/** Browsers hide `set-cookie` from scripts; the server repeats it under a name that they may read. */
export function readSetCookie(headers: Headers) {
  return headers.get('x-set-cookie');
}

/** No script can delete the session's cookies, so the server is asked to expire them. */
export async function clearCookies() {
  if (!COOKIE_RESET_URL) throw new Error('This build has no address that expires the cookies.');
  const response = await postBeyondPage(COOKIE_RESET_URL);
  if (!response.ok) throw new Error(`The cookies were not expired (${response.status}).`);
}
