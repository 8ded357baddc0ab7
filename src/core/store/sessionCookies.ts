import { parseSetCookie as readCookies } from 'set-cookie-parser';
import { getClockLead } from '#/core/serverClock';

/** The expiry is by the phone's clock, even if that is ahead. */
export type SessionCookie = { value: string; expires: string };

/**
 * Reads a `set-cookie` header that joins several cookies with commas. Cookies without an expiry are
 * passed over, and so are those that arrive only to delete an earlier one.
 */
export function parseSetCookie(header: string): SessionCookie[] {
  if (header.includes(',') && !header.includes(';')) {
    throw new Error('The cookies of the response have no expiry.');
  }
  const lead = getClockLead();
  const serverTime = Date.now() - (lead ?? 0);
  return readCookies(header, { decodeValues: false, silent: true }).flatMap((cookie) => {
    const { name, value, expires, maxAge } = cookie;
    const expiry = maxAge === undefined ? expires?.getTime() : serverTime + maxAge * 1000;
    if (!value || expiry === undefined) return [];
    const isTimeKnown = lead !== undefined || maxAge !== undefined;
    if (isTimeKnown && expiry <= serverTime) return [];
    return { value: `${name}=${value}`, expires: new Date(expiry + (lead ?? 0)).toUTCString() };
  });
}

/** An expiry that isn't a date never passes. */
export function hasExpired({ expires }: SessionCookie, now = Date.now()) {
  return new Date(expires).getTime() < now;
}
