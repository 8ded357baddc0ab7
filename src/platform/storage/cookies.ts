import { resolveAddress } from '../addresses';

const COOKIE_RESET_URL = resolveAddress(process.env.EXPO_PUBLIC_COOKIE_RESET_URL);

const LONGEST_WAIT_MS = 5000;

/** Browsers hide `set-cookie` from scripts; the server repeats it under a name that they may read. */
export function readSetCookie(headers: Headers) {
  return headers.get('x-set-cookie');
}

/**
 * Has a request travel in the session of these cookies, whatever the jar holds, and leaves the jar
 * as it is. No script may send `cookie`, so the server takes another name for it.
 */
export function bringCookies(cookies: string): {
  credentials?: 'omit';
  headers: Record<string, string>;
} {
  return { headers: { 'x-cookie': cookies } };
}

/** No script can delete the session's cookies, so the server is asked to expire them. */
export async function clearCookies() {
  if (!COOKIE_RESET_URL) throw new Error('This build has no address that expires the cookies.');
  // A late answer would expire the cookies of whoever has signed in since.
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), LONGEST_WAIT_MS);
  try {
    const response = await fetch(COOKIE_RESET_URL, { method: 'POST', signal: patience.signal });
    if (!response.ok) throw new Error(`The cookies were not expired (${response.status}).`);
  } finally {
    clearTimeout(timer);
  }
}
