/*
 * Gives the English labels of five activation statuses; the record is partial, so a lookup may
 * yield undefined.
 */
import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';

export const KycStatusLabels: Partial<Record<MerchantActivationStatusEnum, string>> = {
  INSTANTLY_ACTIVATED: 'Instantly Activated',
  UNDER_REVIEW: 'Under Review',
  NEEDS_CLARIFICATION: 'Needs Clarification',
  ACTIVATED: 'Activated',
  REJECTED: 'Rejected',
};
