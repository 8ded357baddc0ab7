import type { MerchantRecord } from './records';

/** Turns the offer for a first payment into credits, and has the app say so. */
export function redeemOffer({ onboarding }: MerchantRecord): boolean {
  if (!onboarding.isMtuCouponAvailable) return false;
  onboarding.isMtuCouponAvailable = false;
  onboarding.isMtuCouponCongratulatoryPopupEnabled = true;
  return true;
}
