import { useState } from 'react';
import { useStorageString } from '#/core/store/storageHooks';

/** The user whose session is locked. */
export function useLockedUser() {
  const [source] = useStorageString('USER_LOGIN_SOURCE', '');
  const [email] = useStorageString('USER_EMAIL', '');
  const [phone] = useStorageString('USER_PHONE_NUMBER', '');
  // Keeps the first values, because a sign-out empties the store before the lock's screens close.
  const [user] = useState({ source, email, phone });
  return user;
}
