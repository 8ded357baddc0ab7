export type SessionCookie = { value: string; expires: string };

/**
 * Reads a `set-cookie` header that joins several cookies with commas. Each cookie
 * brings exactly one comma of its own, in the date of its expiry.
 */
export function parseSetCookie(header: string): SessionCookie[] {
  const pieces = header.split(',');
  const cookies: SessionCookie[] = [];
  for (let index = 0; index + 1 < pieces.length; index += 2) {
    cookies.push(parseCookie(`${pieces[index]},${pieces[index + 1]}`));
  }
  return cookies;
}

function parseCookie(text: string): SessionCookie {
  const [value = '', expiry] = text.split(';');
  if (expiry === undefined) throw new Error('A cookie of the response has no expiry.');
  return { value: value.trim(), expires: expiry.split('=')[1] ?? '' };
}

/** An expiry that isn't a date never passes. */
export function hasExpired({ expires }: SessionCookie, now = Date.now()) {
  return new Date(expires).getTime() < now;
}
