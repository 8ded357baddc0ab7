import AuthStorage from '#/core/store/AuthStorage';
import type { StorageKey } from '#/core/store/storageKeys';

/** The new user as the web page describes them. */
export type NewUser = {
  userId: string;
  merchantId: string;
  phone?: string;
  name?: string;
  userRole?: string;
};

export function readNewUser(data: unknown): NewUser {
  const user = (data ?? {}) as Partial<NewUser>;
  const { userId, merchantId } = user;
  if (!userId || !merchantId) throw new Error('The page doesn’t say who has signed up.');
  return { ...user, userId, merchantId };
}

/** Keeps the new user where every request reads it. */
export async function storeNewUser({ userId, merchantId, phone, name, userRole }: NewUser) {
  const values: [StorageKey, string | undefined][] = [
    ['USER_ID', userId],
    ['USER_PHONE_NUMBER', phone],
    ['USER_NAME', name],
    ['MERCHANT_ID', merchantId],
    ['USER_ROLE', userRole || 'OWNER'],
    ['USER_LOGIN_SOURCE', 'PHONE'],
    ['NEW_SIGNUP', 'true'],
  ];
  try {
    await Promise.all(values.map(([key, value]) => AuthStorage.setItem(key, value ?? '')));
  } catch (error) {
    // The app can't work with an incomplete identity, so all of it is removed again.
    await Promise.allSettled(values.map(([key]) => AuthStorage.removeItem(key)));
    throw error;
  }
}
