/*
 * Runs AuthStorage against a page server, where each emptying of the cookie jar shows up as a
 * request to `/session/expire`. The tests follow stored cookies through expiry, sign-out and
 * unreadable headers, then compare what the two kinds of sign-out remove, and end with the report
 * of a failing store. The modules under test share one store, so `localStorage` is cleared before
 * each test.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { startPageServer } from '../../../tests/pageServer';

const server = await startPageServer();
/**
 * Static imports would be evaluated before the server has started; these wait for it.
 */
const { default: AuthStorage } = await import('./AuthStorage');
const { appStore } = await import('./appStore');
const { init } = await import('#/core/errors/ErrorReporter');

const EXPIRY = 'Fri, 01 Jan 2100 10:00:00 GMT';
const PAST = 'Thu, 01 Jan 2026 10:00:00 GMT';

beforeEach(() => {
  localStorage.clear();
  server.forget();
  server.answer('/session/expire', { body: {} });
});
afterAll(server.close);

test('cookies are handed on until one of them expires; then the jar is emptied each time', async () => {
  // With nothing stored the answer is an empty text; null is kept for cookies that have expired or
  // been left.
  expect(await AuthStorage.getCookie()).toBe('');
  await AuthStorage.setCookie(`a=1; expires=${EXPIRY}; path=/,b=2; expires=${EXPIRY}; path=/`);
  await AuthStorage.clearExpiredCookies();
  expect(await AuthStorage.getCookie()).toBe('a=1; b=2');
  expect(server.received('/session/expire')).toHaveLength(0);

  await AuthStorage.setCookie(`a=1; expires=${EXPIRY}; path=/,b=2; expires=${PAST}; path=/`);
  await AuthStorage.clearExpiredCookies();
  await AuthStorage.clearExpiredCookies();
  expect(await AuthStorage.getCookie()).toBeNull();
  // Emptying the jar doesn't touch the stored list, so `b` is still found expired the second time
  // and another request goes out.
  expect(server.received('/session/expire')).toHaveLength(2);
});

test('after a sign-out the stored cookies stay, and no page gets them until others come', async () => {
  await AuthStorage.setCookie(`a=1; expires=${EXPIRY}`);
  await AuthStorage.resetCredentialsOnLogout();
  // KST_COOKIE isn't among the keys of this sign-out. What withholds the cookies is the
  // LEFT_COOKIES mark, which `setCookie` removes once the jar has been emptied.
  expect(await AuthStorage.getItem('KST_COOKIE')).toContain('a=1');
  expect(await AuthStorage.getCookie()).toBeNull();
  await AuthStorage.setCookie(`a=2; expires=${EXPIRY}`);
  expect(await AuthStorage.getCookie()).toBe('a=2');
});

test('a header that cannot be read leaves the last cookies in place', async () => {
  await AuthStorage.setCookie(`a=1; expires=${EXPIRY}; path=/`);
  // The header is parsed before anything is written, so the error leaves the earlier list
  // untouched.
  await expect(AuthStorage.setCookie('a=1,b=2')).rejects.toThrow();
  expect(await AuthStorage.getCookie()).toBe('a=1');
});

const SESSION_KEYS = ['CSRF_TOKEN', 'ORG_ID', 'KST_COOKIE', 'USER_ID', 'MERCHANT_ID'] as const;
const OTHER_KEYS = ['payments-recent-search', 'refund-search', 'TIMES_RATING_SHOWN'] as const;

test.each([
  {
    removal: 'resetCredentialsOnLogout',
    left: ['CSRF_TOKEN', 'ORG_ID', 'KST_COOKIE', 'refund-search', 'TIMES_RATING_SHOWN'],
  },
  { removal: 'removeAuthCredentials', left: ['payments-recent-search', 'refund-search'] },
] as const)('$removal leaves $left, also while the server is away', async ({ removal, left }) => {
  const keys = [...SESSION_KEYS, ...OTHER_KEYS];
  for (const key of keys) await AuthStorage.setItem(key, 'stored');
  // The removals are settled side by side, so a failure to empty the jar can't keep a key from
  // going.
  server.answer('/session/expire', { body: {}, status: 500 });

  await AuthStorage[removal]();

  const values = await Promise.all(keys.map(AuthStorage.getItem));
  // USER_ID and MERCHANT_ID go either way and `refund-search` stays either way; the other keys
  // depend on which sign-out it was.
  expect(keys.filter((_, index) => values[index])).toEqual(left);
  expect(server.received('/session/expire')).toHaveLength(1);
});

test('a failing store is reported by the key, never by the value', async () => {
  server.answer('/collect/errors', { body: {} });
  init({ dsn: `${location.origin}/collect/errors`, environment: 'test', version: '1' });
  const full = new Error('The storage is full');
  const set = vi.spyOn(appStore, 'set').mockImplementation(() => {
    throw full;
  });

  // The caller gets the very error that the store threw, besides the report.
  await expect(AuthStorage.setItem('CSRF_TOKEN', 'secret-4711')).rejects.toBe(full);
  set.mockRestore();

  await vi.waitFor(() => expect(server.received('/collect/errors')).toHaveLength(1));
  const [report] = server.received('/collect/errors');
  expect(report?.body).not.toContain('4711');
  expect(JSON.parse(report?.body ?? '')).toMatchObject({
    level: 'error',
    exception: { value: full.message },
    tags: { module: 'AuthStorage', origin: 'setItem' },
    extra: { key: 'CSRF_TOKEN' },
  });
});
