import type { BannerTone } from './StatusBanner';

/** The banner goes its own way: an issued link's badge is neutral, its banner positive. */
const TONES: Record<string, BannerTone> = {
  CAPTURED: 'positive',
  ISSUED: 'positive',
  PROCESSED: 'positive',
  PAID: 'positive',
  AUTHORIZED: 'neutral',
  INITIATED: 'neutral',
  CREATED: 'neutral',
  PROCESSING: 'neutral',
  REFUNDED: 'warning',
  PARTIALLY_PAID: 'warning',
  FAILED: 'negative',
  CANCELLED: 'negative',
  EXPIRED: 'negative',
  DELETED: 'negative',
};

export function getBannerTone(status: string | undefined) {
  return status ? TONES[status] : 'neutral';
}
