import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import AuthStorage from '#/core/store/AuthStorage';
import { USER_DETAILS_QUERY } from '#/graphql/sessionDocuments';

const UNKNOWN = '...';
const ABSENT = '-';

async function readStoredUser() {
  const [merchantId, userId, name, email] = await Promise.all([
    AuthStorage.getItem('MERCHANT_ID'),
    AuthStorage.getItem('USER_ID'),
    AuthStorage.getItem('USER_NAME'),
    AuthStorage.getItem('USER_EMAIL'),
  ]);
  return { merchantId, userId, name, email };
}

type StoredUser = Awaited<ReturnType<typeof readStoredUser>>;

/** The e-mail that the server last named, which may have changed since one was stored. */
function useEmail(user: StoredUser | undefined) {
  const { userId, merchantId, email } = user ?? {};
  const { data, error } = useQuery(
    USER_DETAILS_QUERY,
    userId && merchantId ? { variables: { id: userId, merchantId } } : skipToken,
  );
  const fetchedEmail = data?.userById?.email;

  useEffect(() => {
    if (fetchedEmail) AuthStorage.setItem('USER_EMAIL', fetchedEmail).catch(() => {});
  }, [fetchedEmail]);

  return fetchedEmail || email || (data || error ? ABSENT : UNKNOWN);
}

/** The signed-in user's name, e-mail address and merchant. */
export function useUserDetails() {
  const [user, setUser] = useState<StoredUser>();

  useEffect(() => {
    // If the store can't be read, the placeholders stay.
    readStoredUser().then(setUser, () => {});
  }, []);

  return {
    userName: user ? user.name || ABSENT : UNKNOWN,
    userEmail: useEmail(user),
    merchantId: user?.merchantId,
    userId: user?.userId,
  };
}
