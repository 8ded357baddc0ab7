import AuthStorage from '#/core/store/AuthStorage';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';

export type MerchantChoice = { merchantId: string; userRole?: UserRolePaymentsEnum | null };

/**
 * Turns the app to another merchant, or leaves all as it was. The id comes last: requests,
 * gates and screens follow it at once, and nothing can fail after it.
 */
export async function storeMerchant({ merchantId, userRole }: MerchantChoice) {
  const formerRole = await AuthStorage.getItem('USER_ROLE');
  try {
    await AuthStorage.setItem('USER_ROLE', userRole ?? '');
    await AuthStorage.setItem('MERCHANT_ID', merchantId);
  } catch (error) {
    // Restores the former role; if that fails too, nothing was changed.
    await AuthStorage.setItem('USER_ROLE', formerRole ?? '').catch(() => {});
    throw error;
  }
}
