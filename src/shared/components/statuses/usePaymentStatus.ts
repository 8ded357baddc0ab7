/*
 * Turns a status code into a translated label and a badge colour. The map of catalogue words
 * decides which codes are known, and the types and the lookup both derive from it: PARTIALLY_PAID
 * gives the text of `status.partiallyPaid` and the variant `warning`.
 */
import { useTranslation } from '#/i18n/i18n';

/** The statuses of payments, refunds, settlements and payment links, by their catalogue words. */
export const statusToLocalizationKeyMap = {
  CAPTURED: 'captured',
  AUTHORIZED: 'authorized',
  REFUNDED: 'refunded',
  FAILED: 'failed',
  PAID: 'paid',
  ISSUED: 'issued',
  PARTIALLY_PAID: 'partiallyPaid',
  EXPIRED: 'expired',
  CANCELLED: 'cancelled',
  DRAFT: 'draft',
  DELETED: 'deleted',
  INITIATED: 'initiated',
  CREATED: 'created',
  PROCESSED: 'processed',
  PROCESSING: 'processing',
  PENDING: 'pending',
} as const;

type Status = keyof typeof statusToLocalizationKeyMap;
type BadgeVariant = 'positive' | 'negative' | 'warning' | 'neutral';

/**
 * A full Record, so a status added to the map above doesn't compile until it has a variant here.
 */
const badgeVariants: Record<Status, BadgeVariant> = {
  CAPTURED: 'positive',
  AUTHORIZED: 'neutral',
  REFUNDED: 'warning',
  FAILED: 'negative',
  PAID: 'positive',
  ISSUED: 'neutral',
  PARTIALLY_PAID: 'warning',
  EXPIRED: 'negative',
  CANCELLED: 'negative',
  DRAFT: 'neutral',
  DELETED: 'negative',
  INITIATED: 'neutral',
  CREATED: 'neutral',
  PROCESSED: 'positive',
  PROCESSING: 'neutral',
  PENDING: 'warning',
};

function isKnown(status: string): status is Status {
  // Looks at own keys only; with `in`, inherited names such as "toString" would pass as statuses.
  return Object.hasOwn(statusToLocalizationKeyMap, status);
}

/** The badge that names a status; a status that the app doesn't know shows as "-". */
export function usePaymentStatus(status: string | null | undefined): {
  label: string;
  badgeVariant: BadgeVariant;
} {
  const { t } = useTranslation();
  if (!status || !isKnown(status)) return { label: '-', badgeVariant: 'neutral' };
  return {
    label: t(`status.${statusToLocalizationKeyMap[status]}`),
    badgeVariant: badgeVariants[status],
  };
}
