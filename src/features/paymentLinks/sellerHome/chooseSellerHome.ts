import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';

const CLOSED_STATUSES: readonly MerchantActivationStatusEnum[] = [
  'UNDER_REVIEW',
  'REJECTED',
  'NEEDS_CLARIFICATION',
];

/** What there is to see for people who only sell. */
export function chooseSellerHome(
  status: MerchantActivationStatusEnum | null | undefined,
  areLinksDisabled: boolean,
) {
  if (areLinksDisabled) return 'disabled';
  return status && !CLOSED_STATUSES.includes(status) ? 'links' : 'notActivated';
}
