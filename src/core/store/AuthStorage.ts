import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { clearCookies } from '#/platform/storage/cookies';
import { appStore } from './appStore';
import { type RecentSearchKey, storageKey } from './recentSearchKeys';
import { hasExpired, parseSetCookie, type SessionCookie } from './sessionCookies';
import type { StorageKey } from './storageKeys';

export type StoredKey = StorageKey | RecentSearchKey;

const REMOVED_ON_LOGOUT: StoredKey[] = [
  'ORG_NAME',
  'USER_ID',
  'MERCHANT_ID',
  'USER_ROLE',
  'USER_EMAIL',
  'USER_PHONE_NUMBER',
  'USER_LOGIN_SOURCE',
  'LAST_AUTHENTICATED_INTERACTION',
  storageKey.payments,
  storageKey.paymentLinks,
  storageKey.settlements,
];

const REMOVED_WITH_CREDENTIALS: StoredKey[] = [
  'KST_COOKIE',
  'CSRF_TOKEN',
  'ORG_ID',
  'ORG_NAME',
  'USER_ID',
  'MERCHANT_ID',
  'USER_EMAIL',
  'USER_ROLE',
  'FIRST_TIME_APP_LAUNCH',
  'SUCCESS_POINTS',
  'TIMES_RATING_SHOWN',
  'RATING_SUBMITTED',
  'USER_PHONE_NUMBER',
  'USER_LOGIN_SOURCE',
  'LAST_AUTHENTICATED_INTERACTION',
  'PH_EXPERIMENT',
  'PAYMENT_HANDLE_SHARE_SUCCESS_SHOWN_COUNT',
  'INAPP_UPDATE_AVOIDED_DATE',
  'ON_DEMAND_SETTLEMENT_BANNER_SHOWN',
  'ADVANCED_SEARCH_TOOLTIP_SHOWN',
  'PUSH_NOTIFICATION_MODAL_SHOWN',
];

/** Reports a failing store by the key alone: the value may be a secret. */
async function reportingFailure<Result>(origin: string, key: StoredKey, access: () => Result) {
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

function setItem(key: StoredKey, value: string) {
  return reportingFailure('setItem', key, () => appStore.set(key, value));
}

function getItem(key: StoredKey) {
  return reportingFailure('getItem', key, () => appStore.getString(key));
}

function removeItem(key: StoredKey) {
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
  return header;
}

/** The session's cookies as a Cookie header has them; null once one of them has expired. */
async function getCookie() {
  const cookies = readCookies();
  if (cookies.some((cookie) => hasExpired(cookie))) return null;
  return cookies
    .map((cookie) => cookie.value)
    .join('; ')
    .trimEnd();
}

async function clearExpiredCookies() {
  if (readCookies().some((cookie) => hasExpired(cookie))) await clearCookies();
}

/** Removes as many of these values as possible: one that fails doesn't keep the others. */
async function removeWithCookies(keys: StoredKey[]) {
  // A sign-out that hasn't reached the server yet still needs the session's cookies.
  const isSignOutOwed = appStore.getString('OWED_SIGN_OUT') !== undefined;
  await Promise.allSettled([!isSignOutOwed && clearCookies(), ...keys.map(removeItem)]);
}

/** Holds all that the app keeps on the device, and not only what signs in. */
const AuthStorage = {
  setItem,
  getItem,
  removeItem,
  setCookie,
  getCookie,
  clearExpiredCookies,
  resetCredentialsOnLogout: () => removeWithCookies(REMOVED_ON_LOGOUT),
  removeAuthCredentials: () => removeWithCookies(REMOVED_WITH_CREDENTIALS),
};

export default AuthStorage;
