import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import AuthStorage from '#/core/store/AuthStorage';
import { useStorageString } from '#/core/store/storageHooks';
import { USER_DETAILS_QUERY } from '#/graphql/sessionDocuments';

const UNKNOWN = '...';
const ABSENT = '-';

/** The e-mail that the server last named, which may have changed since one was stored. */
function useEmail(merchantId: string | undefined) {
  const [userId] = useStorageString('USER_ID');
  const [storedEmail] = useStorageString('USER_EMAIL');
  const { data, error } = useQuery(
    USER_DETAILS_QUERY,
    userId && merchantId ? { variables: { id: userId, merchantId } } : skipToken,
  );
  const fetchedEmail = data?.userById?.email;

  useEffect(() => {
    if (fetchedEmail) AuthStorage.setItem('USER_EMAIL', fetchedEmail).catch(() => {});
  }, [fetchedEmail]);

  return fetchedEmail || storedEmail || (data || error ? ABSENT : UNKNOWN);
}

/** The signed-in user's name, e-mail address and merchant. */
export function useUserDetails() {
  const [userName] = useStorageString('USER_NAME');
  const [merchantId] = useStorageString('MERCHANT_ID');
  return { userName: userName || ABSENT, userEmail: useEmail(merchantId), merchantId };
}
