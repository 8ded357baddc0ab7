import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import AuthStorage from '#/core/store/AuthStorage';
import { readUserRole } from './readUserRole';

/**
 * The signed-in user's role on the current merchant, and that merchant's
 * activation status. Both are read once for each merchant, from what the
 * queries at sign-in left in the cache; `refetchUserRole` turns to another.
 */
export function useUserRole() {
  const client = useApolloClient();
  const [merchantId, setMerchantId] = useState<string>();
  const [userId, setUserId] = useState<string>();
  const [userRole, setUserRole] = useState<ReturnType<typeof readUserRole>>(null);

  useEffect(() => {
    // The store reports its own failures; without an answer every gate stays closed.
    const ignore = () => {};
    AuthStorage.getItem('MERCHANT_ID').then((id) => setMerchantId(id ?? ''), ignore);
    AuthStorage.getItem('USER_ID').then((id) => setUserId(id ?? ''), ignore);
  }, []);

  useEffect(() => {
    if (merchantId) setUserRole(readUserRole(client.cache, merchantId));
  }, [client, merchantId]);

  return {
    role: userRole?.payments,
    merchantActivationStatus: userRole?.merchant.activation?.status,
    userId,
    refetchUserRole: setMerchantId,
  };
}
