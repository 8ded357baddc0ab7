/** Browsers hide `set-cookie` from scripts; the server repeats it under a name that they may read. */
export function readSetCookie(headers: Headers) {
  return headers.get('x-set-cookie');
}
