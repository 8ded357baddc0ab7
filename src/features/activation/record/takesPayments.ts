import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';

type Status = MerchantActivationStatusEnum | null | undefined;

const TAKING_PAYMENTS: readonly Status[] = [
  'INSTANTLY_ACTIVATED',
  'ACTIVATED_MCC_PENDING',
  'ACTIVATED',
];

/** Whether a merchant's activation has come so far that customers can pay. */
export function takesPayments(status: Status) {
  return TAKING_PAYMENTS.includes(status);
}
