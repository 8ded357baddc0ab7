import type { MerchantRecord } from './records';

/** In paise; the app's texts name the same amount. */
export const OFFER_CREDITS = 20_000_000;

/**
 * Turns the offer for a first payment into credits, for which the app then congratulates the
 * merchant.
 */
export function redeemOffer({ onboarding, credits }: MerchantRecord) {
  if (!onboarding.isMtuCouponAvailable) return;
  onboarding.isMtuCouponAvailable = false;
  onboarding.isMtuCouponCongratulatoryPopupEnabled = true;
  credits.amount += OFFER_CREDITS;
}
