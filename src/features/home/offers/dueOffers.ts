import type { ResultOf } from '#/graphql/graphql';
import type { MERCHANT_CONFIG_QUERY } from './documents';

type MerchantConfig = ResultOf<typeof MERCHANT_CONFIG_QUERY>['merchantConfig'];

export type DueOffers = {
  /** How often the first-transaction coupon will have been offered with this time, if it is due. */
  couponPopupCount?: number;
  /** The coupon's credits have come, and the merchant hasn't been told. */
  areCreditsNew: boolean;
  /** Businesses that the merchant has won since it was last told; the credit is in paise. */
  referral?: { refereeNames: string[]; referralAmount: number };
};

/** What of the server's onboarding record is to be told when Home opens. */
export function getDueOffers(
  config: MerchantConfig | undefined,
  maxTimesToShow: number,
): DueOffers {
  const data = config?.__typename === 'MerchantOnboardingConfig' ? config.configData : undefined;
  const couponPopupCount = data?.couponPopupCount ?? 0;
  const areCreditsNew = data?.isMtuCouponCongratulatoryPopupEnabled === true;
  const isCouponDue =
    data?.isMtuCouponAvailable && !areCreditsNew && couponPopupCount < maxTimesToShow;
  const refereeNames = data?.refereeNames ?? [];
  const isReferralDue = (data?.referralSuccessPopupCount ?? 0) > 0 && refereeNames.length > 0;

  return {
    couponPopupCount: isCouponDue ? couponPopupCount + 1 : undefined,
    areCreditsNew,
    referral: isReferralDue
      ? { refereeNames, referralAmount: Number(data?.referralAmount ?? 0) }
      : undefined,
  };
}
