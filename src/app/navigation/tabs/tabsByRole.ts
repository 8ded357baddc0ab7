/*
 * Decides which bottom tabs a user's role gets, in the order in which the bar shows them.
 */
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';

export type TabName = 'Home' | 'Transactions' | 'Products';

const MERCHANT_TABS: TabName[] = ['Home', 'Transactions', 'Products'];
const STAFF_TABS: TabName[] = ['Home', 'Transactions'];

const TABS_BY_ROLE: Partial<Record<UserRolePaymentsEnum, TabName[]>> = {
  OWNER: MERCHANT_TABS,
  ADMIN: MERCHANT_TABS,
  MANAGER: MERCHANT_TABS,
  OPERATIONS: STAFF_TABS,
  SUPPORT: STAFF_TABS,
  FINANCE: STAFF_TABS,
  SELLER_APP: ['Home'],
};

export function getTabs(role: UserRolePaymentsEnum | null | undefined): TabName[] {
  // A null or undefined role, or one without an entry, gives an empty list, never undefined, so
  // callers can test its length.
  return (role && TABS_BY_ROLE[role]) || [];
}
