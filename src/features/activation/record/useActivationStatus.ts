import { useUserRole } from '#/core/gates/useUserRole';
import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';

type Merchant = { activation?: { status?: MerchantActivationStatusEnum | null } | null };

/** How far a merchant has come. As long as its record is missing, the user's role tells. */
export function useActivationStatus(activationData: Merchant | null | undefined) {
  const { merchantActivationStatus } = useUserRole();
  return activationData ? activationData.activation?.status : merchantActivationStatus;
}
