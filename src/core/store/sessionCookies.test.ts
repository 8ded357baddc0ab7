import { expect, test } from 'vitest';
import { hasExpired, parseSetCookie } from './sessionCookies';

const DATE = 'Fri, 01 Jan 2027 10:00:00 GMT';

test.each([
  [
    'two cookies',
    `session=a; expires=${DATE}; path=/,xsrf=b%3D; expires=${DATE}; path=/; HttpOnly`,
    [
      { value: 'session=a', expires: DATE },
      { value: 'xsrf=b%3D', expires: DATE },
    ],
  ],
  ['a cookie without an expiry has no comma and is passed over', 'session=a; path=/', []],
  [
    'a last odd piece is passed over',
    `session=a; expires=${DATE},rest=1`,
    [{ value: 'session=a', expires: DATE }],
  ],
  [
    'an expiry behind another attribute is not found',
    `session=a; path=/; expires=${DATE}`,
    [{ value: 'session=a', expires: '/' }],
  ],
])('%s', (_, header, cookies) => {
  expect(parseSetCookie(header)).toEqual(cookies);
});

test('a cookie without any attribute is an error', () => {
  expect(() => parseSetCookie('a=1,b=2')).toThrow();
});

test.each([
  ['Fri, 01 Jan 2027 09:59:59 GMT', true],
  ['Fri, 01 Jan 2027 10:00:01 GMT', false],
  ['/', false],
  ['', false],
])('a cookie that expires "%s" has expired by ten: %s', (expires, expired) => {
  expect(hasExpired({ value: 'session=a', expires }, Date.parse(DATE))).toBe(expired);
});
