import { useTranslation } from '#/i18n/i18n';
import { statusToLocalizationKeyMap } from './usePaymentStatus';

type Status = keyof typeof statusToLocalizationKeyMap;

/** A status without a variant gets the kit's default badge. */
const badgeVariants: Partial<Record<Status, 'positive' | 'neutral' | 'notice' | 'negative'>> = {
  CAPTURED: 'positive',
  AUTHORIZED: 'neutral',
  REFUNDED: 'notice',
  FAILED: 'negative',
  PAID: 'positive',
  PARTIALLY_PAID: 'notice',
  EXPIRED: 'negative',
  CANCELLED: 'negative',
  DELETED: 'negative',
  INITIATED: 'neutral',
  CREATED: 'notice',
  PROCESSED: 'positive',
  PROCESSING: 'neutral',
  PENDING: 'notice',
};

function isKnown(status: string): status is Status {
  return Object.hasOwn(statusToLocalizationKeyMap, status);
}

/** The badge of a row in the transaction lists; a status that the app doesn't know shows as "-". */
export function useBadgeDetails(status?: string | null) {
  const { t } = useTranslation();
  if (!status || !isKnown(status)) return { label: '-', badgeVariant: 'neutral' as const };
  return {
    label: t(`status.${statusToLocalizationKeyMap[status]}`),
    badgeVariant: badgeVariants[status],
  };
}
