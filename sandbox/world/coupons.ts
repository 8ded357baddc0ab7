import type { MerchantRecord } from './records';

/** In paise; the app tells of as much. */
export const OFFER_CREDITS = 20_000_000;

/** Turns the offer for a first payment into credits, and has the app say so. */
export function redeemOffer({ onboarding, credits }: MerchantRecord) {
  if (!onboarding.isMtuCouponAvailable) return;
  onboarding.isMtuCouponAvailable = false;
  onboarding.isMtuCouponCongratulatoryPopupEnabled = true;
  credits.amount += OFFER_CREDITS;
}
