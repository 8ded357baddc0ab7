import { useState } from 'react';
import { useStorageString } from '#/core/store/storageHooks';

/** Who the app was locked for. */
export function useLockedUser() {
  const [source] = useStorageString('USER_LOGIN_SOURCE', '');
  const [email] = useStorageString('USER_EMAIL', '');
  const [phone] = useStorageString('USER_PHONE_NUMBER', '');
  // A sign-out empties the store while the lock's screens still stand.
  const [user] = useState({ source, email, phone });
  return user;
}
