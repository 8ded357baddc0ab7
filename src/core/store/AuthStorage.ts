import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { appStore } from './appStore';
import { areCookiesLeft, emptyJar, leaveCookies, welcomeCookies } from './cookieJar';
import { hasExpired, parseSetCookie, type SessionCookie } from './sessionCookies';
import { keysOfToldSignOut, keysOfUntoldSignOut, type StorageKey } from './storageKeys';

/** Reports a failing store by the key alone: the value may be a secret. */
async function reportingFailure<Result>(origin: string, key: StorageKey, access: () => Result) {
  try {
    return access();
  } catch (error) {
    captureError(error, {
      rank: ErrorRank.P1,
      tags: { module: 'AuthStorage', origin },
      extra: { key },
    });
    throw error;
  }
}

function setItem(key: StorageKey, value: string) {
  return reportingFailure('setItem', key, () => appStore.set(key, value));
}

function getItem(key: StorageKey) {
  return reportingFailure('getItem', key, () => appStore.getString(key));
}

function removeItem(key: StorageKey) {
  return reportingFailure('removeItem', key, () => appStore.remove(key));
}

/** A damaged list holds no cookies: the next answer of the server brings new ones. */
function readCookies(): SessionCookie[] {
  try {
    return JSON.parse(appStore.getString('KST_COOKIE') ?? '[]');
  } catch {
    return [];
  }
}

async function setCookie(header: string) {
  appStore.set('KST_COOKIE', JSON.stringify(parseSetCookie(header)));
  welcomeCookies();
  return header;
}

/**
 * The session's cookies as a Cookie header has them; null once one of them has expired, or their
 * user has signed out.
 */
async function getCookie() {
  const cookies = readCookies();
  if (areCookiesLeft() || cookies.some((cookie) => hasExpired(cookie))) return null;
  return cookies
    .map((cookie) => cookie.value)
    .join('; ')
    .trimEnd();
}

async function clearExpiredCookies() {
  if (readCookies().some((cookie) => hasExpired(cookie))) await emptyJar();
}

/** Removes as many of these values as possible: one that fails doesn't keep the others. */
async function endSession(keys: StorageKey[]) {
  await Promise.allSettled([leaveCookies(), emptyJar(), ...keys.map(removeItem)]);
}

/** Holds all that the app keeps on the device, and not only what signs in. */
const AuthStorage = {
  setItem,
  getItem,
  removeItem,
  setCookie,
  getCookie,
  clearExpiredCookies,
  resetCredentialsOnLogout: () => endSession(keysOfToldSignOut),
  removeAuthCredentials: () => endSession(keysOfUntoldSignOut),
};

export default AuthStorage;
