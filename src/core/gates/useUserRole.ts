import { useApolloClient } from '@apollo/client/react';
import { useSyncExternalStore } from 'react';
import { useStorageString } from '#/core/store/storageHooks';
import { readUserRole, watchUserRole } from './readUserRole';

/**
 * The signed-in user's role on the current merchant, and that merchant's activation
 * status, as the cache has them: no request is sent, and a change of either shows at once.
 */
export function useUserRole() {
  const { cache } = useApolloClient();
  const [merchantId = ''] = useStorageString('MERCHANT_ID');
  const [userId] = useStorageString('USER_ID', '');
  const userRole = useSyncExternalStore(
    (listener) => watchUserRole(cache, merchantId, listener),
    () => readUserRole(cache, merchantId),
  );

  return {
    role: userRole?.payments,
    merchantActivationStatus: userRole?.merchant.activation?.status,
    userId,
  };
}
