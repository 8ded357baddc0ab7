import { createContext, useContext } from 'react';
import type { MerchantActivationStatusEnum, UserRolePaymentsEnum } from '#/graphql/generated/enums';

type UserRole = {
  role?: UserRolePaymentsEnum | null;
  merchantActivationStatus?: MerchantActivationStatusEnum | null;
  userId: string;
};

export const UserRoleContext = createContext<UserRole | null>(null);

/**
 * The signed-in user's role on the current merchant, and that merchant's activation
 * status, as the cache has them: no request is sent, and a change of either shows at once.
 */
export function useUserRole() {
  const userRole = useContext(UserRoleContext);
  if (!userRole) throw new Error('useUserRole must be used within UserRoleProvider');
  return userRole;
}
