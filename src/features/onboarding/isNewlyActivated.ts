import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';

/** Whether a merchant may take its first payments, with its documents still to come. */
export function isNewlyActivated(status: MerchantActivationStatusEnum | null | undefined) {
  return status === 'P2PM_ACTIVATED' || status === 'INSTANTLY_ACTIVATED';
}
