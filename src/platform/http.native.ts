/**
 * Gives null when the response sets no cookie.
 */
export function readSetCookie(headers: Headers) {
  return headers.get('set-cookie');
}
