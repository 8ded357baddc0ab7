/*
 * Checks how a joined `set-cookie` header becomes a list of values with expiry dates, and when
 * such a date has passed. Only `Date` is faked, and the clock lead is module state that outlasts a
 * test, so both are set anew before each one. With phone and server both at `NOW` the lead is 0.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { noteServerTime } from '#/core/serverClock';
import { hasExpired, parseSetCookie } from './sessionCookies';

const NOW = 'Thu, 31 Dec 2026 10:00:00 GMT';
const DATE = 'Fri, 01 Jan 2027 10:00:00 GMT';
const PAST = 'Thu, 01 Jan 1970 00:00:01 GMT';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(NOW) });
  noteServerTime(NOW);
});
afterEach(() => {
  vi.useRealTimers();
});

// `Max-Age=86400` is one day, so counted from `NOW` it gives exactly `DATE`, whatever `expires`
// says. An age of 0 ends at the server's present time and counts as a deletion.
test.each([
  [
    'two cookies',
    `session=a; expires=${DATE}; path=/,xsrf=b%3D; expires=${DATE}; path=/; HttpOnly`,
    [
      { value: 'session=a', expires: DATE },
      { value: 'xsrf=b%3D', expires: DATE },
    ],
  ],
  ['a cookie without an expiry is passed over', 'session=a; path=/', []],
  [
    'a last odd piece is passed over',
    `session=a; expires=${DATE},rest=1`,
    [{ value: 'session=a', expires: DATE }],
  ],
  [
    'an expiry is found behind other attributes',
    `session=a; Path=/; Secure; Expires=${DATE}`,
    [{ value: 'session=a', expires: DATE }],
  ],
  [
    'an age counts more than a date',
    `session=a; Max-Age=86400; expires=${PAST}`,
    [{ value: 'session=a', expires: DATE }],
  ],
  [
    'what arrives deleted is passed over',
    `session=; expires=${DATE},old=x; Max-Age=0,older=deleted; expires=${PAST},session=a; expires=${DATE}`,
    [{ value: 'session=a', expires: DATE }],
  ],
])('%s', (_, header, cookies) => {
  expect(parseSetCookie(header)).toEqual(cookies);
});

test('a cookie without any attribute is an error', () => {
  // Commas without a single semicolon mean several cookies with no attributes at all; one lone
  // cookie without an expiry is merely passed over.
  expect(() => parseSetCookie('a=1,b=2')).toThrow();
});

test('on a phone whose date is ahead a cookie lives as long as elsewhere', () => {
  vi.setSystemTime('2030-01-01');
  noteServerTime(NOW);
  // The phone stands at midnight on 1 January 2030, and the lead is added to `DATE`. Either form
  // thus expires one day later, at midnight on 2 January: an hour before that it is valid, an hour
  // after it isn't.
  for (const life of [`expires=${DATE}`, 'Max-Age=86400']) {
    const [cookie = { value: '', expires: '' }] = parseSetCookie(`session=a; ${life}`);
    expect(hasExpired(cookie, Date.parse('2030-01-01T23:00:00Z'))).toBe(false);
    expect(hasExpired(cookie, Date.parse('2030-01-02T01:00:00Z'))).toBe(true);
  }
});

// Texts that aren't dates give NaN, and no comparison with NaN is true, so they never expire.
test.each([
  ['Fri, 01 Jan 2027 09:59:59 GMT', true],
  ['Fri, 01 Jan 2027 10:00:01 GMT', false],
  ['/', false],
  ['', false],
])('a cookie that expires "%s" has expired by ten: %s', (expires, expired) => {
  expect(hasExpired({ value: 'session=a', expires }, Date.parse(DATE))).toBe(expired);
});
