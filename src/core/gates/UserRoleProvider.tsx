import { useApolloClient } from '@apollo/client/react';
import { type ReactNode, useSyncExternalStore } from 'react';
import { useStorageString } from '#/core/store/storageHooks';
import { readUserRole, watchUserRole } from './readUserRole';
import { UserRoleContext } from './useUserRole';

/** Watches the cached role once for a whole screen, since a dozen components of Home ask for it. */
export function UserRoleProvider({ children }: { children: ReactNode }) {
  const { cache } = useApolloClient();
  const [merchantId = ''] = useStorageString('MERCHANT_ID');
  const [userId] = useStorageString('USER_ID', '');
  const userRole = useSyncExternalStore(
    (listener) => watchUserRole(cache, merchantId, listener),
    () => readUserRole(cache, merchantId),
  );
  const role = userRole?.payments;
  // A new merchant may have no activation yet, which is known, unlike a role that wasn't read.
  const merchantActivationStatus = userRole
    ? (userRole.merchant.activation?.status ?? null)
    : undefined;

  return (
    <UserRoleContext value={{ role, merchantActivationStatus, userId }}>{children}</UserRoleContext>
  );
}
