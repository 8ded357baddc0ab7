import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';

const CLOSED_STATUSES: readonly MerchantActivationStatusEnum[] = [
  'UNDER_REVIEW',
  'REJECTED',
  'NEEDS_CLARIFICATION',
];

export interface SellerHomeFacts {
  merchantActivationStatus?: MerchantActivationStatusEnum | null;
  /** Neither switch has a value until both are known. */
  isPaymentLinksV2Enabled?: boolean;
  isPaymentsLinkV2CompatEnabled?: boolean;
}

/** What there is to see for people who only sell. */
export function chooseSellerHome({
  merchantActivationStatus,
  isPaymentLinksV2Enabled,
  isPaymentsLinkV2CompatEnabled,
}: SellerHomeFacts): 'disabled' | 'notActivated' | 'links' {
  if (isPaymentLinksV2Enabled === false && isPaymentsLinkV2CompatEnabled === false) {
    return 'disabled';
  }
  const isOpen = merchantActivationStatus && !CLOSED_STATUSES.includes(merchantActivationStatus);
  return isOpen ? 'links' : 'notActivated';
}
